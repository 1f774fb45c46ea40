import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';
import { buildSync } from 'esbuild';
import { findFont } from './fonts';
import type { Host, OS } from './host';
import type { App } from './native/app';

/** The app as `npm test` has packed it for that system. */
function readBundle(os: OS): vm.Script {
  const folder = join(process.env.PHONE_ROOT ?? 'dist/phones', '_expo/static/js', os);
  const [name] = readdirSync(folder);
  return new vm.Script(readFileSync(join(folder, name), 'utf8'), { filename: `${os}.js` });
}

/** What the app finds on a phone. It runs in the app's own engine, so both mean the same `Object`. */
function buildNativeSide(): vm.Script {
  const { outputFiles } = buildSync({
    entryPoints: [join(__dirname, 'native/app.ts')],
    bundle: true,
    write: false,
    target: 'es2022',
    globalName: 'native',
  });
  const [{ text }] = outputFiles;
  const code = `(function (phoneHost) { ${text}; return native.app; })`;
  return new vm.Script(code, { filename: 'native.js' });
}

const scripts = new Map<string, vm.Script>();

/** Read once, however often the app is started. */
function once(name: string, make: () => vm.Script) {
  const script = scripts.get(name) ?? make();
  scripts.set(name, script);
  return script;
}

type Surroundings = Omit<Host, 'after' | 'findFont'>;

/** Starts the app. `stop` ends it on the spot, as the system does. */
export function runApp(surroundings: Surroundings): { app: App; stop: () => void } {
  const { os, complain, request, connect } = surroundings;
  const timers = new Set<NodeJS.Timeout>();
  let isRunning = true;

  /** Everything reaches the app this way. One that was ended hears nothing more. */
  function enter(work: () => void) {
    if (!isRunning) return;
    try {
      work();
    } catch (error) {
      complain(`Not caught: ${(error as Error).stack}`);
    }
  }

  const host: Host = {
    ...surroundings,
    findFont,
    after(milliseconds, work) {
      if (!isRunning) return () => undefined;
      const timer = setTimeout(() => {
        timers.delete(timer);
        enter(work);
      }, milliseconds);
      timers.add(timer);
      return () => clearTimeout(timer);
    },
    request: (wish, tell) => request(wish, (answer) => enter(() => tell(answer))),
    connect: (wish, listener) =>
      connect(wish, {
        opened: () => enter(listener.opened),
        message: (text) => enter(() => listener.message(text)),
        closed: (code, reason) => enter(() => listener.closed(code, reason)),
        failed: (reason) => enter(() => listener.failed(reason)),
      }),
  };

  const engine = vm.createContext({});
  const app: App = once('native', buildNativeSide).runInContext(engine)(host);
  once(os, () => readBundle(os)).runInContext(engine);
  app.begin();
  return {
    app,
    stop() {
      isRunning = false;
      timers.forEach(clearTimeout);
    },
  };
}
