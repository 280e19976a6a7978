import { runInThisContext } from 'node:vm'

// A test's own `process` is a copy, through which the zone can't be changed.
const env: Record<string, string | undefined> = runInThisContext('process.env')
const home = env.TZ

/** Puts the phone into another time zone, such as "Atlantic/Azores", until the test is over. */
export function travelTo(zone: string) {
  env.TZ = zone
}

afterEach(() => {
  if (home) env.TZ = home
  else delete env.TZ
})
