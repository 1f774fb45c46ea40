/** @jest-environment node */
import { isSealed } from '../../core/seal';
import type { Id } from '../../core/records';
import { day, minute } from '../../core/times';
import { setClock } from '../../testing/quizPlayer';
import { aarav, diya, service } from '../../testing/twoPlayers';
import { newQuiz } from '../newQuiz';

/** A quiz of some minutes ago in which one player took part. */
const addPast = (kind: string, userId: Id, index: number, minutesAgo: number) => {
  const { byId, entries } = service.world.quizzes;
  // The id starts with kind and player, which is what `held` searches for; the index keeps the
  // quizzes of one player apart.
  const _id = `${kind}${userId}${index}`;
  const startsAt = service.clock.now() - minutesAgo * minute;
  const sheet = { questionIds: [], flipIds: [] };
  const title = { en: kind, hi: kind };
  byId.set(_id, newQuiz({ _id, kind, title, picture: 'trivia_1', startsAt, ...sheet }));
  entries.set(_id, [{ userId, registeredAt: startsAt, paid: 0, answers: [], lifelines: [] }]);
};
const held = (kind: string, userId: Id) =>
  [...service.world.quizzes.byId.keys()].filter((id) => id.startsWith(kind + userId));
/** The timetable looks through the past whenever it has news. */
const waitForNews = () => {
  // Emptying the stretch makes the timetable due again, and the clock then moves on by a minute.
  // Quizzes have to be added before this, or the look through the past misses them.
  service.world.quizzes.timetable = { from: 0, till: 0 };
  setClock(service, service.clock.now() + minute);
};

test('what a player took part in stays, whatever others play and however many duels', () => {
  const [one, other] = [aarav.by.userId, diya.by.userId];
  // Index 0 is the newest and 103 the oldest, so four duels of each player are too many. The other
  // player's duels are ten minutes newer throughout: if the hundred were counted for both
  // together, fewer than a hundred of the first player's would stay.
  for (let index = 0; index < 104; index += 1) {
    addPast('duel', one, index, 100 + index);
    addPast('duel', other, index, 90 + index);
  }
  // About a month old, and so far older than any of the duels, yet they must survive: the limit
  // counts within a kind and not across all quizzes.
  addPast('general', one, 0, 30 * 24 * 60);
  addPast('general', other, 0, 31 * 24 * 60);
  waitForNews();
  expect([held('general', one), held('general', other)].map(({ length }) => length)).toEqual([
    1, 1,
  ]);
  // The world does not grow without end: of each list the newest hundred.
  expect(held('duel', one)).toHaveLength(100);
  expect(held('duel', one)).not.toContain(`duel${one}103`);
});

test('nobody keeps the past of somebody who has gone', async () => {
  addPast('general', diya.by.userId, 0, 300);
  // She is the only one who took part in this quiz, so once her account is gone nobody is left to
  // keep it for.
  await diya.put('/v2/api/parent/delete');
  waitForNews();
  expect(held('general', diya.by.userId)).toEqual([]);
});

test('an event of long ago can be opened by who took part, with all its quizzes and the certificate', async () => {
  const path = '/v1/api/user/mcq/quizathon';
  const list = async () =>
    (await diya.get(`${path}/all/get?page=1&limit=10`)).data.quizathonDetails;
  // The third event of the list is the one followed through the rest of the test.
  const [, , last] = await list();
  for (let days = 1; days <= 12; days += 1) {
    // Goes forward day by day and not in one leap, so that the world passes through the days
    // between.
    setClock(service, Date.now() + days * day);
  }
  expect((await list()).map(({ _id }: { _id: Id }) => _id)).toContain(last._id);
  const { data } = await diya.get(`${path}/detail/get?qtid=${last._id}`);
  expect(data.quizathonDetail).toMatchObject({ _id: last._id, title: last.title });
  const quizzes = await diya.get(
    `/v1/api/user/mcq/prized/all/get?qtid=${last._id}&page=1&limit=100`,
  );
  // The limit of 100 in the request leaves room for all twelve on one page.
  expect(quizzes.data).toHaveLength(12);
  const claim = { flowType: 'quizathon', flowId: last._id, userName: 'Diya' };
  const certificate = await diya.post('/v1/api/user/certificate/event/create', claim);
  expect(certificate.data.certificateId).toBeTruthy();

  // The past is sealed, and a late word on it still counts.
  const { _id: flowId } = quizzes.data.find(
    (quiz: { hasUserResponded: boolean }) => quiz.hasUserResponded,
  );
  // Checked before the feedback is sent, so that what follows really is a change to sealed
  // entries. Reading it back through the service shows that the change was kept and not merely
  // accepted.
  expect(isSealed(service.world.quizzes.entries.get(flowId))).toBe(true);
  const feedback = { flowId, overallRating: 4, categories: [] };
  expect((await diya.post('/v1/api/user/feedback/flow/add/new', feedback)).status).toBe('success');
  const given = await diya.get(`/v1/api/user/feedback/flow/edetails/get?fid=${flowId}`);
  expect(given.data.overallRating).toBe(4);
});
