/**
 * Builds a small Rive animation in memory, from the bytes of single numbers up to the whole file.
 * Whole numbers are written seven bits at a time, the lowest first, with the top bit set while
 * more follow: 300 becomes 0xAC 0x02, and 0 still takes one byte. An object is its type, then
 * pairs of key and value, then a 0 that closes it.
 */
const uint = (value: number) => {
  const bytes = [];
  for (let rest = value; bytes.length === 0 || rest > 0; rest >>>= 7)
    bytes.push((rest & 127) | (rest > 127 ? 128 : 0));
  return Buffer.from(bytes);
};
const float = (value: number) => {
  const bytes = Buffer.alloc(4);
  bytes.writeFloatLE(value);
  return bytes;
};
/**
 * The length counts characters while the content is written as UTF-8, so names have to stay within
 * ASCII.
 */
const text = (value: string) => Buffer.concat([uint(value.length), Buffer.from(value)]);

type Property = [key: number, value: Buffer];
const object = (type: number, ...properties: Property[]) =>
  Buffer.concat([uint(type), ...properties.flatMap(([key, value]) => [uint(key), value]), uint(0)]);

/**
 * Ids follow the order of the objects from the artboard on, which is 0. An object put in between
 * shifts all ids after it.
 */
const parent = (id: number): Property => [5, uint(id)];
const frame = (at: number, y: number) => object(30, [67, uint(at)], [68, uint(1)], [70, float(y)]);
/**
 * Floating starts at 420, where Arriving ends, so the ball does not jump between the two.
 */
const moving = (name: string, frames: number, loop: number, from: number, to: number) => [
  object(31, [55, text(name)], [56, uint(60)], [57, uint(frames)], [59, uint(loop)]),
  object(25, [51, uint(1)]),
  object(26, [53, uint(14)]),
  frame(0, from),
  frame(frames, to),
];

/** A Rive file in which a ball arrives and then floats, with the names that the app looks for. */
export const festivalFile = Buffer.concat([
  Buffer.from('RIVE'),
  ...[7, 0, 0, 0].map(uint),
  object(23),
  object(1, [4, text('artBoard1')], [7, float(390)], [8, float(844)]),
  object(3, parent(0), [13, float(195)], [14, float(-100)]),
  object(4, parent(1), [20, float(160)], [21, float(160)]),
  object(20, parent(1)),
  object(18, parent(3), [37, Buffer.from([0x26, 0xb0, 0xf0, 0xff])]),
  ...moving('Arriving', 12, 0, -100, 420),
  ...moving('Floating', 120, 2, 420, 380),
  object(53, [55, text('State Machine 1')]),
  object(57, [138, text('Layer 1')]),
  ...[62, 64, 63].map((type) => object(type)),
  object(65, [151, uint(3)]),
  object(61, [149, uint(0)]),
  object(65, [151, uint(4)], [152, uint(4)], [160, uint(200)]),
  object(61, [149, uint(1)]),
]);
