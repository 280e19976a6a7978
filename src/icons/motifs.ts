// The pictures of banking that the common glyphs and the banks' sets share, on the grid of 40.
// Where a set paints the areas last, they keep clear of the other layers.

import type { Motif } from './drawing'
import { clock, dollar, euro, handset, pencil, plus, tick } from './figures'
import { arc, arrow, box, circle, close, type Line, line, lines, place, polygon } from './lines'
import { band, behind, cut, dot, fine, inside, type Shape, solid } from './shapes'

const folder = () => polygon('3,19 12,19~1.5 15,23~1.5 32,23 32,37 3,37', 2.5)

/** Palm up, below what it offers. */
export const openHand = () => [
  line('3,25.5 3,36.5'),
  line('3,28 7,28~4 11,26~5 23,26~2 23,30~2 16,30'),
  line('21,30 26,30~4 35.5,25~2.1 37.8,28.8~2.1 25,36.5~7 13,36.5~8 8,34.5~4 3,34.5'),
]

/** Coins seen from the side, from `top` downwards. */
export const coinStack = (x: number, top: number, width: number, count: number) =>
  Array.from({ length: count }, (_, i) => box(x, top + i * 4.5, width, 4.5, 1.8))

/** Above an open hand. */
export const deskPhone = () => [
  polygon('9,9.5~1.1 9,3~4.5 33,3~4.5 33,9.5~1.1 27,9.5~1.1 27,7~0 15,7~0 15,9.5~1.1'),
  line('14,13 10.5,21.5 31.5,21.5 28,13', 1.5),
  circle(21, 14.5, 2.8),
]

/** An oval of two halves that interlock. */
export function emblem() {
  const half = [...arc(0, 0, 17, 48, 180, 14), ...arc(-6.5, 0, 10.5, 180, 360, 7), ...arc(1.5, 0, 2.5, 0, 50)]
  return [place(half, 20, 20), place(half, 20, 20, 180)]
}

export const curvedArrow = () =>
  close([...arc(23, 33, 19, 180, 270, 20), ...line('23,5.5 37,18.5 23,31.5'), ...arc(23, 47.5, 23.5, 270, 218)])

export const currentAccount: Motif = () => {
  const note = place(box(0, 0, 15, 26, 2), 23, 3, 10)
  const rearNote = place(box(0, 0, 15, 26, 2), 8, 8, -12)
  return {
    areas: [solid(folder())],
    details: [band(...behind(folder(), note, circle(28.3, 14.5, 2.8), ...behind(note, rearNote)))],
    outline: [band(folder(), line('8,32 14,32'))],
  }
}

export const termAccount: Motif = () => ({
  areas: [solid(folder())],
  details: [band(...behind(folder(), ...clock(26, 14, 11)))],
  outline: [band(folder(), line('8,32 14,32'))],
})

export const requestTermAccount: Motif = () => {
  const badge = circle(9.5, 30.5, 6.5)
  const shifted = place(folder(), 4, -2)
  return {
    areas: [solid(badge)],
    details: [band(...behind(shifted, ...clock(27, 13, 10)), ...plus(9.5, 30.5, 2.7))],
    outline: [band(badge, ...behind(badge, shifted))],
  }
}

export const creditAccount: Motif = () => {
  const bag = close([...line('23,7.5 31,7.5'), ...arc(27, 19.5, 10.5, -42, 222)])
  const front = polygon('2,23 9,23~1.5 11.5,26.5~1.5 27,26.5 27,38 2,38', 2.5)
  return {
    areas: [solid(front)],
    details: [band(...behind(front, bag), line('23,7.5 21.5,2.5 32.5,2.5 31,7.5')), fine(...dollar(27, 17.2))],
    outline: [band(front, line('7,33 12,33'))],
  }
}

export const cashMachine: Motif = () => {
  const note = line('11,11 11,36 29,36 29,11', 2.5)
  return {
    areas: [solid(close(note))],
    details: [band(circle(20, 22, 3.5), line('17,31 23,31'))],
    outline: [band(note, line('7,18 3,18 3,4 37,4 37,18 33,18', 3), line('8,11 32,11'))],
  }
}

export const currencyExchange: Motif = () => ({
  areas: { x: 12, y: 12, radius: 9 },
  details: [band(circle(12, 12, 9), circle(28, 28, 9)), fine(...dollar(12, 12), ...euro(28, 28))],
  outline: [band(...arrow(line('26,5 34,5 34,14', 6), 3), ...arrow(line('14,35 6,35 6,26', 6), 3))],
})

export const cheque: Motif = () => {
  const sheet = box(3, 14, 34, 21)
  const pen = pencil(24, 26, -62, 24)
  return {
    areas: [solid(polygon('3,14 10,14~0 10,35~0 3,35', 2.5))],
    details: [band(pen, line('14.5,29.5 17.5,26~1.1 19.5,30.5~1.1 22,29.5'), line('14.5,20 19.5,20'))],
    outline: [band(...behind(pen, sheet), line('10,14 10,35'))],
  }
}

export const calculator: Motif = () => {
  const body = box(6, 17, 28, 20, 3)
  const keys = [23.5, 30.5].flatMap(y => [13, 20, 27].map(x => solid(box(x - 2, y - 2, 4, 4, 1.2))))
  return {
    areas: [inside(body), cut(...keys)],
    details: [...keys, band(line('16.5,11 23.5,11'))],
    outline: [band(body, line('12,17 12,3 16,5 20,3 24,5 28,3 28,17'))],
  }
}

/** Flies in from the upper right and sticks at (x, y). */
export const dart = (x: number, y: number, length: number) => {
  const feather = place(polygon('-8,0 -5,-3.4 0.6,-3.4 -2,0 0.6,3.4 -5,3.4', 0.6), length, 0)
  return [band(place(line(`0,0 ${length - 4},0`), x, y, -45)), solid(place(feather, x, y, -45))]
}

export const target: Motif = () => {
  const flight = close(line('22,17 33,6'))
  return {
    areas: [solid(circle(18, 21, 7.5))],
    details: [...dart(18, 21, 23), dot(18, 21, 2.5)],
    outline: [
      band(...behind(flight, circle(18, 21, 13.5)), arc(18, 21, 7.5, -18, 288), ...lines('11,33 8,38 | 25,33 28,38')),
    ],
  }
}

export const briefcase: Motif = () => {
  const sheet = box(19, 17, 18, 20)
  return {
    areas: [inside(sheet)],
    details: [
      solid(
        close([...arc(27.4, 27.6, 5, 0, 270), { x: 27.4, y: 27.6 }]),
        close([...arc(28.8, 26.2, 4.8, 270, 360), { x: 28.8, y: 26.2 }]),
      ),
    ],
    outline: [band(sheet, ...behind(sheet, box(3, 9, 30, 23), line('3,19 20,19')), line('12,9 12,3 24,3 24,9', 2))],
  }
}

export const documents: Motif = () => {
  const seal = circle(29, 29, 8)
  return {
    areas: [solid(seal)],
    details: [band(tick(29, 29, 3.5), ...lines('9.5,16 21,16 | 9.5,22 17,22'))],
    outline: [band(seal, ...behind(seal, box(4, 9, 23, 28), line('10,4 32,4 32,24', 3)))],
  }
}

const inHand = (body: Line, details: Shape[], ...outline: Line[]) => ({
  areas: [solid(body)],
  details,
  outline: [band(body, ...outline, ...openHand())],
})

export const phoneInHand: Motif = () => inHand(box(15, 2.5, 13, 19), [band(line('20,17 23,17'))])

export const phoneBillInHand: Motif = () =>
  inHand(box(12, 2, 19, 19.5), [solid(place(handset(), 16.1, 4, 0, 0.45)), band(line('17.5,17.3 25.5,17.3'))])

export const coinsInHand: Motif = () => {
  const [low, high] = [coinStack(9, 12, 11, 2), coinStack(23.5, 3, 11, 4)]
  return { areas: [solid(...low, ...high)], details: [band(...low, ...high)], outline: [band(...openHand())] }
}

export const publicBuildingInHand: Motif = () =>
  inHand(
    polygon('21,2 32,9 10,9'),
    [band(...lines('14,12.5 14,18 | 21,12.5 21,18 | 28,12.5 28,18'))],
    line('10,21.5 32,21.5'),
  )

export const curledNote: Motif = () => {
  const back = polygon('4,5 22,5~1.5 22,13~1.1 4,13', 4)
  return {
    areas: [inside(back)],
    details: [
      band(circle(20, 21, 3.5), ...arrow(line('27,6 36,6'), 3), ...arrow(line('28,35.5 12,35.5'), 3)),
      dot(10.5, 21),
      dot(29.5, 21),
    ],
    outline: [band(back, line('4,9 4,29~4 36,29 36,13 20,13', 2.5))],
  }
}

export const calendarPage = () => [box(4, 7, 32, 29, 3), ...lines('13,3 13,10 | 27,3 27,10')]

export const calendarDays = () => [22, 29.5].flatMap(y => [12, 20, 28].map(x => box(x - 2, y - 2, 4, 4, 1)))

export const calendar: Motif = () => {
  const isMarked = (_: Line, day: number) => day === 2 || day === 3
  return {
    areas: [solid(polygon('4,7 36,7 36,15~0 4,15~0', 3))],
    details: [solid(...calendarDays().filter(isMarked)), solid(box(5, 14, 30, 2, 0))],
    outline: [band(...calendarPage()), dot(12, 22), dot(20, 22), dot(20, 29.5), dot(28, 29.5)],
  }
}

export const newCard = () => {
  const seal = circle(30, 28, 7.5)
  return {
    areas: { x: 30, y: 28, radius: 7.5 },
    details: [band(...plus(30, 28, 3.2), line('8,24 14,24')), solid(box(4, 13, 30, 2, 0))],
    outline: [band(seal, ...behind(seal, box(3, 7, 32, 23, 3)))],
  }
}

export const twoCards: Motif = () => {
  const front = box(3, 14, 28, 20, 3)
  const marks = [solid(box(4, 19, 26, 2, 0)), band(line('8,28.5 14,28.5'))]
  return {
    areas: [inside(front), cut(...marks)],
    details: marks,
    outline: [band(front, ...behind(front, box(9, 7, 28, 20, 3)))],
  }
}

export const wallet: Motif = () => {
  const body = box(4, 14, 31, 22, 3)
  const clasp = polygon('25,21~4 37,21 37,29 25,29~4', 1.5)
  return {
    areas: [solid(body), cut(solid(polygon('25,21~4 35,21 35,29 25,29~4')))],
    details: [band(...behind(body, place(box(0, 0, 23, 14, 2), 7, 8, -14))), dot(30, 25, 1.5)],
    outline: [band(line('35,21 35,14 4,14 4,36 35,36 35,29', 3), clasp)],
  }
}

export const bookmark = () => {
  const ribbon = polygon('9,4 31,4 31,36~0 20,28~0 9,36~0', 3)
  return { areas: [solid(ribbon)], outline: [band(ribbon)] }
}

export const safe: Motif = () => {
  const door = box(9, 10, 22, 18, 1.5)
  return {
    areas: [solid(door)],
    details: [band(circle(22.5, 19, 4.2), line('13.5,16 13.5,22')), dot(22.5, 19)],
    outline: [band(box(4, 5, 32, 28, 3), ...lines('10,33 10,36.5 | 30,33 30,36.5'))],
  }
}
