/** @jest-environment node */
import { spawn, type ChildProcess } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { Agent, get } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { clientOf, signIn, type Client } from '../testing/client';
import { openSocket } from '../testing/openSocket';
import { quizPlayer } from '../testing/quizPlayer';

/**
 * Runs the service as a child process and ends it by signals, to see what a later process finds in
 * the same world file. Each test has a folder of its own, so two starts within a test share a
 * world and two tests do not. `start` puts its newest child into `running`, the only one that
 * `kill` and the cleanup reach.
 */
let folder: string;
let running: ChildProcess;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'vornelle-killed-'));
});
afterEach(async () => {
  // The process goes first, so that nothing writes into the folder while it is removed.
  await kill();
  rmSync(folder, { recursive: true });
});

/** The service as a process of its own, which can be ended like one. */
const start = async () => {
  // Port 0 lets the system choose a free one, which is why the address is read from the output.
  // The controls open the `/dev/` calls that the tests use.
  const env = { ...process.env, PORT: '0', CONTROLS: '1', WORLD_FILE: join(folder, 'world.json') };
  const child = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], { env });
  running = child;
  let output = '';
  child.stderr.on('data', (part) => (output += part));
  const url = await new Promise<string>((resolve, reject) => {
    // An exit before the address appears fails the start with all that was printed; after it, this
    // rejection has no effect.
    child.on('exit', () => reject(new Error(output)));
    child.stdout.on('data', (part) => {
      output += part;
      const [address] = /http:\S+/.exec(output) ?? [];
      if (address) resolve(address);
    });
  });
  return { url };
};

const kill = () =>
  new Promise((resolve) => {
    // A process ended by a signal keeps `exitCode` at null, so both are checked. Waiting for the
    // exit of one that is already gone would never end.
    if (running.exitCode !== null || running.signalCode) return resolve(undefined);
    running.on('exit', resolve);
    running.kill('SIGKILL');
  });

test('what was answered is there again after the process was killed in the same instant', async () => {
  const service = await start();
  const aarav = await signIn(service);
  const { userId } = aarav.by;
  // Three seconds into the past: the quiz is already running when the player asks for a question.
  const { mcqId } = (await aarav.post('/dev/quiz', { startsInSeconds: -3, players: [userId] }))
    .data;
  const player = quizPlayer(service, aarav, mcqId);
  await player.connect();
  const { ongoingQuestion } = (await player.ask()).data;
  const replies = await Promise.all([
    player.answer(ongoingQuestion, { pick: 'right' }),
    aarav.put('/v1/api/user/zelk/purchase/payment/wallet/init', { numberOfZelks: 3 }),
  ]);
  // Nothing waits between the replies and this, so a save put off until after the answer would be
  // lost.
  await kill();
  player.leave();
  expect(replies.map(({ status }) => status)).toEqual(['success', 'success']);

  const again = clientOf(await start(), { userId, token: aarav.token, name: 'Aarav' });
  expect((await again.get('/v1/api/user/zelk/balance/get')).data).toBe(123);
  const question = await again.put('/v2/api/user/mcq/ongoing/question/get', { mcqId });
  expect(question.data.hasUserAlreadyRespondedOnQuestion).toBe(true);
});

/** What a browser keeps open for as long as a page is. */
const openPage = async ({ url }: { url: string }, client: Client) => {
  const agent = new Agent({ keepAlive: true });
  await new Promise<void>((resolve) => {
    // Reading the answer to its end hands the connection back to the agent, which keeps it open
    // and idle.
    get(`${url}/dev/remote-config`, { agent }, (answer) => answer.resume().on('end', resolve));
  });
  await new Promise((resolve) => {
    // Only the first piece is awaited, so this stream stays open. The empty handler takes the
    // error that comes when the service hangs up.
    get(`${url}/dev/push/tab`, (answer) => answer.once('data', resolve).on('error', () => {}));
  });
  const { socket } = await openSocket({ url }, client, '/connect');
  return () => {
    socket.close();
    agent.destroy();
  };
};

test('Ctrl-C ends it while a page is open, and everything is there at the next start', async () => {
  const service = await start();
  const aarav = await signIn(service);
  const closePage = await openPage(service, aarav);
  await aarav.put('/v1/api/user/zelk/purchase/payment/wallet/init', { numberOfZelks: 3 });
  // Listens before the first signal, so the exit cannot be missed.
  const ended = new Promise((resolve) => running.once('exit', resolve));
  running.kill('SIGINT');
  // npm hands the same Ctrl-C on.
  running.kill('SIGINT');
  // A process that the signal itself had ended would give null here, not 0.
  expect(await ended).toBe(0);
  closePage();

  const { token, by } = aarav;
  const again = clientOf(await start(), { userId: by.userId, token, name: by.userName });
  expect((await again.get('/v1/api/user/zelk/balance/get')).data).toBe(123);
});

test('a second service does not get the same world, until the first has ended', async () => {
  const service = await start();
  const first = running;
  await expect(start()).rejects.toThrow(/Another service is running on the world in .*world.json/);
  // The failed start has put its own child into `running`; without this, `kill` would take the
  // first service for ended and leave it alive.
  running = first;
  expect((await signIn(service)).by.userName).toBe('Aarav');
  await kill();
  expect((await signIn(await start())).by.userName).toBe('Aarav');
});

test('an event that a client names by a number does not end it', async () => {
  const service = await start();
  const aarav = await signIn(service);
  const { socket } = await openSocket(service, aarav, '/mcq/new', { mcqId: 'any' });
  socket.emit(7 as unknown as string);
  // An answer on the same socket shows that both the process and the connection outlived the
  // event.
  expect(await socket.emitWithAck('mcq_info_updated', {})).toMatchObject({ status: 'success' });
});
