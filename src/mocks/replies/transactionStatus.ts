const rows = [1, 2, 3].map(row => ({ label: `label ${row}`, value: `value ${row}` }))

/** Filler for a status screen; no reply looks like this. */
export const details = {
  success: rows,
  pending: rows,
  error: ['first error', 'second error'],
  accordion: { header: () => null, content: () => null, sections: [{ title: 'label', message: 'value' }] },
}
