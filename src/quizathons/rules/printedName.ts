/** As much as fits on the line of a certificate. */
export const LONGEST_NAME = 30;

/** A name has letters, of whatever script. */
export const isPrintableName = (name: string) => /\p{L}/u.test(name);
