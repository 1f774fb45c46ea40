declare global {
  interface Window {
    watch: ReturnType<typeof watchPage>;
  }
}

/** Runs in the page before its own code, and keeps the times of what a player would notice. */
export function watchPage() {
  const find = (id: string) => document.querySelector(`[data-testid="${id}"]`);

  /** When the first frame that shows it has been painted. */
  const painted = (isThere: () => boolean) =>
    new Promise<number>((resolve) => {
      const look = () =>
        requestAnimationFrame(() => {
          if (!isThere()) return look();
          // The page paints before the next task, and this one goes before all that wait.
          const first = { priority: 'user-blocking' } as const;
          void scheduler.postTask(() => resolve(performance.now()), first);
        });
      look();
    });

  const longTasks: number[] = [];
  new PerformanceObserver((list) =>
    longTasks.push(...list.getEntries().map(({ duration }) => duration)),
  ).observe({ type: 'longtask', buffered: true });

  /** Of each question: from its arrival over the socket until it can be read and answered. */
  const questions: number[] = [];
  let isInQuiz = false;
  async function followQuestion({ data }: MessageEvent) {
    const cameAt = performance.now();
    isInQuiz ||= String(data).startsWith('40/mcq/new');
    if (!String(data).includes('"ongoingQuestion":{')) return;
    const isShown = () => {
      const text = find('play.question')?.textContent;
      return Boolean(text && data.includes(JSON.stringify(text)) && find('play.option'));
    };
    questions.push((await painted(isShown)) - cameAt);
  }
  window.WebSocket = class extends WebSocket {
    constructor(...address: ConstructorParameters<typeof WebSocket>) {
      super(...address);
      this.addEventListener('message', followQuestion);
    }
  };

  const frames: number[] = [];
  const watch = {
    longTasks,
    questions,
    frames,
    /** The service has let the player into a live quiz. */
    isInQuiz: () => isInQuiz,

    followFrames() {
      requestAnimationFrame((time) => {
        frames.push(time);
        watch.followFrames();
      });
    },

    /** Where to press a control, as soon as it has been painted. */
    async findControl(id: string) {
      await painted(() => Boolean(find(id)?.checkVisibility()));
      const { x, y, width, height } = find(id)?.getBoundingClientRect() ?? new DOMRect();
      return { x: x + width / 2, y: y + height / 2 };
    },

    /** When the page has first changed after a press. */
    firstAnswer: new Promise<number>((resolve) => {
      const changes = { subtree: true, childList: true, characterData: true, attributes: true };
      const follow = () =>
        new MutationObserver(() => resolve(performance.now())).observe(document.body, changes);
      addEventListener('click', follow, { capture: true, once: true });
    }),

    /** From the next press until what the selector describes has been painted. */
    answerTo: (selector: string) =>
      new Promise<number>((resolve) => {
        const follow = async ({ timeStamp }: Event) =>
          resolve((await painted(() => document.querySelector(selector) !== null)) - timeStamp);
        addEventListener('click', follow, { capture: true, once: true });
      }),
  };
  window.watch = watch;
  return watch;
}
