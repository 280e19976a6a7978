/** Presents each item only after the one before it has called `done`. */
export function oneAtATime<Item>(present: (item: Item, done: () => void) => void) {
  const waiting: Item[] = []
  function done() {
    waiting.shift()
    if (waiting[0]) present(waiting[0], done)
  }
  return (item: Item) => {
    if (waiting.push(item) === 1) present(item, done)
  }
}
