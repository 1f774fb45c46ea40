// `npm start`: the local quiz service and the app's bundler, with one life between them.
import { spawn, type ChildProcess } from 'node:child_process';
import { createServer } from 'node:net';
import { demoPlayers } from './accounts/demoPlayers';
import { untilCtrlC } from './core/untilCtrlC';
import { WorldInUse } from './core/worldLock';
import { startService } from './startService';

const SERVICE_PORT = Number(process.env.SERVICE_PORT ?? 8787);
const APP_PORT = Number(process.env.APP_PORT ?? 8081);
const worldFile = process.env.WORLD_FILE ?? '.data/world.json';
const appAddress = `http://localhost:${APP_PORT}`;

function isFree(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });
}

async function checkPorts() {
  for (const [port, setting] of [
    [SERVICE_PORT, 'SERVICE_PORT'],
    [APP_PORT, 'APP_PORT'],
  ] as const) {
    if (await isFree(port)) continue;
    console.error(
      `\nPort ${port} is busy: stop the other program, or choose another port with ${setting}.\n`,
    );
    process.exit(1);
  }
}

/** Settings in the shell or in `.env` are for a build: local play must not reach what they name. */
const noSettings = Object.fromEntries(
  Object.keys(process.env).flatMap((name) =>
    name.startsWith('EXPO_PUBLIC_') ? [[name, undefined]] : [],
  ),
);

function startBundler(serviceUrl: string) {
  const bundler = spawn(
    process.execPath,
    ['node_modules/expo/bin/cli', 'start', '--port', String(APP_PORT)],
    {
      env: {
        ...process.env,
        ...noSettings,
        EXPO_NO_DOTENV: '1',
        EXPO_PUBLIC_SERVICE_URL: serviceUrl,
        EXPO_PUBLIC_VIDEO_URL: `${serviceUrl}/dev/video`,
        EXPO_PUBLIC_WEB_URL: appAddress,
        EXPO_OFFLINE: '1',
      },
      stdio: ['ignore', 'pipe', 'pipe'],
    },
  );
  let log = '';
  const keep = (text: Buffer) => {
    log = (log + text).slice(-4000);
    if (/error/i.test(String(text))) process.stderr.write(text);
  };
  bundler.stdout.on('data', keep);
  bundler.stderr.on('data', keep);
  return { bundler, readLog: () => log };
}

/** The page and its script: once both are there, the address opens at once. */
async function buildFirstPage(isAlive: () => boolean) {
  while (isAlive()) {
    try {
      const page = await (await fetch(appAddress)).text();
      const script = page.match(/<script src="([^"]+)"/)?.[1];
      if (script) {
        const bundle = await fetch(new URL(script.replaceAll('&amp;', '&'), appAddress));
        await bundle.text();
        return bundle.ok;
      }
    } catch {
      // Not listening yet.
    }
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
  return false;
}

function shareOneLife(bundler: ChildProcess, stopService: () => Promise<void>) {
  let isStopping = false;
  const ended = new Promise((resolve) => bundler.once('exit', resolve));
  const stop = async (code: number) => {
    if (isStopping) return;
    isStopping = true;
    bundler.kill();
    // It holds nothing that could be lost, and with a page open it takes its time.
    setTimeout(() => bundler.kill('SIGKILL'), 400).unref();
    // Whoever starts again at once finds both ports free.
    await Promise.all([stopService(), ended]);
    process.exit(code);
  };
  untilCtrlC(() => void stop(0));
  process.on('exit', () => bundler.kill('SIGKILL'));
  bundler.on('exit', () => void stop(1));
  // A signal to npm ends only npm's own shell; this process then gets another parent.
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && void stop(0), 500).unref();
}

async function run() {
  await checkPorts();
  console.log('Starting the local quiz service and the app …');
  const service = await startService({
    port: SERVICE_PORT,
    world: 'everyday',
    file: worldFile,
    controls: true,
    sociable: true,
    pageUrl: appAddress,
  });
  service.world.app.hintVideoId = 'today';
  const { bundler, readLog } = startBundler(service.url);
  shareOneLife(bundler, service.stop);

  if (await buildFirstPage(() => bundler.exitCode === null)) {
    const [player] = demoPlayers;
    console.log(`
  Open      ${appAddress}
  Sign in   ${player.mobileNumber}, password ${player.password}

  Ctrl-C stops everything. The next start goes on in the same world; without ${worldFile} in a fresh one.
`);
  } else {
    console.error(`\nThe app could not be built:\n${readLog()}`);
    bundler.kill();
  }
}

run().catch((error) => {
  console.error(error instanceof WorldInUse ? `\n${error.message}\n` : error);
  process.exit(1);
});
