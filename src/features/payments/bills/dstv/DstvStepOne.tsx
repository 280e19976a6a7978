/*
 * Lets the subscriber choose a television service and, for a change of package, the payment type
 * and product. Choosing a service updates the form at once and then requests that service's
 * fields; for packages, the answer presets the first one and asks for its price. Lists, amounts
 * and refusals are drawn from the `dstv` prop, while the form holds only the choices. A refusal
 * stored under the chosen service replaces the package pickers and takes away the way to continue.
 */
import { useIntl } from 'react-intl'
import { textsOf } from '@/i18n/errorMessages'
import Announcement from '@/ui/base/Announcement'
import Text from '@/ui/base/Text'
import PillChoice from '@/ui/buttons/PillChoice'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import { type FormProps, FormRoot } from '@/ui/form/FormRoot'
import LabelledPicker from '@/ui/form/LabelledPicker'
import { RecapColumns } from '@/ui/form/Recap'
import { reportUnexpected } from '@/ui/form/reportUnexpected'
import ScrollView from '@/ui/form/ScrollView'
import type { DstvService } from '@/utils/businessConstants'
import { formatDay } from '@/utils/formatters'
import type { Dstv } from '../../types'
import type { Subscriber } from '../actions'
import { AmountRow, BillRow } from '../BillRow'
import DPaymentDstvFormHeader, { type Subscription } from './DstvFormHeader'

/**
 * The description travels with the id, so the submitted values hold a readable product beside the
 * one used for requests.
 */
type Package = { paymentType?: string; product?: string; productId?: string }
type Values = Package & { type?: DstvService }

type Props = Pick<Subscription, 'account' | 'customerName' | keyof Subscriber> & {
  dstv?: Dstv
  getDstvFields: (query: Subscriber & { type: DstvService }) => Promise<{ value: Dstv }>
  getDstvUpgradeDowngrade: (query: Subscriber & { paymentType: string; productId: string }) => void
  updateMaxSteps: (service: DstvService) => void
  onSubmit: (values: Values) => unknown
}

/**
 * Takes the first payment type and the first product, for example `mensal` with product `1`. A
 * missing or empty list gives undefined fields instead of failing.
 */
function firstPackage({ upgradeDowngrade }: Dstv): Package {
  const product = upgradeDowngrade?.products?.[0]
  return { paymentType: upgradeDowngrade?.paymentType?.[0], product: product?.description, productId: product?.id }
}

/**
 * The form starts on the first service offered. Without services the type is undefined, and the
 * step cannot be submitted.
 */
export default function DPaymentDstvStepOne({ dstv = {}, onSubmit, ...props }: Props) {
  return (
    <FormRoot<Values>
      initialValues={{ type: dstv.services?.[0], ...firstPackage(dstv) }}
      onSubmit={values => onSubmit(values)}
    >
      {form => <ServiceChoice {...props} dstv={dstv} form={form} />}
    </FormRoot>
  )
}
DPaymentDstvStepOne.displayName = 'Payment.Dstv.StepOne'

/**
 * Sits inside `FormRoot` because it reads and changes the form's values. It gets no `onSubmit` of
 * its own, since sending goes through `form.handleSubmit`.
 */
function ServiceChoice({ dstv, form, ...props }: Omit<Props, 'onSubmit'> & { dstv: Dstv; form: FormProps<Values> }) {
  const intl = useIntl()
  const { account, customerName, customerNumber, smartCard } = props
  const { services, duePayment, boxOffice, upgradeDowngrade: change } = dstv
  const { type, ...chosen } = form.values
  // Looked up under the chosen service only, so the refusal of one service disappears when another
  // is chosen.
  const error = type && dstv[type]?.error
  // Several messages become one text with a line for each, shown and announced alike.
  const refusal = error && textsOf(error).join('\n')

  function choosePackage(next: Package) {
    // The service stays as it is by now: the customer may have gone on to another while the packages were awaited.
    for (const [name, value] of Object.entries(next)) form.setFieldValue(name, value)
    // Read from `next`, because the form values captured by this render still describe the former
    // choice.
    const { paymentType, productId } = next
    // Half a package has no price: a reply with payment types but no products sets its fields and
    // asks for nothing.
    if (paymentType && productId) props.getDstvUpgradeDowngrade({ customerNumber, smartCard, paymentType, productId })
  }

  // The type is set before the wait, so the choice shows immediately. If the request fails, the
  // error leaves through the promise to the caller's `catch`, and no package is preset.
  async function chooseService(service: DstvService) {
    form.setFieldValue('type', service)
    props.updateMaxSteps(service)
    const { value } = await props.getDstvFields({ customerNumber, smartCard, type: service })
    // Uses the reply and not `dstv`, which in this call is still the value from before the
    // request. The test is on the service asked for, so a late answer still fills in the package
    // fields.
    if (service === 'upgradeDowngrade') choosePackage(firstPackage(value))
  }

  // With no service chosen, or with a refusal, `onSubmit` is undefined and the view offers no
  // button.
  return (
    <ScrollView
      onSubmit={type && !error ? form.handleSubmit : undefined}
      disableSubmit={form.isSubmitting}
      buttonLabel={intl.formatMessage({ id: 'app.continue' })}
    >
      <DPaymentDstvFormHeader {...{ account, customerName, customerNumber, smartCard }} />
      <Fields>
        {services && (
          <FormGroup label={intl.formatMessage({ id: 'payments.dstv.availableOptions' })}>
            {services.length > 0 ? (
              <PillChoice
                options={services.map(key => ({
                  label: intl.formatMessage({ id: `payments.dstv.${key}` }),
                  testID: key,
                }))}
                selectedIndex={type ? services.indexOf(type) : -1}
                onChange={({ testID: service }) => chooseService(service).catch(reportUnexpected)}
              />
            ) : (
              <Text type="callout">{intl.formatMessage({ id: 'payments.dstv.noServices' })}</Text>
            )}
          </FormGroup>
        )}
        {type === 'duePayment' && duePayment?.date ? (
          <RecapColumns>
            <BillRow label="payments.dstv.deadline" value={formatDay(duePayment.date, intl)} />
            <AmountRow label="payments.dstv.amountInDebt" amount={duePayment.amount} align="right" type="bodybold" />
          </RecapColumns>
        ) : null}
        {type === 'boxOffice' && (
          <AmountRow label="app.balance" amount={boxOffice?.balance || undefined} type="bodybold" />
        )}
        {type === 'upgradeDowngrade' && chosen.paymentType && !error ? (
          <PackageChoice change={change} chosen={chosen} onChange={choosePackage} />
        ) : null}
        {refusal ? (
          <Announcement role="alert" says={refusal}>
            <Text type="footnote" color="warning" numberOfLines={0}>
              {refusal}
            </Text>
          </Announcement>
        ) : null}
      </Fields>
    </ScrollView>
  )
}

type PackageProps = { change: Dstv['upgradeDowngrade']; chosen: Package; onChange: (next: Package) => void }

/**
 * Both pickers hand on the whole package with one part changed, so `choosePackage` gets the pair
 * it needs for a price: changing `mensal` to `anual` keeps product `2`. The product picker yields
 * just an id, and the description is looked up from it.
 */
function PackageChoice({ change = {}, chosen, onChange }: PackageProps) {
  const intl = useIntl()
  // The defaults cover fields that have not arrived: empty lists, and an amount shown as zero.
  const { paymentType: paymentTypes = [], products = [], amount = 0 } = change

  return (
    <>
      <LabelledPicker
        testID="paymentType"
        label={intl.formatMessage({ id: 'payments.dstv.paymentType' })}
        data={paymentTypes.map(value => ({ label: value, value }))}
        value={chosen.paymentType}
        onValueChange={paymentType => onChange({ ...chosen, paymentType })}
      />
      {products.length > 0 && (
        <LabelledPicker
          testID="products"
          label={intl.formatMessage({ id: 'payments.dstv.productType' })}
          data={products.map(({ id, description }) => ({ label: description, value: id }))}
          value={chosen.productId}
          onValueChange={productId =>
            onChange({ ...chosen, productId, product: products.find(({ id }) => id === productId)?.description })
          }
        />
      )}
      <AmountRow label="app.amount" amount={amount} type="bodybold" />
    </>
  )
}
