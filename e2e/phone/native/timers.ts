import { host } from './host';

type Work = (...values: unknown[]) => void;

const running = new Map<number, () => void>();
let last = 0;

function start(isRepeated: boolean, work: Work, milliseconds = 0, ...values: unknown[]) {
  last += 1;
  const id = last;
  const wait = () => {
    const stop = host.after(milliseconds, () => {
      if (isRepeated) wait();
      else running.delete(id);
      work(...values);
    });
    running.set(id, stop);
  };
  wait();
  return id;
}

function stop(id: number) {
  running.get(id)?.();
  running.delete(id);
}

const FRAME = 16;
const begin = Date.now();
export const now = () => Date.now() - begin;

export const timers = {
  setTimeout: start.bind(null, false),
  setInterval: start.bind(null, true),
  clearTimeout: stop,
  clearInterval: stop,
  requestAnimationFrame: (work: Work) => start(false, () => work(now()), FRAME),
  cancelAnimationFrame: stop,
  performance: { now },
};
