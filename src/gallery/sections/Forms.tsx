import { useState } from 'react'
import { object, string } from 'yup'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import FormGroup from '@/ui/form/FormGroup'
import FormOTP from '@/ui/form/FormOTP'
import FormPin from '@/ui/form/FormPin'
import FormSection from '@/ui/form/FormSection'
import InputField from '@/ui/form/InputField'
import ScrollView from '@/ui/form/ScrollView'
import { type FormProps, withForm } from '@/ui/form/withForm'
import { validationMessages } from '@/utils/validationMessages'
import Specimen from '../Specimen'

type Values = { username: string; password: string }

const askTheBank = () => new Promise(resolve => setTimeout(resolve, 600))

const Login = withForm<object, Values>({
  mapPropsToValues: () => ({ username: '', password: '' }),
  validationSchema({ intl }) {
    const required = string().required(validationMessages(intl).required())
    return object({ username: required, password: required })
  },
  async handleSubmit({ username }, { setStatus }) {
    await askTheBank()
    setStatus({ password: `That is not the password of ${username}` })
  },
})(({ handleSubmit, isSubmitting }: FormProps<Values>) => (
  <ScrollView onSubmit={handleSubmit} disableSubmit={isSubmitting} buttonLabel="Continue" style={{ flexBasis: 'auto' }}>
    <FormSection style={{ paddingHorizontal: 24 }}>
      <InputField name="username" label="Username" resettable />
      <InputField
        name="password"
        label="Password"
        secureTextEntry
        submitOnDone
        inputProps={{ visibilityToggle: true }}
      />
    </FormSection>
  </ScrollView>
))

export default function Forms() {
  const [error, setError] = useState('')
  return (
    <>
      <Specimen label="PIN">
        <FormPin
          title="PIN"
          count={4}
          errorMessage={error}
          resetErrors={() => setError('')}
          onFill={pin => askTheBank().then(() => setError(`${pin} is not your PIN`))}
        />
      </Specimen>
      <Specimen label="One-time code">
        <FormOTP title="One-time code" count={6} onFill={askTheBank} />
      </Specimen>
      <Specimen label="A bound form" flush>
        <Login />
      </Specimen>
      <Specimen label="Groups">
        <FormGroup
          label="From"
          labelSideContent={
            <Button type="link" testID="change" onPress={() => {}}>
              Change
            </Button>
          }
        >
          <Text>Current account 4471 0093</Text>
        </FormGroup>
        <FormGroup label="Amount" alignLabel="right" last>
          <Text type="title" align="right">
            12 500,00
          </Text>
        </FormGroup>
      </Specimen>
    </>
  )
}
