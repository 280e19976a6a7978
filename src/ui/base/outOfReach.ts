/** Props for what has slid off the screen: neither a screen reader nor a browser's Tab key may stop there. */
export const outOfReach = (isOff: boolean) => ({ 'aria-hidden': isOff, inert: isOff })
