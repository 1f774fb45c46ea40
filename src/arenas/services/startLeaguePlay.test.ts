import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import type { League } from '@/core/services/records/mcq';
import { startLeaguePlay } from './startLeaguePlay';

const league = { _id: 'league', level: 'beginner', participationToken: 'token' } as League;
const keys: unknown[] = [];
const answers: (object | undefined)[] = [];

global.fetch = jest.fn(async (_, { headers }: { headers: Record<string, string> }) => {
  keys.push(headers['Idempotency-Key']);
  const answer = answers.shift();
  if (!answer) throw new Error('the line is dead');
  return new Response(JSON.stringify({ code: 200, status: 'success', ...answer }));
}) as never;

beforeEach(() => {
  jest.useFakeTimers();
  keys.length = 0;
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } });
  navigation.reset([{ name: routes.leagueDetail }, { name: routes.leaguesCategorySelection }]);
});
afterEach(() => jest.useRealTimers());

const playIn = (seconds: number) => {
  const startDate = new Date(Date.now() + seconds * 1000).toISOString();
  return { data: { dailySeriesMcq: { _id: 'play', mcqId: 'league', startDate } } };
};

test('an answer that gets lost costs no second category, and the play begins at its time', async () => {
  answers.push(undefined, playIn(4));
  const starting = startLeaguePlay(league, 'sports');
  await jest.advanceTimersByTimeAsync(1_000);
  expect(keys).toEqual([expect.any(String), keys[0]]);
  // It counts already: it begins wherever the player is.
  navigation.pop();
  await jest.advanceTimersByTimeAsync(2_900);
  expect(navigation.getCurrentRoute().name).toBe(routes.leagueDetail);
  await jest.advanceTimersByTimeAsync(200);
  expect(await starting).toBeUndefined();
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: routes.prizedQuizParticipation,
    params: { data: { dailySeriesMcqId: 'play', questionCategory: 'sports' } },
  });
});

test('a refusal opens nothing, and the next try is a new one', async () => {
  answers.push({ status: 'category_already_played', data: {} }, playIn(-1));
  expect(await startLeaguePlay(league, 'tech')).toMatchObject({
    status: 'category_already_played',
  });
  expect(navigation.getCurrentRoute().name).toBe(routes.leaguesCategorySelection);
  const second = startLeaguePlay(league, 'tech');
  await jest.advanceTimersByTimeAsync(10);
  await second;
  expect(keys[1]).not.toBe(keys[0]);
  expect(navigation.getCurrentRoute().name).toBe(routes.prizedQuizParticipation);
});
