export const alphanumeric = /^[a-z\d]+$/i

/** Lets the empty text pass: whether a field may be empty is another rule's question. */
export const numeric = /^\d*$/

export const phone = /^(00|\+)?[\d)]+$/
