/** What was asked for may still be there, or come to pass. */
export class NoAnswer extends Error {}

/** Fails without an answer in that time. Some services of a phone never give one, and no wait is for good. */
export const inTime = <Answer>(answer: Promise<Answer>, patience = 30_000) =>
  new Promise<Answer>((resolve, reject) => {
    const timer = setTimeout(() => reject(new NoAnswer('No answer came in time')), patience)
    answer.then(resolve, reject).finally(() => clearTimeout(timer))
  })
