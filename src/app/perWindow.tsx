import { type ComponentType, useState } from 'react'

/** A phone may launch the window anew in a living process. What the last one held, its session above all, must be gone. */
export const perWindow = (create: () => ComponentType) =>
  function Window() {
    const [Application] = useState(create)
    return <Application />
  }
