/** The summary is the last of them. */
export const STEPS = 4
