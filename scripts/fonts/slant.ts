import { type FontTables, tableOf } from './fontFile';

/** How far a point moves to the right for each unit that it stands above the line. */
const SLOPE = 0.2;

const shift = (height: number) => Math.round(SLOPE * height);

/** Slants all letters: the typeface has no italic of its own. */
export function slant(font: FontTables) {
  const [head, metrics, places] = [
    tableOf(font, 'head'),
    tableOf(font, 'hmtx'),
    tableOf(font, 'loca'),
  ];
  const widths = tableOf(font, 'hhea').readUInt16BE(34);
  const isLong = head.readUInt16BE(50) === 1;
  const placeOf = (glyph: number) =>
    isLong ? places.readUInt32BE(4 * glyph) : 2 * places.readUInt16BE(2 * glyph);
  const count = places.length / (isLong ? 4 : 2) - 1;

  const outlines: Buffer[] = [];
  const newPlaces = Buffer.alloc(4 * (count + 1));
  let length = 0;
  for (let glyph = 0; glyph < count; glyph++) {
    const outline = tableOf(font, 'glyf').subarray(placeOf(glyph), placeOf(glyph + 1));
    if (outline.length) {
      const slanted = slantOutline(outline);
      outlines.push(slanted);
      length += slanted.length;
      // The left edge has moved, and the room before it is told by itself.
      const room = glyph < widths ? 4 * glyph + 2 : 4 * widths + 2 * (glyph - widths);
      metrics.writeInt16BE(metrics.readInt16BE(room) + shift(outline.readInt16BE(4)), room);
    }
    newPlaces.writeUInt32BE(length, 4 * (glyph + 1));
  }
  head.writeUInt16BE(1, 50);
  font.set('loca', newPlaces);
  font.set('glyf', Buffer.concat(outlines));
}

function slantOutline(outline: Buffer) {
  const [left, bottom, right, top] = [2, 4, 6, 8].map((at) => outline.readInt16BE(at)) as [
    number,
    number,
    number,
    number,
  ];
  const contours = outline.readInt16BE(0);
  const frame = words(contours, left + shift(bottom), bottom, right + shift(top), top);
  const shape = contours < 0 ? slantParts(outline) : slantPoints(outline, contours);
  const length = frame.length + shape.reduce((sum, part) => sum + part.length, 0);
  return Buffer.concat([frame, ...shape, Buffer.alloc(-length & 3)]);
}

function words(...values: number[]) {
  const bytes = Buffer.alloc(2 * values.length);
  for (const [place, value] of values.entries()) bytes.writeInt16BE(value, 2 * place);
  return bytes;
}

const ON_CURVE = 0x01;
const SHORT = { x: 0x02, y: 0x04 };
const REPEATED = 0x08;
/** Of a short step: to the right or up. Of another: there is none. */
const SAME = { x: 0x10, y: 0x20 };

/** Points are told by the steps from one to the next. */
function slantPoints(outline: Buffer, contours: number) {
  const ends = outline.subarray(10, 10 + 2 * contours);
  const count = contours ? ends.readUInt16BE(ends.length - 2) + 1 : 0;
  let at = 12 + ends.length + outline.readUInt16BE(10 + ends.length);
  const flags: number[] = [];
  while (flags.length < count) {
    const flag = outline.readUInt8(at++);
    const times = flag & REPEATED ? outline.readUInt8(at++) + 1 : 1;
    for (let time = 0; time < times; time++) flags.push(flag);
  }
  const positions = (axis: 'x' | 'y') => {
    let position = 0;
    return flags.map((flag) => {
      if (flag & SHORT[axis]) {
        const step = outline.readUInt8(at++);
        position += flag & SAME[axis] ? step : -step;
      } else if (!(flag & SAME[axis])) {
        position += outline.readInt16BE(at);
        at += 2;
      }
      return position;
    });
  };
  const xs = positions('x');
  const ys = positions('y');
  const steps = (places: number[]) =>
    words(...places.map((place, index) => place - (places[index - 1] ?? 0)));
  return [
    ends,
    words(0), // Instructions for small screens fit upright letters alone.
    Buffer.from(flags.map((flag) => flag & ON_CURVE)),
    steps(xs.map((x, place) => x + shift(ys[place] ?? 0))),
    steps(ys),
  ];
}

const WORDS = 0x01;
const SCALED = 0x08 | 0x40 | 0x80;
const MORE = 0x20;
const INSTRUCTED = 0x100;

/** A letter such as "é" is put together from others, which are slanted already. */
function slantParts(outline: Buffer) {
  const parts: Buffer[] = [];
  let at = 10;
  for (let flags = MORE; flags & MORE; ) {
    flags = outline.readUInt16BE(at);
    if (flags & SCALED) throw new Error('The font has letters made of scaled parts.');
    const glyph = outline.readInt16BE(at + 2);
    const isWide = flags & WORDS;
    const [x, y] = isWide
      ? [outline.readInt16BE(at + 4), outline.readInt16BE(at + 6)]
      : [outline.readInt8(at + 4), outline.readInt8(at + 5)];
    parts.push(words((flags | WORDS) & ~INSTRUCTED, glyph, x + shift(y), y));
    at += isWide ? 8 : 6;
  }
  return parts;
}
