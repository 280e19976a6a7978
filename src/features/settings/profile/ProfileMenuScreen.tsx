/*
 * Draws the profile's menu: photo and contacts, the notification switches, and the links to the
 * data that applies to this customer. One load fetches the details and the countries together, but
 * only a failure of the details fails it, as that of the countries is caught and reported. After a
 * failure the contacts give way to a retry, and the rows and switches that rest on the details go.
 * The offers switch stays, because it reads the profile's settings instead.
 */
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { ProfileDetails } from '@/api/records/users'
import { getUsersDetails } from '@/features/access/profiles/actions'
import { getCountries } from '@/features/settings/countries/actions'
import type { MessageId } from '@/i18n/messages'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { setAdsPermission } from '@/reducers/profiles/actions'
import { getShownProfile } from '@/reducers/profiles/selectors'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import { reportUnexpected } from '@/ui/form/reportUnexpected'
import ListFailure from '@/ui/lists/ListFailure'
import OptionsList from '@/ui/lists/OptionsList'
import { useLoadOnce } from '@/ui/screen/useLoad'
import SettingsHeader from '../SettingsHeader'
import { DSettingsSwitchRow } from '../SettingsSwitchRow'
import { ContactRows } from './ContactRows'
import { changeDetail } from './changeDetail'
import { ProfilePhoto } from './ProfilePhoto'

/**
 * Each name serves as the field of the details, the field that is sent, the test ID and the end of
 * the message ID, so a new one needs its message too.
 */
const notices = ['receivesEmail', 'receivesSMS'] as const

/**
 * A view is offered when its condition is truthy: a person without identification or
 * fiscalIdentification gets the personal data alone, a company in the same case gets the other
 * data alone. The order here is the order on the screen.
 */
function dataViews({ identification, fiscalIdentification }: ProfileDetails, isCorporate: boolean) {
  // The const assertion keeps the route names and message IDs as literals, which lets navigate and
  // formatMessage check them; as plain strings they would lose that.
  const views = [
    { routeName: 'SettingsProfilePersonalData', titleId: 'settings.profile.personalData', applies: !isCorporate },
    { routeName: 'SettingsProfileID', titleId: 'settings.profile.identification', applies: identification },
    { routeName: 'SettingsProfileFiscalID', titleId: 'settings.profile.taxation', applies: fiscalIdentification },
    { routeName: 'SettingsProfileOtherData', titleId: 'settings.profile.otherData', applies: isCorporate },
  ] as const
  return views.filter(view => view.applies)
}

export function DSettingsProfileMenu({ style }: Themed<unknown, typeof styles>) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate, goBack } = useNavigation()
  const profile = useAppSelector(getShownProfile)
  const details = useAppSelector(state => state.profiles.details)
  usePreload('SettingsProfileEmail', 'SettingsProfilePhone', 'SettingsProfileSummary', 'SettingsProfileStatus')

  // Once for each visit: a change ends in a new one. The phone's row asks for the countries again if they fail here.
  const load = useLoadOnce(() =>
    Promise.all([dispatch(getUsersDetails()), dispatch(getCountries()).catch(reportUnexpected)]),
  )
  // This return must stay below the hooks: React needs the same hooks in the same order on each
  // render, whether there is a profile or not.
  if (!profile) return null

  const { userId, contract, settings } = profile
  const isCorporate = contract === 'corporate'
  // What the store still holds then may be from before a change.
  const hasFailed = load.status === 'failed'

  const caption = (id: MessageId) => (
    <Text role="heading" type="caption" color="dark-light-solid" style={style.caption}>
      {intl.formatMessage({ id })}
    </Text>
  )

  // A notice gets its switch only where the details hold a boolean, so false shows a switch that
  // is off and a missing value shows none. Its position comes from the store and not from the
  // press, so a change that is refused leaves it where it was. The notices go through
  // changeDetail, the offers through setAdsPermission for this user.
  const header = (
    <>
      <ProfilePhoto profile={profile} />
      {caption('settings.profile.contacts')}
      {hasFailed ? <ListFailure load={load} /> : <ContactRows details={details} isCorporate={isCorporate} />}
      {caption('settings.profile.notifications')}
      <DSettingsSwitchRow
        testID="showOffers"
        label={intl.formatMessage({ id: 'settings.profile.edit.showOffers' })}
        message={intl.formatMessage({ id: 'settings.profile.offersMessage' })}
        active={settings.showAds}
        onChange={showAds => dispatch(setAdsPermission(userId, showAds))}
      />
      {notices
        .filter(notice => !hasFailed && typeof details[notice] === 'boolean')
        .map(notice => (
          <DSettingsSwitchRow
            key={notice}
            testID={notice}
            label={intl.formatMessage({ id: `settings.profile.${notice}` })}
            message={intl.formatMessage({ id: 'settings.profile.notificationMessage' })}
            active={Boolean(details[notice])}
            onChange={active => dispatch(changeDetail(notice, active)).catch(reportUnexpected)}
          />
        ))}
    </>
  )

  return (
    <>
      <SettingsHeader title={intl.formatMessage({ id: 'settings.profile' })} onBackPress={goBack} />
      <OptionsList
        ListHeaderComponent={<View style={style.gapBelow}>{header}</View>}
        contentContainerStyle={style.gapBelow}
        data={hasFailed ? [] : dataViews(details, isCorporate)}
        renderItem={({ routeName, titleId }, isLast) => (
          <OptionsList.Item
            key={routeName}
            testID={routeName}
            title={intl.formatMessage({ id: titleId })}
            isSubOption
            isLast={isLast}
            onPress={() => navigate(routeName)}
          />
        )}
      />
    </>
  )
}

DSettingsProfileMenu.displayName = 'Settings.Profile.Menu'

const styles = () =>
  StyleSheet.create({
    gapBelow: { paddingBottom: spacings.md },
    caption: { marginHorizontal: spacings.md, marginTop: spacings.md, marginBottom: spacings.xs },
  })

export default inject(DSettingsProfileMenu, styles)
