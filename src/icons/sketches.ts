// The line pictures that the later editions share, on the grid of 40. They are centre lines: each set brings its pen.

import { clock, dollar, handset, pencil, plus, tick } from './figures'
import { arc, arrow, box, circle, close, type Line, line, lines, place, polygon } from './lines'
import { calendarPage, coinStack, openHand } from './motifs'
import { behind } from './shapes'

/** Where the pen only touches the paper. */
export const spot = (x: number, y: number) => line(`${x},${y} ${x + 0.01},${y}`)

export const moved = (sketch: Line[], x: number, y: number, scale = 1, angle = 0) =>
  sketch.map(part => place(part, x, y, angle, scale))

/** The first line of `front` is its contour, which hides what passes behind it. */
export const inFront = (front: Line[], ...rear: Line[]) => [...front, ...behind(front[0] ?? [], ...rear)]

type Sign = (x: number, y: number, scale?: number) => Line[]

export const percent: Sign = (x, y, scale) =>
  moved([line('-3.2,3.6 3.2,-3.6'), circle(-2.6, -2.6, 1), circle(2.6, 2.6, 1)], x, y, scale)

export const yen: Sign = (x, y, scale) => moved(lines('-3,-4 0,0 3,-4 | 0,0 0,4.4 | -2.6,1.2 2.6,1.2'), x, y, scale)

export const coin = (x: number, y: number, radius: number, sign: Sign = dollar) => [
  circle(x, y, radius),
  ...sign(x, y, Math.min(radius / 8, 1.4)),
]

export const tickSeal = (x: number, y: number, radius: number) => [circle(x, y, radius), tick(x, y, radius * 0.45)]
export const plusSeal = (x: number, y: number, radius: number) => [circle(x, y, radius), ...plus(x, y, radius * 0.45)]

export const wheel = (x: number, y: number, radius: number) => [
  circle(x, y, radius),
  spot(x, y),
  ...[45, 135, 225, 315].map(angle => place(line(`${radius},0 ${radius + 2.5},0`), x, y, angle)),
]

export const noteStack = (...mark: Line[]) => [
  box(2, 15, 28, 18, 2),
  line('6,11 34,11 34,29', 2),
  line('10,7 38,7 38,25', 2),
  ...mark,
  spot(6.5, 24),
  spot(25.5, 24),
]

export const safe = () => [
  box(4, 4, 32, 28, 3),
  ...wheel(22, 18, 5.5),
  ...lines('10,32 10,36 | 30,32 30,36 | 9,10 9,14 | 9,22 9,26'),
]

export const safeWithPlus = () => inFront(plusSeal(20, 32, 6.5), ...moved(safe(), 2, -1.5, 0.9))

export const coinAndStack = () => inFront(coin(14, 24, 11.5), ...coinStack(22, 9, 15, 6))

export const noteFromSlot = () => [
  line('7,16 3,16 3,4 37,4 37,16 33,16', 3),
  line('7.5,10 32.5,10'),
  line('11,10 11,37 29,37 29,10', 2.5),
  ...dollar(20, 22.5, 1.3),
]

export const coinsInArrows = (second: Sign) => [
  ...coin(11.5, 11.5, 9),
  ...coin(28.5, 28.5, 9, second),
  ...arrow(line('25,5 34,5 34,15', 6), 3),
  ...arrow(line('15,35 6,35 6,25', 6), 3),
]

export const chequeWithDollar = (...signature: Line[]) =>
  inFront(
    [pencil(27, 25, -66, 22)],
    box(2, 14, 36, 21, 2),
    ...dollar(8.5, 24.5, 1.1),
    ...lines('15,20 24,20 | 15,24.5 21,24.5'),
  ).concat(signature)

export const foldedCheque = () => [
  ...inFront([pencil(22, 27, -58, 25)], polygon('2,14 38,14 38,28~0 31,35~0 2,35', 2)),
  line('38,28 31,28 31,35'),
  ...lines('7,20 19,20 | 7,25 15,25 | 7,30 19,30'),
]

const tornEdge = '32,36 28,33 24,36 20,33 16,36 12,33 8,36'

export const receipt = (...print: Line[]) => [polygon(`8,3~2 32,3~2 ${tornEdge}`), ...print]

export const foldedReceipt = () => [
  polygon(`8,3~2 24,3 32,11 ${tornEdge}`),
  ...lines('24,3 24,11 32,11 | 13,15.5 27,15.5 | 13,21 27,21 | 13,26.5 22,26.5'),
]

export const receiptRoll = (...print: Line[]) => [
  line('32,4 5,4~3 5,37 9,34 13,37 17,34 21,37 25,34 29,37 29,4~3 37,4~3 37,14 29,14'),
  ...print,
]

const dart = (x: number, y: number, length: number) =>
  moved(
    [line(`0,0 ${length - 3},0`), ...[0, 4].map(back => place(line('0,-3 -3,0 0,3'), length - back, 0))],
    x,
    y,
    1,
    -45,
  )

export const target = (...radii: number[]) => [
  ...radii.map(radius => arc(18.5, 21.5, radius, -45 + 170 / radius, 315 - 170 / radius)),
  ...dart(18.5, 21.5, 22),
]

export const building = (columns: number[], ...more: Line[]) => [
  polygon('20,3 37,14 3,14'),
  ...columns.map(x => line(`${x},18 ${x},29`)),
  ...more,
]

export const documentAndPencil = () => [
  ...inFront(tickSeal(20, 30, 7), box(3, 3, 24, 31, 2)),
  ...lines('8,10 22,10 | 8,15 22,15 | 8,20 13,20'),
  pencil(34.5, 37, -90, 30),
]

export const tickedDocument = () => [
  polygon('7,3 24,3~0 33,12~0 33,37 7,37', 2),
  ...lines('24,3 24,12 33,12 | 12,17 28,17 | 12,22 28,22 | 12,12 18,12'),
  tick(20, 29.5, 4.5),
]

export const pieChart = () => [
  close([...arc(18, 22, 15, 0, 270), { x: 18, y: 22 }]),
  close([...arc(22.5, 17.5, 14.5, 270, 360), { x: 22.5, y: 17.5 }]),
]

/** From `top` down to the foot of the grid. */
export function wallet(top: number) {
  const middle = (top + 37) / 2
  return [
    box(3, top, 34, 37 - top, 3),
    line(`37,${middle - 3.5} 27,${middle - 3.5} 27,${middle + 3.5} 37,${middle + 3.5}`, 3.5),
  ]
}

export const closedWallet = () => moved([...wallet(11), line('3,16.5 22,16.5'), spot(31.5, 24)], 0, -4)

export const mobile = (x: number, y: number, height: number) => [
  box(x, y, 14, height, 2.5),
  line(`${x + 5.5},${y + 3.5} ${x + 8.5},${y + 3.5}`),
]

export const smallHandset = (x: number, y: number, scale: number) => [place(handset(), x, y, 0, scale)]

/** Two notes that stand out of whatever hides their lower half. */
export const twoNotes = () =>
  inFront([place(box(0, 0, 14, 24, 1.5), 21, 3, 14)], place(box(0, 0, 14, 24, 1.5), 6, 7, -14))

export const inHand = (...held: Line[]) => [...held, ...openHand()]

export const folder = () => polygon('3,14 13,14~1.5 16,18~1.5 37,18 37,37 3,37', 2)

const papersInFolder = () => [folder(), line('7,10.5 7,4 29,4 29,8', 1), line('18,14 18,8 33,8 33,14', 1)]

export const folderWithCoin = () => [...papersInFolder(), ...coin(20, 27.5, 6.5)]

export function folderWithArrow() {
  const shaft = line('19,27.5 38,27.5')
  return [...arrow(shaft), ...behind(close(shaft), ...moved(papersInFolder(), 0, 3, 0.85))]
}

export const calendar = (...days: Line[]) => [...calendarPage(), line('4,15 36,15'), ...days]

export const calendarSpots = () => [22, 29].flatMap(y => [12, 20, 28].map(x => spot(x, y)))

export const calendarWithClock = () => inFront(clock(29.5, 29.5, 8), ...moved(calendar(), -1, 0, 0.92))

const card = (x: number, y: number, width: number) => [
  box(x, y, width, 21, 2.5),
  line(`${x},${y + 6} ${x + width},${y + 6}`),
]

export const cardWithPlus = (x: number) => inFront(plusSeal(x, 29, 7.5), ...card(3, 6, 34), line('7,17 12,17'))

export const twoCards = (...print: Line[]) => [...inFront(card(2, 14, 30), box(8, 6, 30, 21, 2.5)), ...print]

export const cardDashes = () => lines('6.5,29.5 10,29.5 | 14,29.5 24,29.5')

export const piggyBank = () => [
  close([
    ...arc(19, 24, 14, 118, 305, 10.5),
    ...line('31,12 31,18.5 33,21 37,21 37,27 32,28.5 27,33 27,37 23,37 23,34.3 16,34.3 16,37 12.4,37'),
  ]),
  circle(18, 6, 3.5),
  line('14,18.5 21,18.5'),
  spot(28, 22.5),
]

export const bolt = (x: number, y: number) => [place(polygon('2,-9 1,-2 6,-2 -2,9 -1,2 -6,2'), x, y)]

export const bookmark = () => [polygon('9,3 31,3 31,37~0 20,28~0 9,37~0', 3)]
