// Figures that several sets share.

import { arc, circle, close, type Line, line, lines, place, polygon } from './lines'

export const plus = (x: number, y: number, arm: number, angle = 0) =>
  lines('-1,0 1,0 | 0,-1 0,1').map(bar => place(bar, x, y, angle, arm))

/** The contour of a plus, in one piece, so that it can be traced or cut out. */
export const plusContour = (arm: number, halfWidth: number, radius: number) =>
  close(
    [0, 90, 180, 270].flatMap(angle =>
      place(
        line(`${halfWidth},${-halfWidth} ${arm},${-halfWidth} ${arm},${halfWidth} ${halfWidth},${halfWidth}`, radius),
        0,
        0,
        angle,
      ),
    ),
  )

export const tick = (x: number, y: number, halfWidth: number) =>
  place(line('-1,0.05 -0.33,0.72 1,-0.68'), x, y, 0, halfWidth)

export const clock = (x: number, y: number, radius: number) => [
  circle(x, y, radius),
  place(line('0,-0.55 0,0 0.38,0.24'), x, y, 0, radius),
]

/** From its tip at (x, y) up the given heading. */
export const pencil = (x: number, y: number, angle: number, length: number) =>
  place(polygon(`0,0~0 4.5,-2.5~0 ${length},-2.5 ${length},2.5 4.5,2.5~0`, 2), x, y, angle)

/** Fills the square from 3 to 21. */
export const handset = () =>
  close([
    ...line(
      '3,5 3,3~2 8.5,3~1.5 10.2,8.2~1.2 7.8,10.4~0 9.8,14.2~8 13.6,16.2~0 15.8,13.8~1.2 21,15.5~1.5 21,21~2 19,21',
    ),
    ...arc(19, 5, 16, 90, 180),
  ])

export const dollar = (x: number, y: number, scale = 1): Line[] =>
  [line('2,-3 -2.3,-3 -2.3,0 2.3,0 2.3,3 -2,3', 1.5), ...lines('0,-4.6 0,-3 | 0,3 0,4.6')].map(part =>
    place(part, x, y, 0, scale),
  )

export const euro = (x: number, y: number): Line[] => [
  arc(x + 1, y, 4, 55, 305),
  ...lines('-4.5,-1.1 0.8,-1.1 | -4.5,1.1 0.8,1.1').map(bar => place(bar, x, y)),
]

/** Standing on a corner, with softened corners. */
export const hexagon = (x: number, y: number, radius: number, softness = 0.24) =>
  place(polygon('0,-100 86.6,-50 86.6,50 0,100 -86.6,50 -86.6,-50', softness * 100), x, y, 0, radius / 100)
