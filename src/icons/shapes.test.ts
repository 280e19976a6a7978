import { arc, arrow, box, circle, line, lines, polygon, reverse, segmentsOf } from './lines'
import { band, behind, cut, dot, filled, inside, type Shape, solid } from './shapes'

/** Whether the nonzero rule paints the point. */
function isInked(shape: Shape, x: number, y: number) {
  const edges = shape.flatMap(contour => segmentsOf([...contour, ...contour.slice(0, 1)]))
  const crossed = edges.filter(
    ({ from, to }) => from.y > y !== to.y > y && from.x + ((y - from.y) / (to.y - from.y)) * (to.x - from.x) > x,
  )
  return crossed.reduce((winding, { from, to }) => winding + Math.sign(to.y - from.y), 0) !== 0
}

test.each([
  { name: 'a band has round ends', shape: band(line('0,0 10,0')), ink: '5,0.9 -0.9,0 10.9,0', bare: '5,1.1 10.8,0.8' },
  { name: 'a ring is hollow', shape: band(circle(0, 0, 5)), ink: '4.1,0 0,-5.9', bare: '0,0 3.9,0 6.1,0' },
  { name: 'so is one drawn the other way round', shape: band(reverse(circle(0, 0, 5))), ink: '5,0', bare: '0,0' },
  { name: 'an open arc encloses nothing', shape: band(arc(0, 0, 5, 0, 300)), ink: '0,5', bare: '0,0 4.3,-2.5' },
  {
    name: 'crossing lines leave no hole, whichever way they run',
    shape: [...band(...lines('9,0 -9,0 | 0,-9 0,9'), reverse(circle(0, 0, 5))), ...solid(reverse(circle(5, 0, 2)))],
    ink: '0,0 0,5 -5,0 5,0 6.5,0',
    bare: '2,2',
  },
  {
    name: 'a sharp corner is round outside and whole inside',
    shape: band(polygon('0,0 10,0 10,10 0,10')),
    ink: '-0.6,-0.6 0.5,0.5',
    bare: '-0.9,-0.9 1.2,1.2',
  },
  {
    name: 'a corner may have its own radius',
    shape: solid(polygon('0,0~0 9,0 9,9 0,9', 3)),
    ink: '0.2,0.2',
    bare: '8.8,0.2',
  },
  {
    name: 'a cut opens a disc',
    shape: [...dot(0, 0, 9), ...cut(band(line('-4,0 4,0')))],
    ink: '0,2',
    bare: '0,0 4.5,0',
  },
  { name: 'filled takes in the ring', shape: filled(box(0, 0, 10, 10)), ink: '5,5 -0.9,5', bare: '-1.1,5' },
  { name: 'inside leaves the ring out', shape: inside(box(0, 0, 10, 10)), ink: '5,5 1.1,5', bare: '0.9,5' },
  { name: "an arrow's head follows its shaft", shape: band(...arrow(line('0,0 0,10'))), ink: '3,7 -3,7', bare: '3,13' },
  {
    name: 'a line stops short of its cover on both sides',
    shape: band(...behind(circle(0, 0, 4), line('-20,0 20,0'))),
    ink: '-7,0 7,0 20,0',
    bare: '-6,0 0,0 6,0',
  },
  {
    name: 'a ring that nothing covers stays whole',
    shape: band(...behind(circle(30, 0, 4), circle(0, 0, 5))),
    ink: '5,0 0,5 -5,0 0,-5',
    bare: '0,0',
  },
])('$name', ({ shape, ink, bare }) => {
  expect(line(ink).filter(({ x, y }) => !isInked(shape, x, y))).toEqual([])
  expect(line(bare).filter(({ x, y }) => isInked(shape, x, y))).toEqual([])
})
