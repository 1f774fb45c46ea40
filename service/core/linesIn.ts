import { closeSync, openSync, readSync } from 'node:fs';

const lineBreak = 10;

/** The lines of a file, one at a time: the whole may be longer than a text can be. */
export function* linesIn(path: string): Generator<string> {
  const file = openSync(path, 'r');
  try {
    let begun: Buffer[] = [];
    for (;;) {
      const bytes = Buffer.allocUnsafe(2 ** 20);
      const read = bytes.subarray(0, readSync(file, bytes));
      if (read.length === 0) break;
      let from = 0;
      for (let end = read.indexOf(lineBreak); end >= 0; end = read.indexOf(lineBreak, from)) {
        yield Buffer.concat([...begun, read.subarray(from, end)]).toString();
        begun = [];
        from = end + 1;
      }
      begun.push(read.subarray(from));
    }
    yield Buffer.concat(begun).toString();
  } finally {
    closeSync(file);
  }
}
