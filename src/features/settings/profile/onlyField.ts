/** For the one text field of a form: its keyboard opens at once, and the return key sends what was typed. */
export const onlyField = {
  autoFocus: true,
  submitOnDone: true,
  inputProps: { textInputProps: { enablesReturnKeyAutomatically: true } },
}
