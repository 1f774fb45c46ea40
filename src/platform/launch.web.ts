/** A page is always seen: the service answers its first question while React is read. */
export function launch(start: () => void, draw: () => void): void {
  start();
  setTimeout(draw);
}
