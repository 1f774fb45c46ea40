/** npm hands a Ctrl-C on to a process that has had it already: within this time it is still the same. */
const onePress = 300;

/** Calls `stop` at the first Ctrl-C. Whoever presses it again does not want to wait. */
export const untilCtrlC = (stop: () => void) => {
  let pressedAt: number | undefined;
  const hear = () => {
    if (pressedAt === undefined) {
      pressedAt = Date.now();
      stop();
    } else if (Date.now() - pressedAt > onePress) {
      process.exit(1);
    }
  };
  process.on('SIGINT', hear);
  process.on('SIGTERM', hear);
};
