/*
 * Plays live quizzes against a mocked service on fake timers and checks what the player sees and
 * what the service receives. createService builds the source that the play gets from the mocked
 * createPlaySource, so it has to run before enter, which sets the clock, measures it and starts
 * the play; pass then moves time on. Replies follow serverClock, while mutable values such as
 * quizNow, trip and isTimeKnown let a test change the service under a running play. Of the 30
 * seconds of a question, answers are taken for 21, the result shows until 24 and the leaderboard
 * until 30.
 */
import { createLifetime } from '@/core/kit/createLifetime';
import { normalizeArrayData } from '@/core/kit/lists';
import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { appState, type UserInfo } from '@/core/services/appState';
import type { ApiResponse } from '@/core/services/http';
import { clearPlayerShelves } from '@/core/services/playerShelf';
import type { Board } from '@/core/services/records/board';
import type { Arena } from '@/core/services/records/mcq';
import type { Answer, Question, QuestionReply } from '@/core/services/records/question';
import { remoteConfig } from '@/core/services/remoteConfig';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { generalSlice } from '@/core/store/general';
import { passSlice } from '@/core/store/pass';
import { quizzesSlice } from '@/core/store/quizzes';
import { isCorrectResponse, type QuestionInPlay } from '../../rules/questionInPlay';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { lifelinePackService } from '@/wallet/services/lifelinePackService';
import { zelkService } from '@/wallet/services/zelkService';
import type { LiveQuiz } from '../../rules/quizRecord';
import type { McqEvent } from '../mcqEvents';
import type { FirstReply, McqReply } from '../mcqSocketService';
import { answersUnderWay } from './answers';
import { getLifelinesOf } from './lifelineUse';
import { createLivePlay } from './livePlay';
import { createPlaySource, type PlaySource } from './playSource';

jest.mock('./playSource', () => ({ createPlaySource: jest.fn() }));
// This promise never settles, so a play that waited for its sounds would hang in these tests.
jest.mock('@/platform/sound', () => ({ sound: { load: () => new Promise(() => {}) } }));
// Jest hoists this call above the constants, so mockMeasure is reached only inside a function that
// runs later. A name from outside the factory has to begin with mock.
jest.mock('@/core/services/measureServerClock', () => ({
  measureServerClock: () => mockMeasure(),
}));
/**
 * No test empties this list. One test compares it as a whole, which works because no other
 * question here carries a picture.
 */
const mockFetched: string[] = [];
jest.mock('@/platform/fetchPicture', () => ({
  fetchPicture: (address: string) => mockFetched.push(address),
}));
const mockNews = new Set<(news: McqEvent) => void>();
const mockOtherSession = jest.fn<McqEvent | undefined, []>();
jest.mock('../mcqConnection', () => ({
  mcqConnection: {
    close: () => undefined,
    send: () => undefined,
    isConnected: () => true,
    getOtherSession: () => mockOtherSession(),
    onEvent(_seat: object, listener: (news: McqEvent) => void) {
      mockNews.add(listener);
      return () => mockNews.delete(listener);
    },
  },
}));
const hear = (news: McqEvent) => mockNews.forEach((listener) => listener(news));
/**
 * News that the player is active on another socket: it turns the session of a play to 'contested'
 * until this phone is chosen.
 */
const contested: McqEvent = {
  event: 'vornelle_another_session_active',
  data: { activeSocketId: 's2' },
};

/** The service's clock and the phone's go alike, until a test sets the phone's. */
let phoneIsAhead = 0;
/**
 * False makes a measurement end without a time, as when the service cannot be reached.
 */
let isTimeKnown = true;
/** Until the service has told the time, in milliseconds. */
let trip = 0;
const mockMeasure = () =>
  serverClock.measure(async () => {
    // The service reads its clock half way through the trip: with a trip of 600 the reading lies
    // 300 ms after the request. Subtracting phoneIsAhead keeps the service's time unmoved when a
    // test sets the phone's clock ahead by the same amount.
    const time = Date.now() - phoneIsAhead + trip / 2;
    if (trip) await new Promise((resolve) => setTimeout(resolve, trip));
    return isTimeKnown ? time : undefined;
  });

const start = Date.parse('2026-03-01T10:00:00.000Z');
const at = (seconds: number) => new Date(start + seconds * 1000).toISOString();
/**
 * Fills a name up to the 24 characters of an id. Two names that repeat to the same text, such as
 * '1' and '11', would give the same id.
 */
const id = (name: string) => name.repeat(24).slice(0, 24);

const option = (name: string) => ({ optionId: id(name), optionString: name });
/**
 * Question 1 runs from 30 to 60 s, question 2 from 60 to 90 s. With one right option a single
 * press completes the answer; a test that needs an unfinished answer passes two.
 */
const questionAt = (index: number, change: Partial<Question> = {}): Question => ({
  questionId: id(String(index)),
  questionString: `Question ${index}`,
  questionTypes: [],
  overallOptionTypes: ['text'],
  options: ['a', 'b', 'c', 'd'].map(option),
  correctOptions: [option('a')],
  allottedTimeInSeconds: 30,
  questionStartTime: at(index * 30),
  questionEndTime: at(index * 30 + 30),
  ongoingQuestionIndex: index,
  ...change,
});

/**
 * Three questions of 30 s end exactly at endDate, 90 s after the start. A lifeline costs 10 Zelks
 * once the player's packs are used up.
 */
const quiz = {
  _id: id('f'),
  title: 'Test',
  mcqType: 'general',
  questionCount: 3,
  endDate: at(90),
  isLifeLineOptionsEnabled: true,
  isLifeLineOptionsPaid: true,
  lifeLineOptionsPaidAmountInZelks: 10,
  allowedLifelineCount: 3,
} as LiveQuiz;

const redeemed = { usedLifelineCount: 0, isFlipTheQuestionRedeemed: false };
const success = { code: 200, status: 'success' };

const notFound = { code: 200, status: 'not_found' };
const failure = { code: 500, status: 'failure' };
/** As the service has it by now. */
let quizNow: LiveQuiz | undefined;
/**
 * Called with a question's id for the board between two questions, and with undefined for the
 * final one.
 */
const board = jest.fn<ApiResponse<Board>, [string?]>();
const redeem = jest.fn<ApiResponse, [string, string]>();

/** The quiz, which names the questions that the player has answered. */
const withAnswersTo = (...indices: number[]): LiveQuiz => ({
  ...quiz,
  userMcqResponse: {
    isEditable: true,
    lifelineRedeemInfo: redeemed,
    questionIdToResponseInfoObject: Object.fromEntries(
      indices.map((index) => [
        id(String(index)),
        { userResponse: { userSelectedOptions: [{ optionId: id('a') }] } },
      ]),
    ),
  },
});

/** A service that answers by the same rules as the real one; a test can make it silent. */
function createService(replies: (index: number) => Partial<QuestionReply> = () => ({})) {
  // Holds what got through to the service, refused answers included; those sent during silence are
  // not in it.
  const answers: Answer[] = [];
  const service = { isSilent: false, answers, asked: 0, refusal: undefined as string | undefined };
  const ask = async (): Promise<McqReply<QuestionReply>> => {
    // Counted before replies is called, so a test that looks at service.asked there sees the
    // number of the current request, beginning with 1.
    service.asked += 1;
    if (service.isSilent) return { mode: 'api' };
    // A question is handed out up to 900 ms before it begins: at 29.2 s the sum is 30.1 s, which
    // gives index 1. The maximum turns the -1 of a player who enters early into question 0, and
    // from 89.1 s on index 3 has no question.
    const index = Math.max(0, Math.floor((serverClock.now() + 900 - start) / 30_000));
    const question = index < 3 ? questionAt(index) : undefined;
    const flipQuestion = questionAt(8, { ongoingQuestionIndex: undefined });
    // What the test replies is spread last, so it can replace a field or, with undefined, take the
    // question away.
    const data = {
      ongoingQuestion: question,
      flipQuestion,
      lifelineRedeemInfo: redeemed,
      ...replies(index),
    };
    return { mode: 'socket', reply: { ...success, data } };
  };
  const send = async (answer: Answer): Promise<McqReply> => {
    if (service.isSilent) return { mode: 'api' };
    answers.push(answer);
    const { refusal } = service;
    return { mode: 'socket', reply: refusal ? { code: 200, status: refusal } : success };
  };
  const source: PlaySource = {
    isOwnPace: false,
    ask,
    send,
    readBoard: async (qid) => board(qid),
    redeem: async (label, key) => redeem(label, key),
  };
  jest.mocked(createPlaySource).mockReturnValue(source);
  // The play and the test share one source object, so a method that a test replaces takes effect
  // for later requests, even while the play runs.
  return Object.assign(service, { source });
}

/**
 * The lifetime of the play entered last. Only this one is ended after a test, so a test that
 * enters twice ends the first itself where it must not go on.
 */
let lifetime: ReturnType<typeof createLifetime>;

/** Enters so many seconds after the start of the quiz. */
async function enter(seconds: number, change: Partial<LiveQuiz> = {}) {
  jest.setSystemTime(start + seconds * 1000);
  await mockMeasure();
  lifetime = createLifetime();
  const play = createLivePlay({ quiz: { ...quiz, ...change } }, lifetime);
  play.start();
  // Moves no time, but lets the replies that are already there reach the play before a test looks
  // at it.
  await pass(0);
  return play;
}
/**
 * The async variant also runs promise callbacks between timers; with the synchronous one a reply
 * would not be handled until the whole span had passed.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(async () => {
  answersUnderWay.set([]);
  // The tests share player, quiz and question ids, so a move left on the shelf by one test would
  // come back as an answer in the next.
  await clearPlayerShelves(id('e'));
  jest.useFakeTimers();
  // Forgets recorded calls but keeps return values, which is why board and redeem are set again
  // below.
  jest.clearAllMocks();
  board.mockReturnValue(notFound);
  quizNow = undefined;
  jest
    .spyOn(prizedQuizService, 'getQuizMinimalDetail')
    .mockImplementation(async () => ({ ...success, data: quizNow }) as never);
  redeem.mockReturnValue(success);
  appState.set({ userInfo: { userId: id('e'), name: 'Asha', token: 't' } as UserInfo });
  // Enough for one lifeline from the pack and one for 10 Zelks; the 5 Zelks left do not pay for a
  // third.
  passSlice.updateLifelineCountInfo({ availableLifelineCount: 1 });
  generalSlice.updateZelksAmount(15);
  snackbarMessage.set(null);
});
afterEach(() => {
  // Comes before the real timers return, so nothing of the play goes on outside the test's time.
  lifetime.end();
  [phoneIsAhead, isTimeKnown, trip] = [0, true, 0];
  jest.useRealTimers();
});

test('a whole quiz: each question runs its time, one answer each, then it has ended', async () => {
  const service = createService();
  const play = await enter(-1);
  expect(play.get()).toMatchObject({ stage: 'playing', phase: 'answering', questionIndex: 0 });
  await pass(6);
  play.selectOption(id('a'));
  play.selectOption(id('b'));
  // The press comes 5 s into the question: 1000 × (1 - 5/21) is 761.9, cut to 761. The second
  // press finds a complete answer and changes nothing.
  expect(play.get().question).toMatchObject({ isAnswered: true, answeredScore: 761 });
  // 21.1 s, just past the time for answers; the next steps lead to 24.1, 30.1, 60.1 and 90.1 s,
  // each shortly after a border.
  await pass(16.1);
  expect(play.get().phase).toBe('result');
  await pass(3);
  expect(play.get().phase).toBe('leaderboard');
  await pass(6);
  expect(play.get()).toMatchObject({ questionIndex: 1, phase: 'answering' });
  await pass(30);
  expect(play.get().questionIndex).toBe(2);
  await pass(30);
  expect(play.get().stage).toBe('ended');
  expect(service.answers.map((answer) => answer.selectedOptionIds)).toEqual([[id('a')], [], []]);
  expect(service.asked).toBe(3);
});

test('the question that is just ending is asked for again until the next one comes', async () => {
  // From 29.1 s on the service would give question 1, but up to the fourth request it still gives
  // question 0, so the fifth is the first to bring the next one.
  const service = createService((index) =>
    index === 1 && service.asked < 5 ? { ongoingQuestion: questionAt(0) } : {},
  );
  const play = await enter(28);
  await pass(2.1);
  expect(play.get().questionIndex).toBe(0);
  await pass(2);
  expect(play.get().questionIndex).toBe(1);
});

test.each(['fetched', 'not_found', 'question_not_ongoing'])(
  'that a question is not there yet (%s) throws nobody out, unless it never comes',
  async (status) => {
    const { source } = createService();
    const { ask } = source;
    const isThere = () => {
      const seconds = (serverClock.now() - start) / 1000;
      // The question is missing from 29 to 31 s, and for good from 59 s on.
      return (seconds >= 0 && seconds < 29) || (seconds >= 31 && seconds < 59);
    };
    source.ask = async (...wanted) =>
      isThere() ? ask(...wanted) : { mode: 'socket', reply: { code: 200, status } };
    const play = await enter(-1);
    expect(play.get().stage).toBe('loading');
    await pass(2);
    expect(play.get()).toMatchObject({ stage: 'playing', questionIndex: 0 });
    await pass(31);
    expect(play.get()).toMatchObject({ stage: 'playing', questionIndex: 1 });
    // 77 s: question 2 has been due since 60 s, and the play ends without it, although the quiz
    // itself would run until 90 s.
    await pass(45);
    expect(play.get()).toMatchObject({ stage: 'ended', questionIndex: 1 });
  },
);

test('a question that is over when it comes does not hold the player up', async () => {
  const service = createService(() =>
    service.asked < 3 ? { ongoingQuestion: questionAt(0) } : {},
  );
  // Question 0 ended at 30 s, so it is already 'over' on arrival; the third request brings
  // question 1.
  const play = await enter(30.2);
  expect(play.get()).toMatchObject({ questionIndex: 0, phase: 'over' });
  await pass(2);
  expect(play.get()).toMatchObject({ questionIndex: 1, phase: 'answering' });
});

test('whoever comes late sees the phase of the others; whoever comes too late is told', async () => {
  createService();
  const late = await enter(28);
  expect(late.get()).toMatchObject({ questionIndex: 0, phase: 'leaderboard' });
  // The play was not there when the result began, so its late arrival alone has to lead to reading
  // the board.
  expect(board).toHaveBeenCalledTimes(1);
  lifetime.end();
  const tooLate = await enter(91);
  expect(tooLate.get().stage).toBe('missed');
});

test('a duel that does not say when it ends is played to its last question', async () => {
  const endless = { mcqType: 'duel', startDate: at(0), endDate: undefined } as const;
  // Each next question comes a moment late.
  const service = createService((index) =>
    service.asked % 2 === 0 ? { ongoingQuestion: questionAt(index - 1) } : {},
  );
  const play = await enter(0, endless);
  await pass(62);
  expect(play.get()).toMatchObject({ stage: 'playing', questionIndex: 2 });
  // 91 s: with no endDate, the count of three questions tells that question 2, over at 90 s, was
  // the last.
  await pass(29);
  expect(play.get().stage).toBe('ended');
  lifetime.end();
  createService();
  const tooLate = await enter(100, endless);
  // Neither a question nor an end date tells this player that the duel is over, so the play spends
  // some seconds asking before it says so.
  await pass(17);
  expect(tooLate.get().stage).toBe('missed');
});

test('the end of an arena is the one that its host has brought about', async () => {
  createService(() => ({ ongoingQuestion: undefined }));
  const arena = { ...quiz, mcqType: 'arena' } as LiveQuiz;
  // The record that the play is given still ends at 90 s, while the list and the service already
  // have 200 s. By the old end the player would read 'missed' on entering at 100 s.
  quizNow = { ...arena, endDate: at(200) };
  quizzesSlice.setArenasList(normalizeArrayData([quizNow as Arena]));
  const play = await enter(100, arena);
  expect(play.get().stage).toBe('loading');
  await pass(101);
  expect(play.get().stage).toBe('missed');
  // The setup before each test leaves this list alone, so it is emptied here.
  quizzesSlice.clearAllQuizzesData();
});

test('a silent service loses neither question nor answer', async () => {
  const service = createService();
  const play = await enter(0);
  service.isSilent = true;
  await pass(10);
  play.selectOption(id('a'));
  await pass(8);
  expect(play.get()).toMatchObject({ isCutOff: true });
  service.isSilent = false;
  await pass(2);
  expect(service.answers.map((answer) => answer.selectedOptionIds)).toEqual([[id('a')]]);
  expect(play.get().isCutOff).toBe(false);
  service.isSilent = true;
  // 32 s: question 1 is due but nobody delivers it, so the old question stays.
  await pass(12);
  expect(play.get().questionIndex).toBe(0);
  service.isSilent = false;
  await pass(2);
  expect(play.get()).toMatchObject({ questionIndex: 1, phase: 'answering' });
});

test('what the service says to an answer comes back into the play', async () => {
  const service = createService();
  const play = await enter(0);
  service.isSilent = true;
  await pass(6);
  play.selectOption(id('a'));
  const answer = () => [play.get().question?.answerPhase, play.get().question?.answeredScore];
  await pass(3);
  expect(answer()).toEqual(['standing', 714]);
  service.isSilent = false;
  await pass(1.3);
  // The score is fixed by the press at 6 s, 1000 × (1 - 6/21) = 714, and not by the
  // acknowledgement some four seconds later.
  expect(answer()).toEqual(['counted', 714]);
});

test('what was picked and not submitted is taken back when the time is up', async () => {
  const service = createService(() => ({
    ongoingQuestion: questionAt(0, { correctOptions: [option('a'), option('b')] }),
  }));
  const play = await enter(0);
  play.selectOption(id('a'));
  expect(play.get().question?.selectedOptionIds).toEqual([id('a')]);
  // 22 s, a second after the end of the answer time: with two right options one pick is half an
  // answer, which counts as none and goes out empty.
  await pass(22);
  expect(play.get().question).toMatchObject({ selectedOptionIds: [], isAnswered: false });
  expect(service.answers.map((answer) => answer.selectedOptionIds)).toEqual([[]]);
});

test('a refused answer is told and wins nothing, and so one that never got through', async () => {
  const service = createService();
  service.refusal = 'question_not_ongoing';
  const play = await enter(0);
  // The quiz names no answered question, which confirms the refusal. In the next test it names
  // question 0, and the answer counts in spite of a refusal.
  quizNow = withAnswersTo();
  play.selectOption(id('a'));
  await pass(1);
  expect(play.get().question).toMatchObject({ answerPhase: 'refused', answeredScore: 0 });
  expect(snackbarMessage.get()?.message).toMatch('could not be counted');
  snackbarMessage.set(null);
  await pass(29);
  service.isSilent = true;
  play.selectOption(id('a'));
  await pass(25);
  // 55 s: question 1 runs until 60 s, so the answer may still get through and nothing is told yet.
  expect(snackbarMessage.get()).toBeNull();
  await pass(10);
  expect(snackbarMessage.get()?.message).toMatch('could not be counted');
});

test('an answer that counted, and was refused when it was sent again, keeps its points', async () => {
  const service = createService();
  const play = await enter(0);
  await pass(6);
  // Its acknowledgement got lost.
  service.refusal = 'already_answered';
  quizNow = withAnswersTo(0);
  play.selectOption(id('a'));
  await pass(1);
  expect(play.get().question).toMatchObject({ answerPhase: 'counted', answeredScore: 714 });
  expect(snackbarMessage.get()).toBeNull();
});

test('a lifeline costs a pack lifeline, then Zelks, and nothing when it can do nothing', async () => {
  createService();
  const play = await enter(0);
  await pass(0.1);
  play.selectLifeLine('fifty_fifty');
  // The question already has a lifeline, so this second one is ignored and costs nothing.
  play.selectLifeLine('bonus_shot');
  expect(play.get().question?.eliminatedOptionIds).toEqual([id('b'), id('c')]);
  const stock = () => [
    passSlice.get().lifelineCountInfo.availableLifelineCount,
    generalSlice.get().zelkAmount,
  ];
  expect(stock()).toEqual([0, 15]);
  play.selectOption(id('b'));
  expect(play.get().question?.isAnswered).toBe(false);
  await pass(30.2);
  // Twice, before the first press has had its effect.
  play.selectLifeLine('flip_the_question');
  // Both presses find the lifeline open, as the flipped question is still being read. The second
  // look after that wait lets just one of them pay, so 10 Zelks go once: 15 to 5.
  play.selectLifeLine('flip_the_question');
  await pass(0);
  expect(stock()).toEqual([0, 5]);
  expect(play.get().question).toMatchObject({
    flippedWithQuestionId: id('1'),
    question: { questionId: id('8') },
    // It ends with the one that it came for, and begins to appear now.
    times: { endsAt: start + 60_000, appearsAt: start + 30_300 },
  });
  await pass(30);
  // With no pack lifeline and 5 Zelks against a price of 10, this press neither pays nor reaches
  // the service.
  play.selectLifeLine('bonus_shot');
  expect(stock()).toEqual([0, 5]);
  expect(redeem).toHaveBeenCalledTimes(2);
});

test.each([
  ['50:50', 'fifty_fifty', [], { eliminatedOptionIds: [] }],
  ['flip', 'flip_the_question', [], { flippedWithQuestionId: undefined }],
  ['flip, answered', 'flip_the_question', ['a'], { answeredScore: 0 }],
  ['bonus, first pick', 'bonus_shot', ['b'], { selectedOptionIds: [], answerPhase: 'open' }],
  ['bonus, answered', 'bonus_shot', ['b', 'a'], { isAnswered: true }],
] as const)(
  'a lifeline that the service refuses has no effect: %s',
  async (_, label, picks, after) => {
    const { source } = createService();
    source.redeem = async () => {
      // The refusal comes a second after the lifeline, so that the picks fall in between, while
      // the lifeline still seems to hold.
      await new Promise((resolve) => setTimeout(resolve, 1000));
      return { code: 200, status: 'lifeline_not_allowed' };
    };
    const play = await enter(1);
    play.selectLifeLine(label);
    // Lets the flipped question arrive, so that the picks go to it and not to the original.
    await pass(0);
    picks.forEach((pick) => play.selectOption(id(pick)));
    expect(play.get().question?.selectedLifeline).toBe(label);
    await pass(1.1);
    const { question, lifelineRedeemInfo } = play.get();
    // toMatchObject tells a missing key from one that is undefined, so both keys are put in before
    // question can override them.
    const blank = { selectedLifeline: undefined, flippedWithQuestionId: undefined };
    expect({ ...blank, ...question }).toMatchObject({ selectedLifeline: undefined, ...after });
    // What was answered with the help of a refused lifeline earns no points: either the answer is
    // not a right one or its score is 0.
    expect(question && isCorrectResponse(question) && question.answeredScore).toBeFalsy();
    expect(lifelineRedeemInfo).toEqual(redeemed);
    expect(snackbarMessage.get()?.message).toMatch('has cost you nothing');
  },
);

test('lifelines that were bought on another phone can be used from the next question on', async () => {
  createService();
  passSlice.updateLifelineCountInfo({ availableLifelineCount: 0 });
  const lifelineCount = { availableLifelineCount: 12 };
  jest
    .spyOn(lifelinePackService, 'getLifelineCountInfo')
    .mockResolvedValue({ ...success, data: { lifelineCount } } as never);
  const readZelks = jest.spyOn(zelkService, 'getZelkBalance');
  await enter(0);
  // 22 s: the change from 'answering' to 'result' at 21 s is what sets off the reading of the
  // purchases.
  await pass(22);
  expect(passSlice.get().lifelineCountInfo).toEqual(lifelineCount);
  // With these, nobody needs to know the Zelks.
  expect(readZelks).not.toHaveBeenCalled();
  jest.restoreAllMocks();
});

test('lifelines stay used and points stay won when the questions lie on the device', async () => {
  const { source } = createService();
  const { ask } = source;
  source.ask = async (...wanted) => ({ ...(await ask(...wanted)), mode: 'device' });
  const play = await enter(1);
  await pass(1);
  play.selectLifeLine('flip_the_question');
  await pass(0);
  play.selectOption(id('a'));
  await pass(30);
  // The replies still say that no lifeline was used and name no score, so the play's own count has
  // to win. The answer came at 2 s: 1000 × (1 - 2/21) = 904; the flip gives no fresh time.
  expect(play.get()).toMatchObject({
    questionIndex: 1,
    userScore: 904,
    lifelineRedeemInfo: { usedLifelineCount: 1, isFlipTheQuestionRedeemed: true },
  });
});

test('a lifeline is open as soon as its question is there, and booked although the service fails', async () => {
  createService();
  redeem.mockReturnValueOnce(failure);
  const play = await enter(0);
  const [, flip] = getLifelinesOf(play.get(), quiz, { zelkAmount: 10 });
  expect(flip).toMatchObject({ label: 'flip_the_question', isLocked: false, isDisabled: false });
  play.selectLifeLine('fifty_fifty');
  await pass(2);
  // The same request twice: the service books it once.
  const [first, second] = redeem.mock.calls;
  // The key is made once per use and goes with each attempt; a new one per attempt would look like
  // a second lifeline to the service.
  expect(redeem).toHaveBeenCalledTimes(2);
  expect(second).toEqual(first);
});

test('the board waits for the own answer, is read again after a late one, and outlasts a failure', async () => {
  const service = createService();
  const play = await enter(0);
  service.isSilent = true;
  await pass(20);
  play.selectOption(id('a'));
  await pass(2);
  // 22 s: the result phase has begun, but the own answer is still on its way, and a board read now
  // would lack it.
  expect(board).not.toHaveBeenCalled();
  await pass(1);
  // The wait has an end: by 23 s the board is read without the answer.
  expect(board).toHaveBeenCalledTimes(1);
  board.mockReturnValueOnce(failure);
  service.isSilent = false;
  await pass(1.3);
  // Read once more because the answer has got through, this time with a failure, which brings the
  // third reading within a second.
  expect(board).toHaveBeenCalledTimes(2);
  await pass(1);
  expect(board).toHaveBeenCalledTimes(3);
});

/** With each place taken its prize grows. */
const rising = {
  prizePoolDistributionInfo: { '1': 100 },
  overallPrizePoolInInr: 500,
  isRegistrationLimited: true,
  maxAllowedRegistrations: 10,
  registrationCount: 1,
};

test('the prize is that of the places taken when the quiz has ended', async () => {
  createService();
  const userParticipationInfo = { rank: 1 } as Board['userParticipationInfo'];
  board.mockReturnValue({ ...success, data: { leaderboard: [], userParticipationInfo } });
  const play = await enter(60, rising);
  // Nine of ten places are taken by now: 500 × 9/10 = 450 for the first place, which gets 100
  // percent. With the one registration known at the start it would be 50.
  quizNow = { ...quiz, ...rising, registrationCount: 9 };
  await pass(29);
  // The next look at the quiz fails, so the 450 can only come from a repeated one.
  jest.mocked(prizedQuizService.getQuizMinimalDetail).mockResolvedValueOnce(failure as never);
  await pass(3);
  expect(play.get()).toMatchObject({ stage: 'ended', outcome: { prize: { totalPrize: 450 } } });
});

test.each([
  ['begins later', { startDate: at(600), endDate: at(690) }],
  ['was cancelled', { status: 'cancelled' }],
] as const)('a play whose quiz %s leads back to the lobby', async (_, change) => {
  createService(() => ({ ongoingQuestion: undefined }));
  const play = await enter(0, { startDate: at(0) });
  expect(play.get().stage).toBe('loading');
  quizNow = { ...quiz, ...change };
  await pass(7);
  expect(play.get().stage).toBe('calledOff');
});

test('that there is no connection is said no longer than it is true', async () => {
  const service = createService();
  const play = await enter(0);
  service.isSilent = true;
  isTimeKnown = false;
  play.selectOption(id('a'));
  await pass(33);
  expect(play.get()).toMatchObject({ isCutOff: true, questionIndex: 0 });
  service.isSilent = false;
  await pass(2);
  // The question has come; then the phone's clock jumps while the service is away.
  phoneIsAhead = 1000;
  jest.setSystemTime(Date.now() + phoneIsAhead);
  await mockMeasure();
  await pass(3);
  // The jump of the clock alone counts as being cut off, although question 1 is there and goes on.
  expect(play.get()).toMatchObject({ isCutOff: true, questionIndex: 1, phase: 'answering' });
  isTimeKnown = true;
  await pass(2);
  expect(play.get().isCutOff).toBe(false);
});

test('nor longer than that after the end of the quiz', async () => {
  const service = createService();
  board.mockReturnValue({ ...success, data: { leaderboard: [] } as never as Board });
  const play = await enter(60);
  [service.isSilent, isTimeKnown] = [true, false];
  play.selectOption(id('a'));
  await pass(35);
  expect(play.get()).toMatchObject({ stage: 'ended', isCutOff: true });
  [service.isSilent, isTimeKnown] = [false, true];
  await pass(2);
  expect(play.get().isCutOff).toBe(false);
});

test('whoever was away for the last question reads the result, not the board before it', async () => {
  const service = createService();
  board.mockReturnValue({ ...success, data: { leaderboard: [] } as never as Board });
  const play = await enter(30);
  await pass(29);
  service.isSilent = true;
  // The silence covers the end of question 1 and all of question 2, so at 91 s the play has last
  // heard of question 1 in a quiz that is over.
  await pass(32);
  service.isSilent = false;
  await pass(2);
  expect(play.get().stage).toBe('ended');
  expect(board).toHaveBeenLastCalledWith(undefined);
});

test('a result whose request got lost comes soon all the same', async () => {
  const { source } = createService();
  board.mockReturnValue({ ...success, data: { leaderboard: [] } as never as Board });
  const { readBoard } = source;
  const play = await enter(60);
  await pass(29);
  // Only the first request gets lost: it puts the earlier method back and then never settles. A
  // play that waited for it without a limit would stay without a result.
  source.readBoard = () => {
    source.readBoard = readBoard;
    return new Promise(() => {});
  };
  await pass(7);
  expect(play.get()).toMatchObject({ stage: 'ended', outcome: {} });
});

describe('on a slow line', () => {
  const ownRow = (marksScored: number): ApiResponse<Board> => {
    const userParticipationInfo = { rank: 1, marksScored } as Board['userParticipationInfo'];
    return { ...success, data: { leaderboard: [], userParticipationInfo } };
  };
  /** Each board takes so many seconds; the last number holds for all that follow. */
  function slowDown(source: PlaySource, ...seconds: number[]) {
    source.readBoard = async (qid) => {
      const reply = board(qid);
      const delay = seconds.length > 1 ? seconds.shift() : seconds[0];
      await new Promise((resolve) => setTimeout(resolve, 1000 * (delay ?? 0)));
      return reply;
    };
  }

  /** Each reply takes so many seconds, and whoever hears nothing for six asks again. */
  function delay({ source }: ReturnType<typeof createService>, getSeconds: () => number) {
    const { ask, send } = source;
    const hear = async <Data>(first: FirstReply<Data>, sent: Promise<McqReply<Data>>) => {
      const late = new Promise<void>((resolve) => setTimeout(resolve, 1000 * getSeconds()));
      const reply = sent.then((answer) => late.then(() => answer));
      // After 6 s the request ends without a reply, but the reply has been handed to first and can
      // still be used when it comes late.
      return (await within(6_000, first.to(reply))) ?? { mode: 'api' };
    };
    // The service is asked at once and only its reply is held back, so the state it tells is that
    // of the request.
    source.ask = (index, properties, first) => hear(first, ask(index, properties, first));
    source.send = (answer, properties, first) => hear(first, send(answer, properties, first));
  }

  test('each question is shown and each answer counted, however long their replies take', async () => {
    const service = createService();
    // Longer than the 6 s after which a request is given up, so each reply comes when the play has
    // already had to do without it.
    delay(service, () => 7);
    const play = await enter(0);
    for (const questionIndex of [0, 1, 2]) {
      await pass(8);
      expect(play.get()).toMatchObject({ stage: 'playing', questionIndex, phase: 'answering' });
      play.selectOption(id('a'));
      await pass(8);
      expect(play.get().question?.answerPhase).toBe('counted');
      // 8, 8 and 14 s make up the 30 s of a question, so each round of the loop starts with the
      // next one.
      await pass(14);
    }
    await pass(1);
    expect(play.get().stage).toBe('ended');
    expect(snackbarMessage.get()).toBeNull();
  });

  test('what was asked before the player chose this phone is no answer, however late', async () => {
    const service = createService(() => (service.asked > 1 ? { userScore: service.asked } : {}));
    // The first reply is due at 8 s. The second, asked for at 3 s when the phone is chosen, is
    // there at 7 s, and the first must not replace it a second later.
    const seconds = [8, 4];
    delay(service, () => seconds.shift() ?? 1);
    const play = await enter(0);
    await pass(3);
    hear(contested);
    play.continueParticipationOnNewDevice();
    await pass(9);
    // The second request was the first for this phone.
    expect(play.get()).toMatchObject({ questionIndex: 0, userScore: 2 });
  });

  test.each([
    ['is there', [2], 'counted', undefined],
    ['is not', [0, 1], 'refused', 'could not be counted'],
  ])(
    'of an answer that nobody has acknowledged the quiz tells: it %s',
    async (_, answered, answerPhase, told) => {
      const service = createService();
      const play = await enter(60);
      service.isSilent = true;
      play.selectOption(id('a'));
      await pass(31);
      quizNow = withAnswersTo(...answered);
      // 91 s: whether the answer arrived is not known yet, so the player is told nothing before
      // the quiz has been looked at.
      expect(snackbarMessage.get()).toBeNull();
      await pass(3);
      expect(play.get().question?.answerPhase).toBe(answerPhase);
      // For the counted answer told is undefined, so this checks that there is no message at all.
      expect(snackbarMessage.get()?.message).toEqual(told && expect.stringContaining(told));
    },
  );

  /** The quiz as it stands now takes so many seconds. */
  const delayQuiz = (seconds: number) =>
    jest.mocked(prizedQuizService.getQuizMinimalDetail).mockImplementation(async () => {
      // Read before the wait, like a slow reply that tells how things stood when it was asked for.
      const data = quizNow;
      await new Promise((resolve) => setTimeout(resolve, 1000 * seconds));
      return { ...success, data } as never;
    });

  test('the prize grows with the places taken, also when they are heard of late', async () => {
    createService();
    board.mockReturnValue(ownRow(714));
    const play = await enter(60, rising);
    quizNow = { ...quiz, ...rising, registrationCount: 9 };
    delayQuiz(7);
    const prize = () => play.get().outcome?.prize?.totalPrize;
    await pass(34);
    // 94 s: the one place known from the start gives 500 × 1/10 = 50, which is shown until the
    // slow reply with nine places arrives.
    expect(prize()).toBe(50);
    await pass(4);
    expect(prize()).toBe(450);
  });

  test('whoever comes after the end reads that the quiz was cancelled, not that they missed it', async () => {
    createService(() => ({ ongoingQuestion: undefined }));
    quizNow = { ...quiz, status: 'cancelled' };
    // During these 4.5 s the play may not say 'missed', although the quiz it was given looks
    // merely finished.
    delayQuiz(4.5);
    const play = await enter(91);
    await pass(5);
    expect(play.get().stage).toBe('calledOff');
  });

  test('the board between two questions and the prize come as soon as they are there', async () => {
    const { source } = createService();
    board.mockReturnValue(ownRow(714));
    slowDown(source, 5);
    const play = await enter(60);
    await pass(27.5);
    // 87.5 s: the leaderboard phase began at 84 s and a board takes 5 s, so this one must have
    // been asked for by 82.5 s, during the result.
    expect(play.get()).toMatchObject({ phase: 'leaderboard', currentLeaderboard: [] });
    await pass(8);
    expect(play.get()).toMatchObject({ stage: 'ended', outcome: { score: 714 } });
  });
});

test.each(['left', 'closed'])(
  'whoever comes back to a question finds what they have done, which the service may not know yet (%s)',
  async (how) => {
    const service = createService();
    const first = await enter(0);
    service.isSilent = true;
    first.selectLifeLine('fifty_fifty');
    first.selectOption(id('a'));
    await pass(5);
    lifetime.end();
    // Nothing of a closed app goes on.
    if (how === 'closed') jest.clearAllTimers();
    service.isSilent = false;
    // The service's reply does not mention the answer, so lifeline and option can only come from
    // what the phone has kept.
    const play = await enter(7);
    expect(play.get().question).toMatchObject({
      selectedLifeline: 'fifty_fifty',
      selectedOptionIds: [id('a')],
      isAnswered: true,
    });
    await pass(1);
    expect(play.get().question?.answerPhase).toBe('counted');
    expect(service.answers[0].selectedOptionIds).toEqual([id('a')]);
  },
);

test('with the bonus shot the same option pressed twice is one choice', async () => {
  createService();
  const play = await enter(0);
  play.selectLifeLine('bonus_shot');
  play.selectOption(id('b'));
  play.selectOption(id('b'));
  // The bonus shot allows a second pick; pressing the first one again must not use it up.
  expect(play.get().question?.isAnswered).toBe(false);
  play.selectOption(id('a'));
  expect(play.get().question).toMatchObject({
    isAnswered: true,
    selectedOptionIds: [id('b'), id('a')],
  });
});

describe('a phone that is not the only one', () => {
  const played = {
    hasUserAlreadyRespondedOnQuestion: true,
    userSelectedOptions: [{ optionId: id('a') }],
    totalTimeTakenInSeconds: 911,
  };

  test('knows of the other one, also when the notice came to the lobby that made way for it', async () => {
    createService();
    // The connection knows of the other session before this play listens for news, so the play has
    // to ask for it on starting.
    mockOtherSession.mockReturnValueOnce(contested);
    expect((await enter(0)).get().session).toEqual({ phase: 'contested', socketId: 's2' });
  });

  test('sends nothing while nobody has touched it, nor while the player has to choose', async () => {
    const service = createService();
    const idle = await enter(0);
    await pass(25);
    expect(idle.get().phase).toBe('leaderboard');
    lifetime.end();
    const asked = await enter(3);
    asked.selectNumber(3);
    hear(contested);
    asked.selectOption(id('b'));
    await pass(40);
    // 43 s: passing time does not move the phase while the session is contested, so question 0
    // stays open and no empty answer falls due.
    expect(asked.get()).toMatchObject({ stage: 'playing', questionIndex: 0, phase: 'answering' });
    expect(service.answers).toEqual([]);
  });

  test('that is chosen while a question is on its way asks again what was answered', async () => {
    let isPlayed = false;
    const service = createService(() => (isPlayed ? played : {}));
    const { ask } = service.source;
    service.source.ask = async (...wanted) => {
      const answer = await ask(...wanted);
      // Only the first reply is held back. It was made before the other phone answered and arrives
      // at 2 s, after the newer one, which it must not overwrite.
      if (service.asked === 1) await new Promise((resolve) => setTimeout(resolve, 2000));
      return answer;
    };
    const play = await enter(0);
    hear(contested);
    isPlayed = true;
    play.continueParticipationOnNewDevice();
    await pass(3);
    expect(play.get().question).toMatchObject({ answerPhase: 'counted', answeredScore: 911 });
  });

  test.each(['general', 'knockout'])(
    'that is chosen in a quiz (%s) shows what was answered',
    async (mcqType) => {
      let isPlayed = false;
      const service = createService(() => (isPlayed ? played : {}));
      const play = await enter(0, { mcqType: mcqType as LiveQuiz['mcqType'] });
      hear(contested);
      isPlayed = true;
      await pass(23);
      play.continueParticipationOnNewDevice();
      // The question on the screen is still the old one.
      play.selectOption(id('b'));
      // Until the fresh reply is in, the play counts as outdated and ignores touches, so the press
      // on b is neither shown nor sent.
      await pass(0.3);
      expect(play.get()).toMatchObject({ stage: 'playing', isOutdated: false, phase: 'result' });
      expect(play.get().question).toMatchObject({ answerPhase: 'counted', answeredScore: 911 });
      await pass(3);
      expect(play.get().stage).toBe('playing');
      expect(service.answers).toEqual([]);
    },
  );
});

test('a phone whose clock is set ahead without a line sees no question early', async () => {
  const hasBegun = () => serverClock.now() > start - 2000;
  const { source } = createService(() => (hasBegun() ? {} : { ongoingQuestion: undefined }));
  const { ask } = source;
  source.ask = async (...wanted) => ({ ...(await ask(...wanted)), mode: 'device' });
  const play = await enter(-20);
  isTimeKnown = false;
  phoneIsAhead = 30_000;
  // The phone now reads 10 s after the start, while it is really 20 s before it, and nobody can
  // tell it the true time.
  jest.setSystemTime(Date.now() + phoneIsAhead);
  await mockMeasure();
  await pass(5);
  expect(play.get()).toMatchObject({ stage: 'loading', isCutOff: true });
  isTimeKnown = true;
  await pass(10);
  expect(play.get()).toMatchObject({ stage: 'loading', isCutOff: false });
  await pass(6);
  expect(play.get()).toMatchObject({ stage: 'playing', questionIndex: 0, phase: 'answering' });
  // Nor the end of the one that runs, with what is right.
  isTimeKnown = false;
  phoneIsAhead += 30_000;
  jest.setSystemTime(Date.now() + 30_000);
  await mockMeasure();
  await pass(5);
  // The question is really 6 s old, although the phone's clock has moved on by 36 s since it
  // began; following the phone would end it.
  expect(play.get()).toMatchObject({ questionIndex: 0, phase: 'answering' });
});

test('pictures of a question are read during the one before', async () => {
  createService();
  const media = (name: string) => ({ cfUrl: name });
  const decryptedQuestions = [0, 1].map((index) =>
    questionAt(index, {
      supportingMedias: [media(`${index}.jpg`)],
      options: ['a', 'b'].map((name) => ({
        ...option(name),
        optionSupportingMedia: media(`${index}${name}.jpg`),
      })),
    }),
  );
  await enter(0, { decryptedQuestions });
  await pass(10);
  // The question's own picture comes first, then those of its options; the pictures of the
  // question that is already running are not in the list.
  expect(mockFetched).toEqual(['1.jpg', '1a.jpg', '1b.jpg']);
});

describe('a knockout', () => {
  // Places 1 and 2 to 3 make three prizes, so the knockout is decided once no more than three
  // players are left.
  const knockout = {
    mcqType: 'knockout',
    prizePoolDistributionInfo: { '1': 50, '2-3': 25 },
  } as const;
  const rows = ['e', 'b', 'c', 'd', 'a'].map((name) => ({
    _id: id(name),
    userInfo: { _id: id(name) },
  }));
  const standing = (answeredCorrectlyCount: number) =>
    board.mockReturnValue({
      ...success,
      data: {
        leaderboard: rows as never,
        participationMetricsInfo: {
          answeredCorrectlyCount,
          answeredWronglyCount: 1,
          lifelineUsedCount: 0,
        },
      },
    });

  test('ends once for a wrong answer, after its result has been seen', async () => {
    createService();
    standing(3);
    const play = await enter(0, knockout);
    const stages: string[] = [];
    // Each stage is recorded, since a second 'knockedOut' would not be visible in the state of the
    // play.
    play.onChange(({ event }, { stage }) => event === 'stageReached' && stages.push(stage));
    play.selectOption(id('b'));
    await pass(23.9);
    // The result is shown until 24 s; up to then the player may not be thrown out.
    expect(stages).toEqual([]);
    await pass(40);
    expect(stages).toEqual(['knockedOut']);
  });

  test('ends once when no more players are left than prizes', async () => {
    // One entry for each question before this one; without it the play would take the earlier
    // question for missed and the player for knocked out.
    const survived = (index: number) =>
      Object.fromEntries(Array.from({ length: index }, (_, at) => [at, {}]));
    createService((index) => ({ questionIdToResponseInfoObject: survived(index) as never }));
    // Four players for three prizes: the knockout goes on. With two, further down, it is decided.
    standing(4);
    const play = await enter(0, knockout);
    play.selectOption(id('a'));
    await pass(30);
    expect(play.get()).toMatchObject({ stage: 'playing', questionIndex: 1 });
    standing(2);
    play.selectOption(id('a'));
    await pass(60);
    expect(play.get()).toMatchObject({
      stage: 'ended',
      questionIndex: 1,
      knockoutResult: 'won',
    });
  });

  test('is ranked when its deciding question has ended', async () => {
    createService();
    standing(2);
    const play = await enter(0, knockout);
    play.selectOption(id('a'));
    await pass(25);
    expect(play.get().stage).toBe('ended');
    // The play has ended by 25 s, but the final board is asked for only after the question's own
    // end at 30 s.
    expect(board).not.toHaveBeenCalledWith(undefined);
    await pass(5.5);
    expect(board).toHaveBeenLastCalledWith(undefined);
    expect(play.get().outcome).toBeDefined();
  });

  test('is not decided while answers are still on their way', async () => {
    createService((index) => ({
      questionIdToResponseInfoObject: Object.fromEntries(index ? [[id('0'), {}]] : []) as never,
    }));
    standing(2);
    const play = await enter(0, knockout);
    play.selectOption(id('a'));
    await pass(22.5);
    // Two right answers at 22.5 s would decide it, but the count may still grow; here it rises to
    // four, and the play goes on.
    standing(4);
    await pass(8);
    expect(play.get()).toMatchObject({ stage: 'playing', questionIndex: 1 });
  });

  test('is not decided, and throws nobody out, without the own answer', async () => {
    const service = createService((index) => ({
      questionIdToResponseInfoObject: Object.fromEntries(
        service.answers.slice(0, index).map((_, at) => [at, {}]),
      ) as never,
    }));
    const { send } = service.source;
    let isLost = true;
    service.source.send = async (...sent) => (isLost ? { mode: 'api' } : send(...sent));
    standing(3);
    const play = await enter(0, knockout);
    play.selectOption(id('a'));
    await pass(29.6);
    // Three right answers for three prizes would end the knockout, but the play does not know yet
    // whether its own is among them.
    expect(play.get()).toMatchObject({ stage: 'playing', questionIndex: 0 });
    standing(4);
    await pass(0.6);
    // From here the answer gets through, and only then does the reply list question 0 as answered.
    // Until that the play may not read the gap as a missed question.
    isLost = false;
    await pass(2);
    expect(play.get()).toMatchObject({ stage: 'playing', questionIndex: 1 });
  });

  test('somebody who comes back after a missed question is out', async () => {
    createService(() => ({ questionIdToResponseInfoObject: {} }));
    const play = await enter(40, knockout);
    expect(play.get().stage).toBe('wasKnockedOut');
  });
});

describe('a league', () => {
  // questionCount is 0 in the quiz itself; the number of questions comes with each reply.
  const league = {
    questionCount: 0,
    mcqType: 'daily_prized_quiz_series',
    endDate: at(700),
  } as const;
  /** Gives the question that is asked for, or the first one after it that has no answer. */
  function createLeague(questionCount: number) {
    const service = createService();
    service.source.isOwnPace = true;
    // Unlike the ask it replaces, this one looks neither at the clock nor at isSilent, so in a
    // silent league questions still come and just the answers are lost.
    service.source.ask = async (from) => {
      const isOpen = (index: number) =>
        !service.answers.some(({ attemptedQuestionId }) => attemptedQuestionId === id(`${index}`));
      let index = from;
      while (!isOpen(index)) index += 1;
      const ongoingQuestion = index < questionCount ? questionAt(index) : undefined;
      const data = { ongoingQuestion, questionCount, lifelineRedeemInfo: redeemed };
      return { mode: 'socket', reply: { ...success, data } };
    };
    return service;
  }
  // Drops pending repeats along with the play, while what lies on the shelf survives for the next
  // enter.
  function closeApp() {
    lifetime.end();
    jest.clearAllTimers();
  }

  test('goes on from the answer, and deals no more questions once it is over', async () => {
    createLeague(2);
    const play = await enter(500, league);
    await pass(5);
    play.selectOption(id('a'));
    expect(play.get().phase).toBe('result');
    // In a league the answer at once starts the 3 s of result and 6 s of leaderboard, so the next
    // question is there after 9 s and not after 25. It is 0.1 s old here, worth 995.
    await pass(9.1);
    expect(play.get()).toMatchObject({ questionIndex: 1, phase: 'answering' });
    expect(play.getScore()).toBeGreaterThan(990);
    await pass(30);
    expect(play.get().stage).toBe('ended');

    // Otherwise the times kept for question 0 at 500 s would make it long over at 690 s.
    await clearPlayerShelves(id('e'));
    createLeague(2);
    const late = await enter(690, league);
    expect(late.get()).toMatchObject({ stage: 'playing', questionIndex: 0 });
    // 750 s: question 0 was begun before the end at 700 s and may run out, but no second one
    // follows.
    await pass(60);
    expect(late.get()).toMatchObject({ stage: 'ended', questionIndex: 0 });
  });

  test('goes on where it was when the app is closed: its time has run, and what was missed is told', async () => {
    const service = createLeague(3);
    await enter(100, league);
    closeApp();
    const second = await enter(110.5, league);
    expect(second.get()).toMatchObject({ questionIndex: 0, phase: 'answering' });
    // 10.5 of 21 s have gone since the first entry at 100 s, the closed time included: 1000 × (1 -
    // 10.5/21) = 500.
    expect(second.getScore()).toBe(500);
    closeApp();
    const third = await enter(200, league);
    // Question 0 ran out while the app was closed: its empty answer goes out, and question 1
    // begins.
    await pass(1);
    expect(third.get()).toMatchObject({ questionIndex: 1, phase: 'answering' });
    expect(service.answers).toMatchObject([
      { attemptedQuestionId: id('0'), selectedOptionIds: [] },
    ]);
  });

  test('brings each answer that the service has not heard when the app was closed', async () => {
    const service = createLeague(3);
    const play = await enter(100, league);
    service.isSilent = true;
    play.selectOption(id('b'));
    await pass(10);
    play.selectOption(id('c'));
    await pass(1);
    closeApp();
    service.isSilent = false;
    expect((await enter(300, league)).get().stage).toBe('playing');
    await pass(2);
    const heard = service.answers.map(({ selectedOptionIds }) => selectedOptionIds);
    expect(heard).toEqual([[id('b')], [id('c')]]);
  });

  test('is played although nobody tells the time, and goes on where it is when somebody does', async () => {
    const service = createLeague(3);
    isTimeKnown = false;
    const play = await enter(100, league);
    await pass(20);
    expect(play.get()).toMatchObject({ stage: 'playing', isCutOff: false });
    expect(service.asked).toBeLessThan(10);
    const score = play.getScore();
    [isTimeKnown, phoneIsAhead] = [true, 300_000];
    await mockMeasure();
    // The times were guessed by the phone's clock. When the service's turns out to be 300 s
    // behind, they are moved along with it, so neither score nor phase jumps.
    expect([play.getScore(), play.get().phase]).toEqual([score, 'answering']);
    closeApp();
    const second = await enter(125, league);
    expect(second.getScore()).toBeLessThan(score);
    expect(second.getScore()).toBeGreaterThan(0);
  });

  test('takes an answer that was given just before its end, also when it has to be sent again', async () => {
    const service = createLeague(3);
    const play = await enter(699.3, league);
    service.isSilent = true;
    play.selectOption(id('a'));
    await pass(0.5);
    service.isSilent = false;
    // 701.8 s: the league ended at 700 s, but the answer pressed at 699.3 s is sent again until it
    // arrives.
    await pass(2);
    expect(service.answers).toHaveLength(1);
  });

  test('shows its last question for a moment to whoever has answered it on an earlier phone', async () => {
    const { source } = createLeague(1);
    const { ask } = source;
    source.ask = async (...wanted) => {
      const answer = await ask(...wanted);
      Object.assign(answer.reply?.data ?? {}, { hasUserAlreadyRespondedOnQuestion: true });
      return answer;
    };
    const play = await enter(100, league);
    // There is nothing left to play, yet the question is shown with its result before the play
    // ends.
    expect(play.get()).toMatchObject({ stage: 'playing', phase: 'result' });
  });
});

describe('on a phone that has just woken up', () => {
  /** Timers and the running clock stand still meanwhile. */
  const sleep = (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000);
  // The clock is everybody's: nobody may leave it while it is being set.
  afterEach(() => {
    trip = 0;
    // Runs before the outer afterEach takes the fake timers away, so a measurement that is under
    // way can still finish.
    return pass(5);
  });

  // Each phone is awake for 2 s first: asleep 10 means a press at 12 s, worth 1000 × (1 - 12/21) =
  // 428. In the third case the press falls at 18 s, worth 142, though the clock is known only 2.5
  // s later, when 23 points would be left. In the last the measurement outlasts the test, and the
  // press at 5 s still counts 761.
  test.each<[string, { asleep: number; after?: number }, Partial<QuestionInPlay>]>([
    ['is worth what it is by now', { asleep: 10 }, { isAnswered: true, answeredScore: 428 }],
    ['comes too late', { asleep: 60 }, { isAnswered: false }],
    ['counts as of the press', { asleep: 16, after: 2_500 }, { answeredScore: 142 }],
    ['does so without a line, too', { asleep: 3, after: 60_000 }, { answeredScore: 761 }],
  ])('an answer %s', async (_, { asleep, after = 0 }, answer) => {
    createService();
    const play = await enter(0);
    await pass(2);
    // Set only after entering, so that the first measurement is immediate and the one after waking
    // up takes this long.
    trip = after;
    sleep(asleep);
    play.selectOption(id('a'));
    await pass(after && 5);
    expect(play.get().question).toMatchObject(answer);
  });

  test('what is touched first counts first', async () => {
    const correctOptions = [option('a'), option('b')];
    const service = createService((index) => ({
      ongoingQuestion: questionAt(index, { correctOptions }),
    }));
    const play = await enter(0);
    await pass(2);
    trip = 600;
    sleep(3);
    play.selectOption(id('a'));
    // Half way through the 600 ms measurement: the first press is still waiting for the clock, and
    // what follows has to queue behind it.
    await pass(0.3);
    play.selectOption(id('b'));
    play.submitResponse();
    play.selectNumber(9);
    await pass(1);
    expect(service.answers).toMatchObject([{ selectedOptionIds: [id('a'), id('b')] }]);
    // The number was touched after the submission, so it changes nothing.
    expect(play.get().question?.selectedNumberFromRange).toBe(0);
  });
});

test("the score falls at the operators' pace, also when that came after the play was built", async () => {
  createService();
  lifetime = createLifetime();
  // Built before the remote settings are there, so a play that read them on being built would miss
  // them.
  const play = createLivePlay({ quiz }, lifetime);
  const shares = [0.5, 0.5, 0, 0, 0, 0, 0, 0, 0, 0];
  jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(true);
  jest.spyOn(remoteConfig, 'getObject').mockReturnValue({ data: shares });
  jest.setSystemTime(start);
  await mockMeasure();
  play.start();
  await pass(10.5);
  // At the even pace 10.5 s would leave 500 points; 900 shows that the shares are in use.
  expect(play.getScore()).toBe(900);
  jest.restoreAllMocks();
});

test('nothing goes on after the player has left', async () => {
  const service = createService();
  redeem.mockReturnValue(failure);
  const play = await enter(0);
  play.selectLifeLine('fifty_fifty');
  lifetime.end();
  await pass(100);
  // A failed request is repeated as long as the play lives; one call means that the repeats have
  // stopped with it.
  expect(redeem).toHaveBeenCalledTimes(1);
  expect([service.asked, service.answers.length, play.get().questionIndex]).toEqual([1, 0, 0]);
});
