/** In a reply `null` means absent, which is how the reply's type has it. At any depth. */
export const withoutNulls = <Reply>(reply: Reply): Reply =>
  JSON.parse(JSON.stringify(reply ?? {}), (_, value) => value ?? undefined)
