/** As much as fits on the line of a certificate. */
export const LONGEST_NAME = 30;

/** A name has letters, of whatever script: all that has an upper and a lower form, or none as in Hindi. */
export const isPrintableName = (name: string) => /\p{L}/u.test(name);
