import { resolve } from 'node:path';
import { Server } from 'socket.io';
import { areas as allAreas, type World } from './areas';
import { createFaults, strikeCalls } from './controls/faults';
import { createLevers, type Levers } from './controls/levers';
import { createPushStreams } from './controls/pushStreams';
import { controlCalls } from './controls/routes';
import { createTerseness } from './controls/terse';
import type { Settings } from './core/area';
import { watchConnections } from './core/connections';
import { openUploadFolder, serveMedia } from './core/files';
import { createHttpServer, type Stage } from './core/httpServer';
import { createOutside, type Io } from './core/outside';
import { createScheduler } from './core/schedule';
import { emptyWorld, newWorld, seedAreas, type Areas, type WorldName } from './core/seeding';
import { serveSockets } from './core/sockets';
import { serveWebBuild } from './core/webBuild';
import { openWorldFile } from './core/worldFile';
import { lockWorld } from './core/worldLock';

export type ServiceOptions = {
  /** 0, the usual, takes any free port. */
  port?: number;
  /** Only this machine reaches the service unless another address is given. */
  host?: string;
  /** Where to begin when there is no saved world. */
  world?: WorldName;
  /** Where the world is saved; without a file it ends with the service. */
  file?: string | null;
  /** Helpers for developers and tests: the checkout, codes, the clock, faults. */
  controls?: boolean;
  /** Answers with the least that is promised: what works only with friendly answers is a fault of the app. */
  terse?: boolean;
  /** The code of every one-time message; `random` draws each. With the controls on it is 1234. */
  oneTimeCode?: string;
  /** Lets people of the world ask players for duels now and then, and accept theirs. */
  sociable?: boolean;
  /** Milliseconds after which a silent socket counts as lost. */
  pingTimeout?: number;
  /** A web build to serve at the root. */
  webRoot?: string;
  /** Where the app's page is when something else serves it: shared links lead there. */
  pageUrl?: string;
  /** What the service is made of; a test may bring an area of its own. */
  areas?: Areas;
  log?: (line: string) => void;
};

export type Service = Levers & {
  url: string;
  port: number;
  /** The live state. A test may read and change it; the next call sees the change. */
  world: World;
  /** The service's own time, which `shiftClock` moves. */
  clock: { now: () => number };
  stop: () => Promise<void>;
};

/** The state and everything that acts on it, before anybody can reach it. */
const setStage = (options: ServiceOptions, settings: Settings) => {
  const { file = null, world: start = 'everyday', pingTimeout = 20_000 } = options;
  const { areas: named = allAreas } = options;
  const areas = Object.values(named);
  const { log } = settings;
  const begin = (name: WorldName = start) => newWorld(name, named, settings);
  const saved = file ? openWorldFile(file, log) : undefined;
  const world = saved?.read(emptyWorld(named)) ?? begin();
  seedAreas(world, named, settings);

  const now = () => {
    const { offset, stoppedAt = Date.now() } = world.schedule.clock;
    return stoppedAt + offset;
  };
  const io: Io = new Server({ cors: { origin: '*' }, serveClient: false, pingTimeout });
  const pushes = createPushStreams(log);
  const outside = createOutside(io, pushes.push);
  const scheduler = createScheduler({
    world,
    areas,
    now,
    log,
    momentAt: (time) => ({
      world,
      now: time,
      present: now,
      random: Math.random,
      outside,
      settings,
      areas,
    }),
    afterwards: () => saved?.save(world),
  });
  const stage: Stage = { world, log, enter: scheduler.enter, leave: scheduler.leave };
  return { stage, io, pushes, saved, now, begin, areas, stopJobs: scheduler.stop };
};

const openService = async (options: ServiceOptions): Promise<Service> => {
  const { controls = false, terse = false, log = console.log, sociable = false } = options;
  const { oneTimeCode = controls ? '1234' : 'random' } = options;
  const folder = openUploadFolder(options.file ?? null);
  const { uploads } = folder;
  const isTerse = controls && terse;
  const settings = { oneTimeCode, isSociable: sociable, controls, isTerse, log, uploads };
  const { stage, io, pushes, saved, now, begin, areas, stopJobs } = setStage(options, settings);

  const faults = createFaults();
  const terseness = createTerseness(settings);
  const levers = createLevers({
    stage,
    io,
    faults,
    terseness,
    isListening: pushes.isListening,
    begin,
  });
  const webRoot = options.webRoot && resolve(options.webRoot);
  const calls = [...areas.flatMap((area) => area.calls ?? []), ...controlCalls(levers)];
  const http = await createHttpServer({
    stage,
    calls,
    controls,
    webRoot,
    pageUrl: options.pageUrl,
  });
  if (controls) {
    terseness.answerCalls(http);
    strikeCalls(http, faults);
    pushes.serve(http);
  }
  await serveMedia(http, folder.path);
  if (webRoot) await serveWebBuild(http, webRoot);
  serveSockets(io, stage, { faults, terseness });
  await http.ready();
  io.attach(http.server);
  const connections = watchConnections(http.server);
  const { port = 0, host = '127.0.0.1' } = options;
  const address = new URL(await http.listen({ port, host }));

  // What fell due while the service was away.
  stage.enter();
  stage.leave();
  return {
    ...levers,
    url: `http://127.0.0.1:${address.port}`,
    port: Number(address.port),
    world: stage.world,
    clock: { now },
    stop: async () => {
      connections.end();
      await io.close();
      await http.close();
      stopJobs();
      saved?.save(stage.world);
      saved?.close();
      folder.close();
    },
  };
};

export const startService = async (options: ServiceOptions = {}): Promise<Service> => {
  const { file, log = console.log } = options;
  const unlock = file ? await lockWorld(file, log) : () => undefined;
  try {
    const service = await openService(options);
    return { ...service, stop: () => service.stop().finally(unlock) };
  } catch (error) {
    unlock();
    throw error;
  }
};
