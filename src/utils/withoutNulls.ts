/** In a reply `null` means absent, which is how the reply's type has it. At any depth, and a list closes its gaps. */
export const withoutNulls = <Reply>(reply: Reply): Reply =>
  JSON.parse(JSON.stringify(reply ?? {}), (_, value) =>
    Array.isArray(value) ? value.filter(entry => entry !== undefined) : (value ?? undefined),
  )
