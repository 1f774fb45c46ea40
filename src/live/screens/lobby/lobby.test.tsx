/*
 * Runs the lobby against a fake service, a fake socket and fake timers, and checks where
 * navigation stands and what is drawn. A test enters the lobby, moves time on with pass, changes
 * the module's variables such as quiz or isOnline to alter what the service answers, and sends
 * socket news with hear. Those variables are shared by the tests, so beforeEach resets the
 * switches and startService builds a fresh quiz.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { normalizeArrayData } from '@/core/kit/lists';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { useStack } from '@/core/navigation/useStack';
import { appState } from '@/core/services/appState';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import type { LiveQuiz } from '../../rules/quizRecord';
import type { McqEvent } from '../../services/mcqEvents';
import { changeLobby, enterLobby } from './changeLobby';
import { LobbyController } from './LobbyController';

jest.mock('@/assets/lottie', () => ({ animations: {} }));
jest.mock('@/platform/LottieView', () => ({
  LottieView: () => null,
  prepareAnimation: async () => undefined,
  fetchAnimation: async () => undefined,
}));

/**
 * Jest moves the mock factories above the imports and lets them refer to outer variables whose
 * names start with "mock". The factory below touches these two inside functions, because it may
 * run before they have their values.
 */
const mockListeners = new Set<(event: McqEvent) => void>();
const mockSent = jest.fn();
jest.mock('../../services/mcqConnection', () => ({
  mcqConnection: {
    open: () => undefined,
    close: () => mockSent('closed'),
    // Stays true even after a test sends 'disconnect': that event reaches the listeners but
    // changes nothing here.
    isConnected: () => true,
    send: (...sent: unknown[]) => mockSent(...sent),
    onEvent(_seat: object, listener: (event: McqEvent) => void) {
      mockListeners.add(listener);
      return () => mockListeners.delete(listener);
    },
  },
}));
/**
 * Within act, so what the listeners change is drawn before the next line of the test.
 */
const hear = (event: McqEvent) => act(() => mockListeners.forEach((listener) => listener(event)));

/**
 * The same userId as createdBy in startService, which makes the signed-in player the host of the
 * arenas below.
 */
const host = { userId: 'u1', token: 't1', name: 'Asha' };
const rival = { id: 'u2', name: 'Ravi' };
/** How far the phone's clock is ahead of the service's. */
let ahead = 120_000;
/**
 * A moment on the service's clock, counted from now. With the phone at 10:00:00 and 120 s ahead,
 * at(60) is 10:00:00 - 120 s + 60 s = 09:59:00, which the phone takes for a minute ago.
 */
const at = (seconds: number) => new Date(Date.now() - ahead + seconds * 1000).toISOString();

/**
 * Runs on the fake setTimeout, so an answer that waits arrives only while pass moves the time.
 */
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
/**
 * The async variant lets promises settle between timers. Drawing is held back until act ends,
 * which is why some tests split one stretch into two calls.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

let quiz: LiveQuiz;
let isOnline = true;
let isTimeKnown = true;
/** Answers from this address take ten seconds. */
let slowPath: string | undefined;
/** Every answer takes so many milliseconds. */
let delay = 0;
const calls: string[] = [];

/** The first question about the time takes two seconds, all of them on the way back. */
async function answerTime(isFirst: boolean) {
  // The time is read 20 ms after the question. For the first answer, halving the round trip of
  // 2020 ms would place that reading at 1010 ms, 990 ms off; for later ones, with 20 ms each way,
  // halving is exact.
  await wait(20);
  if (!isTimeKnown) return { code: 500, status: 'failure' };
  const data = { currentDate: at(0) };
  await wait(isFirst ? 2000 : 20);
  return { data };
}

function startService(wanted: Partial<LiveQuiz>) {
  quiz = {
    _id: 'q1',
    title: 'Monsoon Trivia',
    mcqType: 'general',
    status: 'active',
    createdBy: { userId: 'u1', userName: 'Asha' },
    startDate: at(60),
    endDate: at(150),
    allowedPaymentPlatforms: [],
    registrationCount: 1,
    ...wanted,
  } as LiveQuiz;
  // Emptied in place, since the array is a constant that the fetch below keeps filling.
  calls.length = 0;
  let isFirst = true;
  const answers: [path: string, answer: () => Promise<object>][] = [
    ['currentdate', () => answerTime(isFirst).finally(() => (isFirst = false))],
    ['minimal/detail', async () => (quiz ? { data: quiz } : { status: 'not_found' })],
    ['registered/users', async () => ({ data: { registrations: [{ userInfo: rival }] } })],
  ];
  global.fetch = jest.fn(async (url: string) => {
    // Checked when a request begins: one that is already on its way is still answered after the
    // line is lost. A refused request is not recorded in calls.
    if (!isOnline) throw new TypeError('Failed to fetch');
    calls.push(url);
    const isSlow = slowPath && url.includes(slowPath);
    const answer = answers.find(([path]) => url.includes(path))?.[1];
    // The answer is spread last, so its own code and status win over the success. Paths without an
    // entry, such as the one that starts an arena, get the bare success.
    const reply = { code: 200, status: 'success', ...(await answer?.()) };
    // The reply is already built here. A slow answer therefore carries the quiz as it was when
    // asked, which lets tests deliver outdated news.
    if (isSlow || delay) await wait(isSlow ? 10_000 : delay);
    return new Response(JSON.stringify(reply));
  }) as typeof fetch;
}

/**
 * Draws lobby routes and nothing for the others, so tests read from the navigation state whether
 * play has begun.
 */
const Screens = () =>
  useStack(navigation.getRoutes).map((route) =>
    route.name === routes.prizedQuizLobby ? (
      <RouteContext key={route.key} value={route}>
        <LobbyController />
      </RouteContext>
    ) : null,
  );

/** The player comes from a list that holds the quiz. */
function enter(wanted: Partial<LiveQuiz> = {}) {
  startService(wanted);
  quizzesSlice.clearAllQuizzesData();
  quizzesSlice.setHomePrized(normalizeArrayData([quiz]));
  openLobby();
}

function enterByLink(wanted: Partial<LiveQuiz>) {
  // The store stays empty here, so the lobby knows nothing but the id until the service has
  // answered.
  startService(wanted);
  quizzesSlice.clearAllQuizzesData();
  openLobby();
}

function openLobby() {
  const lobby = { name: routes.prizedQuizLobby, params: { data: { mcqId: quiz._id } } };
  // Home lies beneath the lobby, so leaving it ends there.
  navigation.reset([{ name: routes.home }, lobby]);
  render(
    <>
      <Screens />
      <BottomSheetHost />
    </>,
  );
}

const place = () => navigation.getCurrentRoute().name;
/**
 * getByTestId throws when the element is missing, so a press also proves that it is on the screen.
 * The async act lets promises started by the press settle.
 */
const press = (testID: string) => act(async () => void fireEvent.press(screen.getByTestId(testID)));
const contested: McqEvent = {
  event: 'vornelle_another_session_active',
  data: { activeSocketId: 's2' },
};

beforeEach(() => {
  // The fake clock has to run before a test calls at, which reads Date.now().
  jest.useFakeTimers({ now: Date.parse('2026-03-01T10:00:00Z') });
  appState.set({ userInfo: host });
  mockSent.mockClear();
  isOnline = true;
  isTimeKnown = true;
  ahead = 120_000;
  slowPath = undefined;
  delay = 0;
});
afterEach(async () => {
  // The clock is everybody's: nobody may leave it while it is being set.
  await pass(5);
  jest.useRealTimers();
});

test("play begins at the service's second, whatever the phone's clock says", async () => {
  enter();
  // By the phone's clock the start passed a minute before entering, so a lobby that trusted it
  // would begin at once.
  await pass(59.9);
  expect(place()).toBe(routes.prizedQuizLobby);
  await pass(0.2);
  expect(place()).toBe(routes.prizedQuizParticipation);
  expect(navigation.getCurrentRoute().params.data).toMatchObject({ mcqId: 'q1' });
  // The play takes the open connection over.
  expect(mockSent).not.toHaveBeenCalledWith('closed');
});

test.each(['registered/users', 'currentdate', 'minimal/detail'])(
  'play begins on time although %s is slow',
  async (path) => {
    slowPath = path;
    // The start is 5 s off and the slow answer takes 10 s, so play has to begin without it. The
    // last pass lets that answer arrive before the test ends.
    enter({ startDate: at(5) });
    await pass(4.9);
    expect(place()).toBe(routes.prizedQuizLobby);
    await pass(0.2);
    expect(place()).toBe(routes.prizedQuizParticipation);
    await pass(10);
  },
);

test('the play that is built ahead follows the terms of the quiz, and goes with the lobby', async () => {
  // Hides the clock offset of the same name: here it lists the params of the screens that
  // navigation has preloaded.
  const ahead = () => navigation.getState().preloadedRoutes.map(({ params }) => params);
  enter({ mcqType: 'arena', questionCount: 5 });
  await pass(5);
  await pass(2);
  expect(ahead()).toMatchObject([{ data: { quiz: { registrationCount: 1, questionCount: 5 } } }]);
  quiz = { ...quiz, questionCount: 7 };
  // A line that drops and comes back has the lobby catch up with the changed quiz.
  hear({ event: 'disconnect' });
  hear({ event: 'connect' });
  await pass(5);
  await pass(2);
  expect(ahead()).toMatchObject([{ data: { quiz: { questionCount: 7 } } }]);
  // More registrants must not leave a second preloaded play beside the first.
  hear({ event: 'arena_mcq_registrants_updated', data: { registrantCount: 3, profiles: [] } });
  expect(ahead()).toHaveLength(1);
  await press('lobby.close');
  expect(ahead()).toEqual([]);
});

test.each([
  ['brought forward', 35, 'moved to an earlier time'],
  ['postponed', 300, 'was postponed'],
])(
  'a quiz that was %s is begun at its new time, and the player reads why',
  async (_, seconds, why) => {
    enter();
    await pass(2);
    // Two seconds have passed, so the new start lies the given number of seconds after entering.
    // No socket event tells of it; the lobby has to find out by reading again.
    quiz = { ...quiz, startDate: at(seconds - 2) };
    await pass(31);
    expect(snackbarMessage.get()?.message).toMatch(why);
    // 33 s are over, so this stops 0.2 s before the start: for 35 it waits 1.8 s and reaches 34.8
    // s. The 0.4 s further down cross the start.
    await pass(seconds - 33.2);
    expect(place()).toBe(routes.prizedQuizLobby);
    await pass(0.4);
    expect(place()).toBe(routes.prizedQuizParticipation);
  },
);

test.each(['before', 'after'])(
  'a short answer takes the old questions of a quiz that was listed %s its lobby opened, not the prize',
  async (listed) => {
    // The prize is put into the list alone and is missing from the service's answers, so it
    // survives only if a reading is merged into the stored quiz.
    const prize = { overallPrizePoolInInr: 500, prizePoolDistributionInfo: { '1': 100 } };
    startService({ questions: 'old' });
    quizzesSlice.clearAllQuizzesData();
    const list = () =>
      quizzesSlice.setHomePrized(normalizeArrayData([{ ...quiz, ...prize } as LiveQuiz]));
    if (listed === 'before') list();
    openLobby();
    await pass(2);
    if (listed === 'after') list();
    // JSON.stringify drops undefined values, so the answer has no questions key at all. The start
    // moves to 47 s after entering, still ahead when the store is checked at 33 s.
    quiz = { ...quiz, questions: undefined, startDate: at(45) };
    await pass(31);
    const known = quizOf<LiveQuiz>('q1')(quizzesSlice.get());
    expect(known).toMatchObject({ ...prize, startDate: quiz.startDate });
    expect(known?.questions).toBeUndefined();
  },
);

test('a quiz that is called off while players wait is not begun', async () => {
  enter();
  await pass(2);
  quiz = { ...quiz, status: 'cancelled' };
  await pass(31);
  // Now 63 s have passed, beyond the original start at 60 s.
  await pass(30);
  screen.getByText('Monsoon Trivia: Cancelled');
  expect(place()).toBe(routes.prizedQuizLobby);
});

test('whoever opens a running quiz again is led back to the play that runs', async () => {
  // Began 20 s ago and ends in 150 s, so it is running.
  enter({ startDate: at(-20) });
  const data = { mcqId: 'q1' };
  act(() =>
    navigation.reset([
      { name: routes.home },
      { name: routes.prizedQuizParticipation, params: { data } },
      { name: routes.prizedQuizDetail, params: { data } },
    ]),
  );
  // The key identifies this very entry; comparing names alone would also accept a freshly opened
  // play.
  const { key } = navigation.getRoutes()[1];
  // From here on, a 'closed' can only come from what happens after the reset.
  mockSent.mockClear();
  await act(async () => navigation.push(routes.prizedQuizLobby, { data }));
  await pass(5);
  expect(navigation.getRoutes().map(({ name }) => name)).toEqual([
    routes.home,
    routes.prizedQuizParticipation,
  ]);
  expect(navigation.getCurrentRoute().key).toBe(key);
  expect(mockSent).not.toHaveBeenCalledWith('closed');
});

test('a quiz that begins takes nobody out of another one', async () => {
  enter();
  await pass(30);
  const data = { mcqId: 'q2' };
  await act(async () => navigation.push(routes.prizedQuizParticipation, { data }));
  // Reaches 70 s, past the start of q1, while the play of q2 lies on top. Once that is popped, the
  // lobby beneath begins its own play late.
  await pass(40);
  expect(navigation.getCurrentRoute().params.data).toEqual(data);
  await act(async () => navigation.pop());
  await pass(1.1);
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: routes.prizedQuizParticipation,
    params: { data: { mcqId: 'q1' } },
  });
});

test('nothing starts after the lobby was left', async () => {
  enter();
  await pass(30);
  await press('lobby.close');
  expect(mockSent).toHaveBeenCalledWith('closed');
  await pass(60);
  expect(place()).toBe(routes.home);
});

test('the second of the start finds nobody who is just leaving', async () => {
  enter();
  await pass(59);
  // Nothing is drawn in between.
  act(() => {
    // Both steps share one act, so the start at 60 s falls due after the pop but before React has
    // drawn the lobby away.
    navigation.pop();
    jest.advanceTimersByTime(2000);
  });
  expect(navigation.getRoutes().map(({ name }) => name)).toEqual([routes.home]);
});

test('of a flood of stickers only a few fly at once', () => {
  const sticker: McqEvent = { event: 'new_sticker_received', data: { stickerUrl: 's.png' } };
  const flood = Array.from({ length: 100 }, () => sticker);
  // Needs no screen, as changeLobby is a pure reducer. The first 8 stickers are added; the other
  // 92 return the lobby unchanged and are dropped, not queued.
  expect(flood.reduce(changeLobby, enterLobby()).animatedStickers).toHaveLength(8);
});

describe('with another device in the quiz', () => {
  test('play waits for the choice, and goes on here after it', async () => {
    enter();
    await pass(30);
    hear(contested);
    // 75 s after entering the quiz is running, and the open question alone holds play back.
    await pass(45);
    expect(place()).toBe(routes.prizedQuizLobby);
    await press('anotherSession.proceed');
    await pass(0);
    expect(place()).toBe(routes.prizedQuizParticipation);
    // The id comes from activeSocketId in the contested event.
    expect(mockSent).toHaveBeenCalledWith('vornelle_end_active_session', { socketId: 's2' });
  });

  test('play on the other one ends the wait here', async () => {
    enter();
    await pass(30);
    hear({ event: 'vornelle_end_active_session', data: { reason: 'another_device' } });
    expect(mockSent).toHaveBeenCalledWith('closed');
    await pass(60);
    expect(place()).toBe(routes.prizedQuizLobby);
    await press('anotherSession.close');
    expect(place()).toBe(routes.home);
  });
});

describe('without the service', () => {
  test('the known start still counts, and the news of before is caught up with', async () => {
    isOnline = false;
    // The list has given the lobby its start date, though no request gets through.
    enter();
    await pass(10);
    screen.getByTestId('lobby.cutOff');
    isOnline = true;
    quiz = { ...quiz, title: 'Renamed' };
    hear({ event: 'connect' });
    await pass(3);
    expect(screen.queryByTestId('lobby.cutOff')).toBeNull();
    screen.getByText('Renamed');
    hear({ event: 'disconnect' });
    isOnline = false;
    // 10 + 3 + 47.2 s make 60.2 s: play begins offline, by the start and the time learned earlier.
    await pass(47.2);
    expect(place()).toBe(routes.prizedQuizParticipation);
  });

  test('it is there for all that only the call for the time fails', async () => {
    isTimeKnown = false;
    enter();
    // Looks after every second, so that a notice that came and went in between would be caught as
    // well.
    for (let second = 0; second < 10; second += 1) {
      await pass(1);
      expect(screen.queryByTestId('lobby.cutOff')).toBeNull();
    }
  });

  test('a line that is lost right after the quiz has come is noticed soon', async () => {
    slowPath = 'currentdate';
    enter();
    await pass(1);
    isOnline = false;
    await pass(9);
    screen.getByTestId('lobby.cutOff');
  });

  test('a line that is lost while the clock has its first answer is noticed at once', async () => {
    enter();
    // The first answer about the time needs 2.02 s, so it is still under way here.
    await pass(1);
    isOnline = false;
    hear({ event: 'disconnect' });
    await pass(0.1);
    screen.getByTestId('lobby.cutOff');
  });

  test('nothing starts because the phone is set ahead', async () => {
    enter();
    await pass(5);
    isOnline = false;
    hear({ event: 'disconnect' });
    // Offset and phone clock jump by the same 100 s, so the service's time runs on evenly. The
    // start is still due 60 s after entering: 55 s are over at the second check, 61 s at the last.
    ahead += 100_000;
    jest.setSystemTime(Date.now() + 100_000);
    await pass(40);
    expect(place()).toBe(routes.prizedQuizLobby);
    isOnline = true;
    await pass(10);
    expect(place()).toBe(routes.prizedQuizLobby);
    await pass(6);
    expect(place()).toBe(routes.prizedQuizParticipation);
  });

  test('for a while, the lobby opens all the same, also when each answer takes longer than its patience', async () => {
    isOnline = false;
    enterByLink({ mcqType: 'arena', startDate: at(300) });
    await pass(1);
    isOnline = true;
    // Counts for requests sent from now on, each of which takes 3.5 s.
    delay = 3_500;
    // The screen is drawn only between these.
    for (let second = 0; second < 7; second += 1) await pass(1);
    await press('lobby.tab.participants');
    screen.getByText('Ravi');
    expect(screen.queryByTestId('lobby.cutOff')).toBeNull();
  });

  test('an arena does not count as cancelled', async () => {
    isOnline = false;
    enter({ mcqType: 'arena' });
    await pass(10);
    // An unreachable service is not one that answers not_found, so the host keeps the start
    // button.
    screen.getByTestId('lobby.startArena');
  });
});

describe('an arena', () => {
  const arena = { mcqType: 'arena', hasArenaQuizStarted: false } as const;
  // The times are counted from the moment the event is made, not from entering.
  const starts = (seconds: number): McqEvent => ({
    event: 'arena_mcq_about_to_start',
    data: { startDate: at(seconds), endDate: at(100) },
  });

  test('is started by its host once somebody else has registered', async () => {
    enter(arena);
    await pass(5);
    await press('lobby.startArena');
    // With one registrant, initiateArena reads the quiz again before it asks; this lets the
    // reading finish.
    await pass(0);
    screen.getByText('The arena can only start if there are more than one registered user.');
    await press('confirmationDialog.confirm');
    // The service alone knows of the second player. The lobby still holds 1, so the next press
    // reads again, finds 2 > 1 and asks 'startArena'.
    quiz = { ...quiz, registrationCount: 2 };
    await press('lobby.startArena');
    await pass(0);
    await press('confirmationDialog.confirm');
    // One call shows that confirming 'startNotAllowed' sent nothing.
    expect(calls.filter((url) => url.includes('starttime/update'))).toHaveLength(1);
    hear(starts(10));
    screen.getByTestId('lobby.preparing');
    await pass(10.1);
    expect(place()).toBe(routes.prizedQuizParticipation);
  });

  test.each([
    ['it was read before', enter, undefined],
    ['it is being read', enterByLink, 'minimal/detail'],
  ])('whose start comes before the connection is joined in time: %s', async (_, open, slow) => {
    slowPath = slow;
    open(arena);
    await pass(2);
    // In the case by link, the first reading was asked while slow. It comes 8 s from now with the
    // arena not yet started, and must not undo the start read after 'connect'.
    slowPath = undefined;
    quiz = { ...quiz, hasArenaQuizStarted: true, startDate: at(15) };
    hear({ event: 'connect' });
    await pass(9);
    screen.getByTestId('lobby.preparing');
    await pass(5.9);
    expect(place()).toBe(routes.prizedQuizLobby);
    await pass(0.2);
    expect(place()).toBe(routes.prizedQuizParticipation);
  });

  test('that is about to start asks about another device, too', async () => {
    enter(arena);
    await pass(5);
    hear(starts(10));
    hear(contested);
    // Passes the start by 5 s; the choice of the device still comes first.
    await pass(15);
    expect(place()).toBe(routes.prizedQuizLobby);
    await press('anotherSession.proceed');
    await pass(0);
    expect(place()).toBe(routes.prizedQuizParticipation);
  });

  test('that was not started in time is over', async () => {
    enter(arena);
    // The start at 60 s goes by without a start by the host. The short second pass gives the
    // dialog a chance to be drawn.
    await pass(60.1);
    await pass(0.1);
    await press('confirmationDialog.confirm');
    // Confirming 'autoCanceller' calls onCancelled in useArenaHost, which here ends at home.
    expect(place()).toBe(routes.home);
    expect(quizOf('q1')(quizzesSlice.get())).toMatchObject({ status: 'cancelled' });
  });

  test('whose start got lost with the network is not taken for cancelled, and joined late', async () => {
    enter(arena);
    await pass(50);
    // The connection does not know yet that it is dead.
    isOnline = false;
    // 65 s after entering the deadline is over, but without the service the lobby cannot know
    // whether the arena was started, so no dialog may claim that it was cancelled.
    await pass(15);
    await pass(5);
    expect(screen.queryByTestId('confirmationDialog.confirm')).toBeNull();
    // The start was 5 s ago, so joining has to happen at once.
    quiz = { ...quiz, hasArenaQuizStarted: true, startDate: at(-5) };
    isOnline = true;
    await pass(2);
    await pass(2);
    expect(place()).toBe(routes.prizedQuizParticipation);
  });

  test('starts although an answer of the moment before comes late', async () => {
    enter(arena);
    await pass(5);
    slowPath = 'minimal/detail';
    hear({ event: 'disconnect' });
    hear({ event: 'connect' });
    // The reading asked on 'connect' takes 10 s and still says that the arena has not started. It
    // arrives within the next pass, and withKnownStart keeps the start told here.
    hear(starts(20));
    await pass(11);
    screen.getByTestId('lobby.preparing');
    await pass(9.1);
    expect(place()).toBe(routes.prizedQuizParticipation);
  });

  test('in which nobody has answered gives the fees back, and blames nobody', async () => {
    enter(arena);
    await pass(5);
    // Cancelled although it had started: this pair sets it apart from an arena that its host
    // called off or did not start in time.
    quiz = { ...quiz, status: 'cancelled', hasArenaQuizStarted: true };
    hear({ event: 'disconnect' });
    hear({ event: 'connect' });
    await pass(3);
    screen.getByText(/^Nobody answered a question in this arena/);
    expect(screen.queryByText(/host|cancel/i)).toBeNull();
  });

  test('tells a host who was away too long why it is gone', async () => {
    enter(arena);
    await pass(5);
    isOnline = false;
    // 75 s after entering, the start at 60 s went by while offline. The service then answers
    // not_found, which quizGone turns into a cancelled arena.
    await pass(70);
    quiz = undefined as unknown as LiveQuiz;
    isOnline = true;
    await pass(5);
    screen.getByText(/^You didn't start the arena on time/);
  });

  test('whose cancellation is answered late closes its lobby, not what lies over it by then', async () => {
    enter(arena);
    await pass(5);
    // Matches the address of the cancelling call, whose success then takes 10 s.
    slowPath = 'cancel';
    await press('lobby.cancelArena');
    await press('confirmationDialog.confirm');
    act(() => navigation.push(routes.lifelineDetail));
    // The answer is in by now, but the lobby lies under another screen and must leave that one
    // alone until it is popped.
    await pass(15);
    expect(place()).toBe(routes.lifelineDetail);
    act(() => navigation.pop());
    await pass(1);
    expect(place()).toBe(routes.home);
  });

  test('that its host has called off shows nothing to wait for', async () => {
    enter(arena);
    await pass(5);
    // Unlike the host who was away too long, this one is gone well before its start, after about 5
    // s of 60.
    quiz = undefined as unknown as LiveQuiz;
    hear({ event: 'disconnect' });
    hear({ event: 'connect' });
    await pass(3);
    await press('lobby.goBack');
    expect(place()).toBe(routes.home);
  });
});
