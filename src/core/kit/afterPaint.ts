/** An app that is not in front paints nothing, and its work is done all the same. */
const LONGEST = 100;

/**
 * For what the player does not look at: it runs once the screen has shown what has just changed.
 * The result takes it back.
 */
export function afterPaint(run: () => void): () => void {
  const go = () => {
    cancelAnimationFrame(frame);
    run();
  };
  let timer = setTimeout(go, LONGEST);
  const frame = requestAnimationFrame(() => {
    clearTimeout(timer);
    // The frame is painted after its callbacks, and before the next timer.
    timer = setTimeout(go, 0);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
