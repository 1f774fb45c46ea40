/*
 * Checks when the participation screen gives way to the leaderboard, using the real controller and
 * the real navigation. Only the loading of the quiz, the sound and the network are replaced. Each
 * test opens a quiz whose end lies a few seconds or minutes ahead, moves the fake clock past it
 * and looks at which route is on top.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import type { PracticeQuestion, PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { loadPracticeQuiz } from '../../services/loadPracticeQuiz';
import { PracticeQuizParticipationController } from './PracticeQuizParticipationController';

jest.mock('../../services/loadPracticeQuiz', () => ({ loadPracticeQuiz: jest.fn() }));
// The promise stays pending, so music never begins to play in these tests.
jest.mock('@/platform/sound', () => ({ sound: { load: () => new Promise(() => undefined) } }));

global.fetch = jest.fn(async () => new Response('{"code":200,"status":"success"}')) as never;

/**
 * The only question of the quiz, so one press on an option answers everything there is.
 */
const question: PracticeQuestion = {
  questionId: 'q',
  questionString: 'Which is a fruit?',
  options: ['mango', 'chair'].map((optionId) => ({ optionId, optionString: optionId })),
  correctOptions: [{ optionId: 'mango' }],
  overallOptionTypes: ['text'],
  isAudioMediaOptions: false,
};

async function open(change: object) {
  const quiz = { _id: 'quiz', allottedTimeInSeconds: 300, ...change } as PracticeQuiz;
  const playable = { quiz, questions: [question] };
  jest.mocked(loadPracticeQuiz).mockResolvedValue({ code: 200, status: 'success', data: playable });
  // Home lies beneath the quiz, as the stack holds both routes before anything is rendered.
  navigation.reset([
    { name: routes.home },
    { name: routes.practiceQuizParticipation, params: { data: { mcqId: 'quiz' } } },
  ]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <PracticeQuizParticipationController />
    </RouteContext>,
  );
  await pass(0);
}

/**
 * The extra 50 ms carry the clock just past a timer that is due on the full second; pass(0) lets
 * the loaded quiz appear.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000 + 50));
const screenName = () => navigation.getCurrentRoute().name;
/**
 * Counts from the fake time at the moment of the call, so it has to be called within a test, after
 * beforeEach has set the fake timers.
 */
const closesIn = (seconds: number) => ({
  hasEndDate: true,
  endDate: new Date(Date.now() + seconds * 1000).toISOString(),
});

beforeEach(() => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: '0123456789abcdef01234567', token: 't', name: 'Asha' } });
});
afterEach(() => jest.useRealTimers());

test('whoever is through sees the leaderboard as soon as the quiz has closed', async () => {
  // The answer is given at once, but after 50 seconds the quiz is still open for others and the
  // player stays. Another 13 seconds lead past the end at 60.5.
  await open(closesIn(60.5));
  fireEvent.press(screen.getByText('mango'));
  await pass(50);
  expect(screenName()).toBe(routes.practiceQuizParticipation);
  await pass(13);
  expect(screenName()).toBe(routes.practiceQuizLeaderboard);

  screen.unmount();
  // This time the player had finished on an earlier visit, which isEditable: false tells.
  await open({ ...closesIn(60), hasUserResponded: true, userMcqResponse: { isEditable: false } });
  expect(screenName()).toBe(routes.practiceQuizParticipation);
  await pass(60);
  expect(screenName()).toBe(routes.practiceQuizLeaderboard);
});

test('a live quiz that the player has gone to meanwhile stays as it is', async () => {
  await open(closesIn(300));
  act(() => navigation.navigate(routes.prizedQuizLobby));
  // The end at 300 seconds passes while the lobby is on top; the leaderboard may come only after
  // the pop.
  await pass(400);
  expect(screenName()).toBe(routes.prizedQuizLobby);
  act(() => navigation.pop());
  await pass(2);
  expect(screenName()).toBe(routes.practiceQuizLeaderboard);
});

test('a clock that the closing of the quiz cuts short leads there, too', async () => {
  // The quiz allows 300 seconds but closes after 5.8, and nothing has been answered.
  await open(closesIn(5.8));
  await pass(8);
  expect(screenName()).toBe(routes.practiceQuizLeaderboard);
});
