/** @jest-environment node */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Service } from '../../startService';
import { signIn, startTestService, type Client } from '../../testing/client';
import { quizPlayer, setClock } from '../../testing/quizPlayer';

let folder: string;
let file: string;
let service: Service;
let aarav: Client;
// Each test starts from an empty folder of its own. The path is kept in file, because a restart
// has to open the same world again.
beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'vornelle-quiz-'));
  file = join(folder, 'world.json');
  service = await startTestService({ file });
  aarav = await signIn(service);
});
afterEach(async () => {
  await service.stop();
  rmSync(folder, { recursive: true });
});

test('a restart in the middle of a quiz goes on with the same rivals, answers and prizes', async () => {
  const players = [aarav.by.userId];
  const { mcqId } = service.makeQuiz({ questionCount: 2, bots: 20, players });
  const { startsAt = 0 } = service.world.quizzes.byId.get(mcqId) ?? {};
  // Asks for the question that runs at the current clock and answers it correctly with the full
  // 1000 marks, so the player can finish first among the rivals.
  const answerNow = async () => {
    const player = quizPlayer(service, aarav, mcqId);
    const { ongoingQuestion } = (await player.ask()).data;
    return player.answer(ongoingQuestion, { pick: 'right', marks: 1000 });
  };
  const board = async () => {
    const { data } = await aarav.get(`/v2/api/user/mcq/leaderboard/get?mcqid=${mcqId}&limit=30`);
    return data.leaderboard;
  };
  setClock(service, startsAt + 25_000);
  await answerNow();
  const before = await board();
  // Makes sure that the comparison after the restart covers a good number of rivals and not just
  // the player's own row.
  expect(before.length).toBeGreaterThan(10);
  await service.stop();

  // Nothing is handed over in memory: the new service has only the file to go on, and the client
  // signs in again.
  service = await startTestService({ file });
  aarav = await signIn(service);
  expect(await board()).toEqual(
    before.map((row: object) => expect.objectContaining({ ...row, userInfo: expect.anything() })),
  );
  // Five seconds into the second question, which is answered on the restarted service.
  setClock(service, startsAt + 35_000);
  await answerNow();
  await service.stop();

  // Away when the quiz ended.
  service = await startTestService({ file });
  // Moves on by an hour from the saved offset, so the quiz ends without the player there.
  service.shiftClock(service.world.schedule.clock.offset + 3600_000);
  aarav = await signIn(service);
  const { data } = await aarav.get('/v1/api/user/mcq/response/all/get?page=1&limit=1');
  // Only the rank before the underscore is fixed here.
  expect(data[0].userMcqResponse).toMatchObject({ position: /^1_/, prizeAmountInInr: 50 });
  const wallet = await aarav.get('/v1/api/wallet/transaction/amount/total');
  expect(wallet.data.walletAmount).toBe(550);
});
