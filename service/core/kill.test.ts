/** @jest-environment node */
import { spawn, type ChildProcess } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { clientOf, signIn } from '../testing/client';
import { openSocket } from '../testing/openSocket';
import { quizPlayer } from '../testing/quizPlayer';

let folder: string;
let running: ChildProcess;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'vornelle-killed-'));
});
afterEach(async () => {
  await kill();
  rmSync(folder, { recursive: true });
});

/** The service as a process of its own, which can be ended like one. */
const start = async () => {
  const env = { ...process.env, PORT: '0', CONTROLS: '1', WORLD_FILE: join(folder, 'world.json') };
  const child = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], { env });
  running = child;
  let output = '';
  child.stderr.on('data', (part) => (output += part));
  const url = await new Promise<string>((resolve, reject) => {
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
    if (running.exitCode !== null || running.signalCode) return resolve(undefined);
    running.on('exit', resolve);
    running.kill('SIGKILL');
  });

test('what was answered is there again after the process was killed in the same instant', async () => {
  const service = await start();
  const aarav = await signIn(service);
  const { userId } = aarav.by;
  const { mcqId } = (await aarav.post('/dev/quiz', { startsInSeconds: -3, players: [userId] }))
    .data;
  const player = quizPlayer(service, aarav, mcqId);
  await player.connect();
  const { ongoingQuestion } = (await player.ask()).data;
  const replies = await Promise.all([
    player.answer(ongoingQuestion, { pick: 'right' }),
    aarav.put('/v1/api/user/zelk/purchase/payment/wallet/init', { numberOfZelks: 3 }),
  ]);
  await kill();
  player.leave();
  expect(replies.map(({ status }) => status)).toEqual(['success', 'success']);

  const again = clientOf(await start(), { userId, token: aarav.token, name: 'Aarav' });
  expect((await again.get('/v1/api/user/zelk/balance/get')).data).toBe(123);
  const question = await again.put('/v2/api/user/mcq/ongoing/question/get', { mcqId });
  expect(question.data.hasUserAlreadyRespondedOnQuestion).toBe(true);
});

test('an event that a client names by a number does not end it', async () => {
  const service = await start();
  const aarav = await signIn(service);
  const { socket } = await openSocket(service, aarav, '/mcq/new', { mcqId: 'any' });
  socket.emit(7 as unknown as string);
  expect(await socket.emitWithAck('mcq_info_updated', {})).toMatchObject({ status: 'success' });
  socket.close();
});
