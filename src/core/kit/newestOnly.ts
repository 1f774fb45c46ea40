/** Counts questions. What each gets tells whether no later one has been asked since. */
export function newestOnly(): () => () => boolean {
  let count = 0;
  return () => {
    const own = (count += 1);
    return () => own === count;
  };
}
