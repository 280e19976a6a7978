/** For a sample's press that leads nowhere. */
export const doNothing = () => {}
