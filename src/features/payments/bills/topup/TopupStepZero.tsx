import { useIntl } from 'react-intl'
import { object } from 'yup'
import type { TopUpProduct } from '@/api/records/billPayments'
import type { DebitAccount } from '@/features/accounts/types'
import AccountBanner from '@/ui/form/AccountBanner'
import Fields from '@/ui/form/Fields'
import InputField from '@/ui/form/InputField'
import LabelledPicker from '@/ui/form/LabelledPicker'
import StepForm from '@/ui/form/StepForm'
import { phoneRule } from '../phoneRule'

type Props = {
  account: DebitAccount
  onAccountPress: () => void
  phone?: string
  products?: readonly TopUpProduct[]
  onSubmit: (topUp: { phone: string; amount: number; product: string; productDescription: string }) => unknown
}

/** A product starts at its first package. */
const choiceOf = (product: TopUpProduct | undefined) => ({ product, amount: product?.values?.[0] })

export default function DPaymentTopupStepZero({ account, onAccountPress, phone = '', products = [], onSubmit }: Props) {
  const intl = useIntl()

  return (
    <StepForm
      key={JSON.stringify([phone, products])}
      initialValues={{ phone, ...choiceOf(products[0]) }}
      validationSchema={object({ phone: phoneRule(intl) })}
      disableSubmit={({ amount }) => !amount}
      onSubmit={({ phone, product, amount }) =>
        product &&
        amount &&
        onSubmit({ phone, amount: amount.value, product: product.id, productDescription: product.description })
      }
    >
      {({ values, setValues, setFieldValue }) => (
        <>
          <AccountBanner account={account} onPress={onAccountPress} last />
          <Fields>
            <InputField
              name="phone"
              testID="telephoneNumber"
              label={intl.formatMessage({ id: 'payments.phoneNumber' })}
              keyboardType="phone-pad"
              maxLength={15}
            />
            {values.product && (
              <>
                <LabelledPicker
                  testID="products"
                  label={intl.formatMessage({ id: 'payments.topup.products' })}
                  data={products.map(product => ({ label: product.description, value: product }))}
                  value={values.product}
                  onValueChange={product => setValues({ ...values, ...choiceOf(product) })}
                />
                <LabelledPicker
                  testID="amount"
                  label={intl.formatMessage({ id: 'app.packages' })}
                  data={(values.product.values ?? []).map(bundle => ({ label: bundle.label, value: bundle }))}
                  value={values.amount}
                  onValueChange={bundle => setFieldValue('amount', bundle)}
                />
              </>
            )}
          </Fields>
        </>
      )}
    </StepForm>
  )
}
