declare global {
  interface Window {
    watch: ReturnType<typeof watchPage>;
  }
}

/** Runs in the page before its own code, and keeps the times of what a player would notice. */
export function watchPage() {
  const longTasks: number[] = [];
  new PerformanceObserver((list) =>
    longTasks.push(...list.getEntries().map(({ duration }) => duration)),
  ).observe({ type: 'longtask', buffered: true });

  /** When the frame that first shows it has been painted. */
  const painted = (isThere: () => boolean) =>
    new Promise<number>((resolve) => {
      const look = () =>
        requestAnimationFrame(() => {
          if (!isThere()) return look();
          // The page paints between this frame's callbacks and the next message.
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => resolve(performance.now());
          port2.postMessage('painted');
        });
      look();
    });

  const textOf = (id: string) => document.querySelector(`[data-testid="${id}"]`)?.textContent;
  const questions: number[] = [];
  /** From a question's arrival at the page until it can be read with its options. */
  const followQuestion = async ({ data }: MessageEvent) => {
    const came = performance.now();
    if (!String(data).includes('"ongoingQuestion":{')) return;
    const isShown = () => {
      const text = textOf('play.question');
      const isNew = text && data.includes(JSON.stringify(text));
      return Boolean(isNew && document.querySelector('[data-testid="play.option"]'));
    };
    questions.push((await painted(isShown)) - came);
  };
  window.WebSocket = class extends WebSocket {
    constructor(...address: ConstructorParameters<typeof WebSocket>) {
      super(...address);
      this.addEventListener('message', followQuestion);
    }
  };

  const watch = {
    longTasks,
    questions,

    /** From the next press until the page shows what the selector describes. */
    answerTo: (selector: string) =>
      new Promise<number>((resolve) => {
        const take = async ({ timeStamp }: Event) =>
          resolve((await painted(() => document.querySelector(selector) !== null)) - timeStamp);
        addEventListener('click', take, { capture: true, once: true });
      }),

    /** Where to press the first control that the selector finds, as soon as it is painted. */
    async findControl(selector: string) {
      await painted(() => document.querySelector(selector) !== null);
      const { x, y, width, height } = document.querySelector(selector)!.getBoundingClientRect();
      return { x: x + width / 2, y: y + height / 2 };
    },

    /** When the page has first changed after a press. */
    firstAnswer: new Promise<number>((resolve) => {
      const changes = { subtree: true, childList: true, characterData: true, attributes: true };
      const follow = () =>
        new MutationObserver(() => resolve(performance.now())).observe(document.body, changes);
      addEventListener('click', follow, { capture: true, once: true });
    }),

    /** The times of all frames until the result is called. */
    followFrames() {
      const frames: number[] = [];
      let isOver = false;
      const follow = (time: number) => {
        frames.push(time);
        if (!isOver) requestAnimationFrame(follow);
      };
      requestAnimationFrame(follow);
      return () => {
        isOver = true;
        return frames;
      };
    },
  };
  window.watch = watch;
  return watch;
}
