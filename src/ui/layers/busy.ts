/** Whether the loader stands. It takes every touch, but not the back button, Escape or a screen reader's gesture. */
export const busy = { current: false }
