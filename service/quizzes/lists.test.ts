/** @jest-environment node */
import { clientOf, type Client } from '../testing/client';
import { aarav, diya, service } from '../testing/twoPlayers';

type Row = { _id: string; title: string; mcqType: string; startDate: string };

const list = async (client: Client, path: string, query: string): Promise<Row[]> =>
  (await client.get(`/v1/api/${path}?page=1&limit=100&${query}`)).data;
const prized = (client: Client, query: string) => list(client, 'user/mcq/prized/all/get', query);
const kindsOf = (rows: Row[]) => new Set(rows.map(({ mcqType }) => mcqType));

test('the forms of the list differ in kinds, state and order', async () => {
  const general = await prized(aarav, 'st=active&sort=startDate&mtyp=general');
  // In this query "general" means the whole prized list except knockouts, so the rows still bear
  // three kinds.
  expect(kindsOf(general)).toEqual(new Set(['general', 'closed', 'pass_exclusive']));
  expect(kindsOf(await prized(aarav, 'sort=-startDate&mtyp=knockout'))).toEqual(
    new Set(['knockout']),
  );
  const dates = general.map(({ startDate }) => Date.parse(startDate));
  // `sort` works in place, hence the copy; otherwise the list would be compared with itself.
  expect(dates).toEqual([...dates].sort((one, other) => one - other));
  // The dates rise, so the first one being ahead proves that none has begun.
  expect(dates[0]).toBeGreaterThan(service.clock.now());
  const over = await prized(aarav, 'st=completed&sort=-startDate');
  expect(over.every(({ startDate }) => Date.parse(startDate) < service.clock.now())).toBe(true);
  const arenas = await prized(aarav, 'mtyp=arena&sort=-createdAt&pps=zelk');
  expect(kindsOf(arenas)).toEqual(new Set(['arena']));
});

test('pages follow each other, with the total beside them', async () => {
  const path = '/v1/api/home/mcq/prized/all/get?st=completed&sort=-startDate&limit=7';
  const visitor = clientOf(service);
  const pages = await Promise.all([1, 2].map((page) => visitor.get(`${path}&page=${page}`)));
  const ids = pages.flatMap(({ data }) => data.map(({ _id }: Row) => _id));
  // Two pages of seven with 14 different ids: no quiz is on both.
  expect(new Set(ids).size).toBe(14);
  expect(pages[1].total).toBeGreaterThan(14);
  // For a visitor the field is missing altogether, not false.
  expect(pages[0].data[0]).not.toHaveProperty('hasUserRegistered');
});

test('a running quiz stays among the active ones for its players alone', async () => {
  const players = [aarav.by.userId];
  const { mcqId } = service.makeQuiz({ startsInSeconds: -5, players });
  const isListed = async (client: Client) =>
    (await prized(client, 'st=active&sort=startDate')).some(({ _id }) => _id === mcqId);
  // Both ask for the same list; only the entry in the quiz, begun five seconds ago, makes the
  // difference.
  expect([await isListed(aarav), await isListed(diya)]).toEqual([true, false]);
  const agenda = await list(aarav, 'user/mcq/registered/all/get', 'filter=all&mtyp=general');
  // Without a `sort` the latest start comes first, so this holds while the player has registered
  // for nothing that starts later.
  expect(agenda[0]._id).toBe(mcqId);
});

test('a quiz that a test or a developer has made has its place on Home at any time', async () => {
  const { mcqId } = service.makeQuiz({ startsInSeconds: 3600 });
  // Only six rows in order of start, where earlier quizzes could crowd out one an hour away;
  // `select` moves pinned ones ahead of them.
  const path = '/v1/api/user/mcq/prized/all/get?page=1&limit=6&st=active&sort=startDate';
  const { data } = await diya.get(path);
  expect(data.map(({ _id }: Row) => _id)).toContain(mcqId);
});

test('suggestions can be joined by the player who gets them', async () => {
  const { data } = await diya.get('/v2/api/user/mcq/suggested/all/get?page=1&limit=50');
  expect(data.mcqs.length).toBeGreaterThan(6);
  // Closed quizzes are never suggested, and those that need a pass only to players whose pass is
  // valid at the start.
  expect(kindsOf(data.mcqs)).toEqual(new Set(['general', 'knockout']));
});

test('what Home shows first leads to the quiz that begins next', async () => {
  const visitor = clientOf(service);
  const { mcqId } = service.makeQuiz({ startsInSeconds: 20 });
  // An id that is not in the world gives Infinity and so fails the comparison below.
  const startOf = (id: string) => service.world.quizzes.byId.get(id)?.startsAt ?? Infinity;
  for (const [client, path] of [
    [diya, '/v2/api/user/feature/trait/all'],
    [visitor, '/v1/api/pl/feature/trait/all'],
  ] as const) {
    const [first] = (await client.get(path)).data.features;
    expect(first.flowType).toBe('mcq');
    // Another one may begin even sooner.
    expect(startOf(first.flowId)).toBeLessThanOrEqual(startOf(mcqId));
  }
});
