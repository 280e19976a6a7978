/*
 * Builds a set of two-colour pictograms, each made of a light path for the faces and a primary
 * path for the lines above it. The tavo function splits a motif into those two paths and returns
 * the component that colours them. Motifs come from the shared ones or are composed here, where
 * the helpers with loose and round shapes serve the entries filled by the even-odd rule.
 */
import { G, Path } from 'react-native-svg'
import { type ColorRole, PRIMARY, PRIMARY_LIGHT, PRIMARY_LIGHTER } from '../colorRoles'
import { type Drawing, type Motif, PICTOGRAM_SCALE, pathOf } from '../drawing'
import { clock } from '../figures'
import { arc, arrow, box, circle, close, type Line, line, lines, place, polygon } from '../lines'
import * as motifs from '../motifs'
import { band, behind, dot, fine, solid } from '../shapes'
import { inFront, inHand, moved, noteStack, spot } from '../sketches'

/**
 * evenOdd names the layer in which overlapping shapes cut holes; a layer not named keeps the
 * default rule and overlaps stay filled.
 */
type Look = { light?: ColorRole; evenOdd?: 'light' | 'outline' | 'both' }

/** The motif's faces and a few dots about it in a light colour, and over them all its lines. */
function tavo(motif: Motif, { light = PRIMARY_LIGHT, evenOdd }: Look = {}): Drawing {
  const faces = pathOf(() => {
    const { areas } = motif()
    const scattered = [dot(1.2, 1.5, 1), dot(38.8, 1.2, 0.7), dot(38.8, 38.8, 1)]
    // Areas are either a list of shapes or one disc given by x, y and radius, which becomes a dot
    // so that both can be joined with the scattered ones.
    return [...(Array.isArray(areas) ? areas : [dot(areas.x, areas.y, areas.radius)]), ...scattered]
  }, PICTOGRAM_SCALE)
  const outline = pathOf(() => {
    const { details = [], outline = [] } = motif()
    return [...details, ...outline]
  }, PICTOGRAM_SCALE)
  // For 'light' only the faces' path gets the rule. For 'both' only the group gets it, and the two
  // paths, left undefined, inherit it.
  const rule = (layer: Look['evenOdd']) => (layer === evenOdd ? 'evenodd' : undefined)

  return ({ availableColors }) => (
    <G fillRule={rule('both')}>
      <Path d={faces()} fill={availableColors[light]} fillRule={rule('light')} />
      <Path d={outline()} fill={availableColors[PRIMARY]} fillRule={rule('outline')} />
    </G>
  )
}

// Under the even-odd rule ink on ink is paper again. So the lines of those outlines only ever touch, and their corners
// are round: a pen covers the inside of a sharp one twice. A sheet's contour begins where something hides it.

const looseDollar = (x: number, y: number) =>
  fine(...moved([line('2,-3 -2.3,-3 -2.3,0 2.3,0 2.3,3 -2,3', 1.5), spot(0, -4.52), spot(0, 4.52)], x, y))

/**
 * The bar is broken where it would cross the arc, whose left side lies at x 1 - 4.2 = -3.2: the
 * gap from -4.72 to -1.68 leaves 1.52 on either side.
 */
const looseEuro = (x: number, y: number) =>
  fine(...moved([arc(1, 0, 4.2, 55, 305), ...lines('-5.4,0 -4.72,0 | -1.68,0 1.5,0')], x, y))

const arrowHead = (x: number, y: number, angle: number) => place(line('-2.6,-3 0.4,0 -2.6,3', 1.1), x, y, angle)

/**
 * The tip lies 1 unit before x,y and the far end at length. At 34.5,35 with angle -90 and length
 * 28, the pencil runs from y 36 up to 7.
 */
const roundPencil = (x: number, y: number, angle: number, length: number) =>
  place(polygon(`-1,0~1.1 4.5,-2.5 ${length},-2.5 ${length},2.5 4.5,2.5`, 1.5), x, y, angle)

/**
 * The cuff at x 3 stays 3.5 units clear of the palm, whose lines start and end at 6.5.
 */
const looseHand = () => [
  line('3,26 3,36.5'),
  line('6.5,28 8,28~1.1 11,26~3 23,26~1.9 23,30~1.9 16,30'),
  line('27,29.4 35.5,25~2.1 37.8,28.8~2.1 25,36.5~7 13,36.5~8 8,34.5~2 6.5,34.5'),
]

/**
 * The face gives colour only. To get a contour as well, it must be in the sketch too.
 */
const withFace = (face: Line, sketch: Line[]) => ({ areas: [solid(face)], outline: [band(...sketch)] })

/**
 * The transfer note passes one move and scale twice, in different order: place takes the angle
 * before the scale, moved takes the scale first. Both must change together, or the colour slips
 * from under its outline.
 */
export const tavoIcons = {
  'current-account-tavo': tavo(motifs.currentAccount),
  'term-account-tavo': tavo(motifs.termAccount),
  'credit-account-tavo': tavo(motifs.creditAccount),
  'cardless-withdrawal-tavo': tavo(motifs.cashMachine, { evenOdd: 'light' }),
  'currency-exchange-tavo': tavo(
    () => {
      const coins = [circle(12, 12, 9), circle(28, 28, 9)]
      // Shafts stop short of their heads: the first ends at y 11, and the arms of its head begin
      // at 12.9.
      const arrows = [
        line('25,5 34,5 34,11', 6),
        arrowHead(34, 15.5, 90),
        line('15,35 6,35 6,29', 6),
        arrowHead(6, 24.5, -90),
      ]
      return { areas: [solid(...coins)], outline: [band(...coins, ...arrows), looseEuro(12, 12), looseDollar(28, 28)] }
    },
    { evenOdd: 'both' },
  ),
  'checks-tavo': tavo(
    () => {
      const pencil = roundPencil(24, 25, -62, 23)
      const writing = [...lines('8,20 18,20 | 8,24.5 14,24.5'), line('14,30.5 17,28.5~1.3 20,31~1.3 24,29.5')]
      // The contour starts at 30,14 because the pencil crosses the top edge there and hides the
      // join.
      const sheet = polygon('30,14~0 37,14 37,35 3,35 3,14', 2.5)
      return withFace(sheet, [...inFront([pencil], sheet), ...writing])
    },
    { evenOdd: 'both' },
  ),
  'personal-finances-tavo': tavo(
    () => {
      const receipt = polygon('10,2 32,2 32,23 26.5,20.5 21,23 15.5,20.5 10,23', 1.2)
      return { areas: [dot(21, 11.2, 6.9)], outline: [band(receipt, ...looseHand()), looseDollar(21, 11.2)] }
    },
    { evenOdd: 'outline' },
  ),
  'savings-tavo': tavo(motifs.target),
  'patrimony-tavo': tavo(() => {
    // The inner arc runs backwards, from to to from, so that the contour goes round the segment
    // without crossing itself.
    const segment = (from: number, to: number) => close([...arc(20, 20, 17, from, to), ...arc(20, 20, 12, to, from)])
    // The gaps are equal: 20 to 38, 160 to 178 and 262 to 280, which is -80 again, are 18 degrees
    // each.
    const segments = [segment(-80, 20), segment(38, 160), segment(178, 262)]
    return { areas: [solid(...segments)], outline: [fine(...segments, circle(20, 20, 8)), looseDollar(20, 20)] }
  }),
  'pending-operations-tavo': tavo(
    () => {
      const seal = circle(19.5, 30, 7)
      const sheet = [polygon('19.5,34~0 3,34 3,3 27,3 27,34', 2.5), ...lines('8,10 22,10 | 8,15 22,15 | 8,20 12,20')]
      const tick = line('16.5,30.2 18.6,32.6 22.6,27.8', 1.1)
      return withFace(seal, [...inFront([seal, tick], ...sheet), roundPencil(34.5, 35, -90, 28)])
    },
    { evenOdd: 'outline' },
  ),
  'mobile-payment-tavo': tavo(motifs.phoneInHand),
  'phone-accounts-tavo': tavo(motifs.phoneBillInHand, { light: PRIMARY_LIGHTER, evenOdd: 'light' }),
  'services-payments-tavo': tavo(() => {
    const card = box(8, 4, 26, 17)
    return withFace(card, inHand(card, ...lines('8,9.5 34,9.5 | 12.5,16 17,16')))
  }),
  'taxes-payment-tavo': tavo(motifs.publicBuildingInHand),
  'transfer-tavo': tavo(
    () =>
      withFace(place(box(2, 15, 28, 18, 2), 0.5, 10, 0, 0.82), [
        ...moved(noteStack(circle(16, 24, 4)), 0.5, 10, 0.82),
        ...arrow(line('16,11 16,6 36,6', 4.5), 3.5),
      ]),
    { evenOdd: 'light' },
  ),
  'scheduled-payments-tavo': tavo(
    () => {
      // Used three times: as the coloured face, as a drawn outline, and as the shape that hides
      // the clock's lower left part.
      const page = box(3, 16, 26, 21)
      const days = [28, 32.5].flatMap(y => [9.5, 16, 22.5].map(x => spot(x, y)))
      const calendar = [page, ...lines('3,23 29,23 | 9,13 9,18 | 15,13 15,18'), ...days]
      return withFace(page, [...calendar, ...behind(page, ...clock(28, 11.5, 9))])
    },
    { evenOdd: 'light' },
  ),
  'card-require-tavo': tavo(motifs.newCard),
  'my-cards-tavo': tavo(motifs.twoCards),
  'request-savings-account-tavo': tavo(() => ({
    ...motifs.requestTermAccount(),
    areas: [solid(circle(9.5, 30.5, 6.5)), band(arc(27, 13, 8, 185, 385))],
  })),
  'angola-payments-tavo': tavo(motifs.wallet),
  'frequent-operations-tavo': tavo(motifs.bookmark),
}
