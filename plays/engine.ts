import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import vm from 'node:vm';
import { build, type Plugin } from 'esbuild';
import type { Clock } from './clock';
import type { Random } from './random';

const root = join(__dirname, '..');
export const requireReal = createRequire(join(root, 'index.ts'));

type Load = (name: string) => unknown;
type Surroundings = {
  clock: Clock;
  random: Random;
  load: Load;
  /** How many milliseconds its own clock is ahead of the right time. */
  getAhead?: () => number;
} & Record<string, unknown>;

/** Each is a parameter of the program, so it finds these in place of the machine's own. */
const names = [
  ...['require', 'module', 'Date', 'Math', 'performance', 'fetch'],
  ...['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'],
  ...['requestAnimationFrame', 'cancelAnimationFrame'],
];

/** Packages come from outside, unless named here; nothing draws, so screens stay away. */
const readPaths = (inside: RegExp): Plugin => ({
  name: 'paths',
  setup({ onResolve, onLoad, resolve }) {
    onResolve({ filter: /(Controller|UI|Splash)$/ }, ({ path }) => ({ path, external: true }));
    onResolve({ filter: /^[^./]/ }, ({ path, kind, pluginData }) => {
      if (kind === 'entry-point' || pluginData === 'known' || inside.test(path)) return undefined;
      if (!path.startsWith('@/')) return { path, external: true };
      return resolve(join(root, 'src', path.slice(2)), { kind, resolveDir: root });
    });
    onLoad({ filter: /service\/.*\.ts$/ }, ({ path }) => ({
      contents: `const __dirname = ${JSON.stringify(dirname(path))};${readFileSync(path, 'utf8')}`,
      loader: 'ts',
    }));
  },
});

const pictures = ['png', 'jpg', 'webp', 'svg', 'mp3', 'm4a', 'wav', 'ttf', 'lottie', 'riv'];

/** Packs a program, to be run as often as wanted. */
export async function pack<Exports>(entry: string, inside = /^$/) {
  const { outputFiles } = await build({
    entryPoints: [join(root, entry)],
    bundle: true,
    write: false,
    format: 'cjs',
    target: 'es2022',
    supported: { 'dynamic-import': false },
    jsx: 'automatic',
    mainFields: ['module', 'main'],
    resolveExtensions: ['.ts', '.tsx', '.js', '.json'],
    loader: Object.fromEntries(pictures.map((kind) => [`.${kind}`, 'empty'])),
    define: { 'process.env.NODE_ENV': '"production"' },
    plugins: [readPaths(inside)],
  });
  const [{ text }] = outputFiles;
  const code = `(function (${names.join()}) { ${text}; return module.exports; })`;
  const start = new vm.Script(code, { filename: `${entry}.js` }).runInThisContext();
  return (surroundings: Surroundings) => run<Exports>(start, surroundings);
}

/**
 * Runs it by the clock and the chance of a play. `stop` ends it on the spot: nothing of it happens any more. While it
 * sleeps, its timers and its running time stand, and what comes from outside waits.
 */
function run<Exports>(
  start: (...values: unknown[]) => Exports,
  { clock, random, load, getAhead = () => 0, ...others }: Surroundings,
) {
  let isRunning = true;
  const begin = clock.now();
  let slept = 0;
  let wakesAt = begin;
  const running = () => clock.now() - begin - slept;

  class DateOfPlay extends Date {
    constructor(...values: []) {
      if (values.length > 0) super(...values);
      else super(DateOfPlay.now());
    }
    static now = () => clock.now() + getAhead();
  }

  type Work = (...values: unknown[]) => void;
  const newTimer = () => {
    const timer = { stop: () => undefined as void, unref: () => timer };
    return timer;
  };
  const after = (work: Work, ms = 0, ...values: unknown[]) => {
    const timer = newTimer();
    const wait = (rest: number) => {
      const before = slept;
      timer.stop = clock.after(rest, () => {
        if (!isRunning) return;
        if (slept > before) wait(slept - before);
        else work(...values);
      });
    };
    wait(ms);
    return timer;
  };
  const every = (work: Work, ms = 0, ...values: unknown[]) => {
    const timer = newTimer();
    const wait = () => {
      const next = after(
        () => {
          wait();
          work(...values);
        },
        Math.max(1, ms),
      );
      timer.stop = () => next.stop();
    };
    wait();
    return timer;
  };
  const clear = (timer?: { stop: () => void }) => timer?.stop();

  const given: Record<string, unknown> = {
    require: load,
    module: { exports: {} },
    Date: DateOfPlay,
    Math: Object.create(Math, { random: { value: random } }),
    performance: { now: running },
    setTimeout: after,
    clearTimeout: clear,
    setInterval: every,
    clearInterval: clear,
    requestAnimationFrame: (work: () => void) => after(work, 16),
    cancelAnimationFrame: clear,
    ...others,
  };
  const exports = start(...names.map((name) => given[name]));
  return {
    exports,
    /** Whatever reaches it from outside comes this way. */
    enter:
      <Args extends unknown[]>(work: (...args: Args) => void) =>
      (...args: Args): void => {
        const enter = () => void (isRunning && work(...args));
        if (clock.now() < wakesAt) clock.after(wakesAt - clock.now(), enter);
        else enter();
      },
    sleep(ms: number) {
      slept += ms;
      wakesAt = clock.now() + ms;
    },
    stop: () => void (isRunning = false),
  };
}
