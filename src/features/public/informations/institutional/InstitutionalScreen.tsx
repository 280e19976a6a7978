import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Touchable from '@/ui/base/Touchable'
import EmptyList from '@/ui/lists/EmptyList'
import SimpleList from '@/ui/lists/SimpleList'
import Preloader from '@/ui/screen/Preloader'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { getInstitutional } from '../actions'
import { getInstitutionalPages, getSite } from '../selectors'
import { DInstitutionalLink } from './InstitutionalLink'
import { InstitutionalPage } from './InstitutionalPage'

export default function DInstitutional() {
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const pages = useAppSelector(getInstitutionalPages)
  const site = useAppSelector(getSite)
  const load = useLoadOnce(() => dispatch(getInstitutional()))

  return (
    <Preloader isRoot load={load} empty={pages.length === 0 && <EmptyList messageId="empty.institutional" />}>
      <SimpleList
        data={pages}
        renderItem={page => (
          <Touchable.Opacity
            key={page.id}
            testID={`institutional-${page.id}`}
            onPress={() => navigate('InstitutionalDetails', { data: page, site })}
          >
            <InstitutionalPage page={page} />
          </Touchable.Opacity>
        )}
        ListFooterComponent={<DInstitutionalLink site={site} />}
      />
    </Preloader>
  )
}
