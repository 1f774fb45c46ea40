/**
 * A queue: each piece of work starts when the one before has ended, well or badly. For
 * reading, changing and writing back, where two at once would lose one change.
 */
export function inOrder() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Promise<Result>): Promise<Result> => {
    const done = last.then(work);
    last = done.catch(() => undefined);
    return done;
  };
}
