/** How many letters fit on the line of a certificate. */
export const LONGEST_NAME = 30;

/** Whether a name has a letter, in whatever script. */
export const isPrintableName = (name: string) => /\p{L}/u.test(name);
