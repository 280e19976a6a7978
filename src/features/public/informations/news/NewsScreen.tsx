import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import EmptyList from '@/ui/lists/EmptyList'
import ScrollableList from '@/ui/lists/ScrollableList'
import Preloader from '@/ui/screen/Preloader'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { getNews } from '../actions'
import { getIllustratedNews } from '../selectors'
import type { IllustratedNews } from '../types'
import { NewsRow } from './NewsRow'

const renderNews = ({ item }: { item: IllustratedNews }) => <NewsRow news={item} />

export default function DNews() {
  const dispatch = useAppDispatch()
  const news = useAppSelector(getIllustratedNews)
  const load = useLoadOnce(() => dispatch(getNews()))

  return (
    <Preloader isRoot load={load} empty={news.length === 0 && <EmptyList messageId="empty.news" />}>
      <ScrollableList
        data={news}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderNews}
        itemStyle={styles.row}
      />
    </Preloader>
  )
}

const styles = StyleSheet.create({ row: { paddingVertical: 0, paddingHorizontal: spacings.md } })
