import type { CSSProperties } from 'react'
import { Inert } from './Inert'
import type { PagesProps } from './Pages'

function Pages({ entries, draw }: PagesProps) {
  return (
    <div style={frame}>
      {entries.map(entry => (
        <div key={entry.route.key} style={entry.isActive ? shown : hidden}>
          <Inert unless={entry.isActive}>{draw(entry)}</Inert>
        </div>
      ))}
    </div>
  )
}

export { Pages as StackPages, Pages as TabPages }

const frame: CSSProperties = { flex: 1, position: 'relative', overflow: 'clip' }
const shown: CSSProperties = { display: 'flex', flexDirection: 'column', position: 'absolute', inset: 0 }
// Not `display: none`: lists and pagers would measure nothing, and drop what they hold.
const hidden: CSSProperties = { ...shown, visibility: 'hidden' }
