import type { CSSProperties } from 'react'
import { Inert } from './Inert'
import type { PagesProps } from './Pages'

function Pages({ pages }: PagesProps) {
  return (
    <div style={frame}>
      {pages.map(({ key, isActive, content }) => (
        <div key={key} style={isActive ? shown : hidden}>
          <Inert unless={isActive}>{content}</Inert>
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
