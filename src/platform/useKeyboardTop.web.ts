/** Browsers keep clear of it themselves. */
export const useKeyboardTop = (): number => Infinity;
