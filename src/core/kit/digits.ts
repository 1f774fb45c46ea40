const ZERO = '०'.charCodeAt(0);

/** A Hindi keyboard writes १२ where our rules and the service read 12. */
export const readDigits = (text: string) =>
  text.replace(/[०-९]/g, (digit) => String(digit.charCodeAt(0) - ZERO));
