import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { measureServerClock } from '@/core/services/measureServerClock';
import type { League } from '@/core/services/records/mcq';
import { startLeaguePlay } from './startLeaguePlay';

const MINUTE = 60_000;
const league = { _id: 'league', level: 'beginner', participationToken: 'token' } as League;

/** How far the phone's clock is behind the service's. */
let behind = 0;
let time: 'told' | 'fails' | 'silent' | 'late' = 'told';
const reply = (data: object) =>
  new Response(JSON.stringify({ code: 200, status: 'success', data }));
const serviceDate = (ahead = 0) => new Date(Date.now() + behind + ahead).toISOString();

global.fetch = jest.fn(async (url: string) => {
  if (!url.includes('currentdate'))
    return reply({
      dailySeriesMcq: { _id: 'play', mcqId: 'league', startDate: serviceDate(3_000) },
    });
  if (time === 'silent') return new Promise(() => undefined);
  if (time === 'fails') return new Response('{"status":"failure"}', { status: 503 });
  const told = reply({ currentDate: serviceDate(time === 'late' ? 2_000 : 0) });
  if (time === 'late') await new Promise((resolve) => setTimeout(resolve, 4_000));
  return told;
}) as never;

beforeEach(() => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } });
  navigation.reset([{ name: routes.leagueDetail }, { name: routes.leaguesCategorySelection }]);
});
afterEach(() => jest.useRealTimers());

async function findWait() {
  void startLeaguePlay(league, 'sports', navigation.getCurrentRoute().key);
  let seconds = 0;
  while (navigation.getCurrentRoute().name !== routes.prizedQuizParticipation && seconds < 1_200) {
    await jest.advanceTimersByTimeAsync(1_000);
    seconds += 1;
  }
  return seconds;
}

test('a league begins soon though nobody tells the time, and the clock of the phone is 10 minutes slow', async () => {
  [time, behind] = ['fails', 10 * MINUTE];
  expect(await findWait()).toBeLessThan(30);
});

test.each(['silent', 'late'] as const)(
  'a league begins soon for whoever has just woken the phone, though the time is %s',
  async (how) => {
    [time, behind] = ['told', 0];
    await measureServerClock();
    time = how;
    jest.setSystemTime(Date.now() + 15 * MINUTE);
    void measureServerClock();
    expect(await findWait()).toBeLessThan(30);
  },
);
