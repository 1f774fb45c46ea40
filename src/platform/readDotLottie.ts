const END = 0x06054b50;
const DEFLATED = 8;

interface Entry {
  name: string;
  method: number;
  size: number;
  offset: number;
}

/** The table of contents of a zip file stands at its end. */
function readEntries(view: DataView): Entry[] {
  let end = view.byteLength - 22;
  while (view.getUint32(end, true) !== END) end -= 1;
  const entries: Entry[] = [];
  let at = view.getUint32(end + 16, true);
  for (let left = view.getUint16(end + 10, true); left > 0; left -= 1) {
    const nameLength = view.getUint16(at + 28, true);
    entries.push({
      name: new TextDecoder().decode(new Uint8Array(view.buffer, at + 46, nameLength)),
      method: view.getUint16(at + 10, true),
      size: view.getUint32(at + 20, true),
      offset: view.getUint32(at + 42, true),
    });
    at += 46 + nameLength + view.getUint16(at + 30, true) + view.getUint16(at + 32, true);
  }
  return entries;
}

/** A drawing from its first frame to its last. */
interface DrawnAnimation {
  ip: number;
  op: number;
}

/** The animation in a .lottie file, which is a zip file with the drawing as JSON in one folder. */
export async function readDotLottie(address: string): Promise<DrawnAnimation> {
  const file = await (await fetch(address)).arrayBuffer();
  const view = new DataView(file);
  const entry = readEntries(view).find(({ name }) => /^(a|animations)\/[^/]+\.json$/.test(name));
  if (!entry) throw new Error(`${address} holds no animation`);

  const { offset, size, method } = entry;
  const start = offset + 30 + view.getUint16(offset + 26, true) + view.getUint16(offset + 28, true);
  const packed = new Blob([new Uint8Array(file, start, size)]).stream();
  const plain =
    method === DEFLATED ? packed.pipeThrough(new DecompressionStream('deflate-raw')) : packed;
  return new Response(plain).json();
}
