/**
 * Makes a file name of a text that others write, such as a movement's description: it can neither leave its folder
 * nor hide in it. An ordinary name stays as it is, but for brackets and bars, with which Android can't write a file.
 */
export const safeFileName = (name: string) => name.replace(/[/\\[\]|\p{Cc}]|^\.+/gu, '_') || '_'
