export const emptyArenas = () => ({
  /** When somebody of the world opens the next arena. */
  hosting: { next: 0 },
});
