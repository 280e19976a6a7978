const NativeEnvironment = require('jest-expo/src/preset/nativeEnvironment')

// The longest wait of any test, for a real key, takes some 20,000 turns.
const MOST_TURNS = 500_000

/** Runs a test, and counts the turns of the event loop in which it is still not over. */
async function run(test) {
  let isOver = false
  async function countTurns() {
    for (let turn = 0; !isOver; turn++) {
      if (turn === MOST_TURNS) throw 'It waits for what never comes. With `waitFor` it would say for what.'
      await new Promise(setImmediate)
    }
  }
  try {
    await Promise.race([test(), countTurns()])
  } finally {
    isOver = true
  }
}

/**
 * Ends a test that hangs. The tests' clock stands still then, and that of the machine says nothing: a slow one needs
 * more time, but no more turns.
 */
module.exports = class extends NativeEnvironment {
  handleTestEvent({ name, test }) {
    if (name !== 'test_fn_start') return
    const { fn } = test
    test.fn = () => run(fn)
  }
}
