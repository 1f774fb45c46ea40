const isDigit = (code: number) => /\p{Nd}/u.test(String.fromCodePoint(code));

/** Every script has its ten digits in a row: one counts as many as stand before it. */
function readDigit(digit: string) {
  const code = digit.codePointAt(0) ?? 0;
  let count = 0;
  while (isDigit(code - count - 1)) count += 1;
  // Some rows follow each other without a gap.
  return String(count % 10);
}

/** A Hindi keyboard writes १२ and a Tamil one ௧௨ where our rules and the service read 12. */
export const readDigits = (text: string) => text.replace(/\p{Nd}/gu, readDigit);
