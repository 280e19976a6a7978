const PATIENCE = 30_000

/** Fails after half a minute without an answer. Some services of a phone never give one, and no wait is for good. */
export const inTime = <Answer>(answer: Promise<Answer>) =>
  new Promise<Answer>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The phone gave no answer')), PATIENCE)
    answer.then(resolve, reject).finally(() => clearTimeout(timer))
  })
