/*
 * Builds a PNG in memory without an image library. `emblem` measures a figure at the middle of
 * each of 128 by 128 pixels, turns the distance into a mix of white and the ground colour, and has
 * `chunk` frame the bytes.
 */
import { crc32, deflateSync } from 'node:zlib'

const SIDE = 128

/** How far a point lies outside a figure, in a square that reaches from -1 to 1. */
type Figure = (x: number, y: number) => number

const disc = (x: number, y: number, radius: number) => Math.hypot(x, y) - radius
/**
 * Like `disc`, this is negative inside and zero on the edge.
 */
const box = (x: number, y: number, width: number, height: number) => Math.max(Math.abs(x) - width, Math.abs(y) - height)

/**
 * `Math.min` unites several shapes, while `Math.abs(d) - t` keeps a line reaching t to either side
 * of the edge.
 */
const figures = {
  sun: (x, y) => Math.hypot(x, y) - 0.45 - 0.08 * Math.cos(10 * Math.atan2(y, x)),
  waves: (x, y) => Math.min(...[-0.3, 0, 0.3].map(level => box(x, y - level + 0.07 * Math.sin(9 * x), 0.55, 0.06))),
  signal: (x, y) =>
    Math.min(...[1, 2, 3].map(bar => box(x - 0.34 * (bar - 2), y - 0.42 + 0.15 * bar, 0.1, 0.15 * bar))),
  screen: (x, y) => Math.min(Math.abs(box(x, y + 0.08, 0.48, 0.3)) - 0.05, box(x, y - 0.42, 0.22, 0.05)),
  rings: (x, y) => Math.min(...[-0.2, 0.2].map(shift => Math.abs(disc(x + shift, y, 0.33)) - 0.05)),
  diamond: (x, y) => Math.abs(Math.abs(x) + Math.abs(y) - 0.48) - 0.08,
} satisfies Record<string, Figure>

function chunk(type: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(type), data])
  const framed = Buffer.alloc(body.length + 8)
  // The length counts the data alone, but the checksum covers the type as well.
  framed.writeUInt32BE(data.length)
  body.copy(framed, 4)
  framed.writeUInt32BE(crc32(body), body.length + 4)
  return framed
}

/** A payee's picture as the bank sends it, a PNG in a data URI: a white figure on a colour. */
export function emblem(figure: keyof typeof figures, colour: string) {
  // Six hex digits are needed, because the header declares three bytes for each pixel.
  const ground = [...Buffer.from(colour.slice(1), 'hex')]
  const places = Array.from({ length: SIDE }, (_, index) => (2 * index + 1) / SIDE - 1)
  // PNG wants a filter byte before each row; 0 means unfiltered.
  const rows = places.flatMap(y => [
    0,
    ...places.flatMap(x => {
      // Half of `SIDE` turns the distance into pixels, so the edge fades over one pixel: cover is
      // 0.5 on the edge itself and 1 from half a pixel inside.
      const cover = Math.min(1, Math.max(0, 0.5 - (figures[figure](x, y) * SIDE) / 2))
      return ground.map(level => Math.round(level + (255 - level) * cover))
    }),
  ])
  const png = Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', Buffer.from([0, 0, 0, SIDE, 0, 0, 0, SIDE, 8, 2, 0, 0, 0])),
    chunk('IDAT', deflateSync(Buffer.from(rows))),
    chunk('IEND', Buffer.alloc(0)),
  ])
  return `data:image/png;base64,${png.toString('base64')}`
}
