import { arc } from 'd3-shape'

/** A piece of a ring around (0, 0), clockwise from the top, in radians. */
export const ringPath = (innerRadius: number, outerRadius: number, startAngle: number, endAngle: number) =>
  arc()({ innerRadius, outerRadius, startAngle, endAngle }) ?? ''

/** Of a square drawing whose middle is (0, 0). */
export const centredViewBox = (side: number) => `${-side / 2} ${-side / 2} ${side} ${side}`
