/**
 * Starts the quiz service alone: `node --import tsx service/main.ts`. Settings by environment variable:
 *
 * - PORT (8787), HOST (127.0.0.1)
 * - WORLD: the world to begin with, `everyday` or `empty`
 * - WORLD_FILE (.data/world.json): where it is kept
 * - WEB_ROOT: a folder with a web build to serve, such as `dist`
 * - CONTROLS=1: the checkout, one-time codes and other helpers, for this machine only
 * - ONE_TIME_CODE (`random`, with the controls 1234): the code of every one-time message
 */
import { worldNames } from './core/seeding';
import { untilCtrlC } from './core/untilCtrlC';
import { WorldInUse } from './core/worldLock';
import { startService } from './startService';

const run = async () => {
  const service = await startService({
    port: Number(process.env.PORT ?? 8787),
    host: process.env.HOST,
    world: worldNames.find((name) => name === process.env.WORLD),
    file: process.env.WORLD_FILE ?? '.data/world.json',
    webRoot: process.env.WEB_ROOT,
    controls: process.env.CONTROLS === '1',
    oneTimeCode: process.env.ONE_TIME_CODE,
    sociable: true,
  });
  console.log(`The quiz service listens at ${service.url}`);
  untilCtrlC(() => void service.stop().then(() => process.exit(0)));
};

run().catch((error) => {
  console.error(error instanceof WorldInUse ? error.message : error);
  process.exit(1);
});
