/** The local log, for what goes wrong without the customer having to know. Nothing secret belongs here. */
export const debugLog = (message: string, cause?: unknown) => console.debug(message, cause ?? '')
