type Signal = { subscribe: (listener: () => void) => () => void };

/** Resolves as soon as it holds; at once when that is now. It is asked anew whenever one of the signals changes. */
export const until = (holds: () => boolean, ...signals: readonly Signal[]) =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (!holds()) return;
      stops.forEach((stop) => stop());
      resolve();
    };
    const stops = signals.map(({ subscribe }) => subscribe(look));
    look();
  });
