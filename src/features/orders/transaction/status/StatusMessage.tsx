import Announcement from '@/ui/base/Announcement'
import Text from '@/ui/base/Text'

/** How an order ended, in a screen's own words: for its `messageComponent`. */
export default function StatusMessage({ children }: { children: string }) {
  return (
    <Announcement role="status" says={children}>
      <Text type="callout" align="center" numberOfLines={0}>
        {children}
      </Text>
    </Announcement>
  )
}
