type Signal = { subscribe: (listener: () => void) => () => void };

/** Resolves as soon as it holds; at once when that is now. It is asked anew whenever one of the signals changes. */
export async function until(holds: () => boolean, ...signals: readonly Signal[]): Promise<void> {
  while (!holds()) {
    // What holds for no longer than a moment does not count.
    await new Promise<void>((resolve) => {
      const stops = signals.map(({ subscribe }) =>
        subscribe(() => {
          stops.forEach((stop) => stop());
          resolve();
        }),
      );
    });
  }
}
