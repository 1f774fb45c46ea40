/** For requests of which only the newest counts: each call returns a check whether it still is. */
export function newestOnly(): () => () => boolean {
  let count = 0;
  return () => {
    const own = (count += 1);
    return () => own === count;
  };
}
