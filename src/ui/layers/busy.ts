/**
 * How many loaders stand: the application's, and that of a confirmation. They take every touch, but not the back button,
 * Escape or a screen reader's gesture.
 */
export const busy = { loaders: 0 }
