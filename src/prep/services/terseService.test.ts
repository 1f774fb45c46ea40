/*
 * Plays an exam, a show question and a fastest-finger question against a fetch that answers some
 * paths with data and the rest with a bare 204, an empty record or one unrelated field. Each flow
 * has to reach its end whichever of these it gets, with no snackbar message left. Timers are fake,
 * so the tests move the clock themselves. The last test calls a function directly and needs no
 * service.
 */
import { createLifetime } from '@/core/kit/createLifetime';
import { appState } from '@/core/services/appState';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { generalSlice } from '@/core/store/general';
import { createExamRun } from './exam/examRun';
import { loadFffLevel } from './finger/fingerLevel';
import { createFingerPlay } from './finger/fingerPlay';
import { keepThisRun } from './show/showLevels';
import { createShowQuestion } from './show/showQuestion';

/** A service that says no more than it must. */
const replies: [string, () => Response][] = [
  ['204', () => new Response(null, { status: 204 })],
  ['an empty record', () => new Response('{}')],
  ['a word of its own', () => new Response('{"status":"updated"}')],
];

/**
 * Id and text are the same, so an expected 'a' can be read either way.
 */
const options = ['a', 'b', 'c', 'd'].map((optionId) => ({ optionId, optionString: optionId }));
/**
 * Both questions share one options array, and 'c' is right in each.
 */
const questions = ['q1', 'q2'].map((questionId) => ({
  questionId,
  questionString: '?',
  options,
  correctOptions: [options[2]],
  marks: 2,
  negativeMarking: 0.5,
}));

/**
 * Keys are fragments of a URL, not whole paths. What matches none of them gets the terse reply.
 */
const data: Record<string, object> = {
  'kbc/level/lifeline/detail': { lifelines: { allowedValues: ['fifty_fifty'], fifty_fifty: 10 } },
  'ssc/level/detail': { quiz: { userParticipationInfo: { status: 'over', quizId: 'level' } } },
  'fff/level/detail': { quiz: { questions } },
};

const level = { quizId: 'level', quizLevel: 1 };
/**
 * Even 0 ms is of use: the async form lets pending promise callbacks run, so answers of the mocked
 * fetch arrive.
 */
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  generalSlice.clearGeneralData();
  // Set after the clearing, so that the clearing cannot take the amount away again.
  generalSlice.updateZelksAmount(25);
  snackbarMessage.set(null);
});
afterEach(() => {
  // Checked after each test, so a message fails a flow even when its own expectations held.
  expect(snackbarMessage.get()).toBeNull();
  jest.useRealTimers();
});

describe.each(replies)('when a service answers what nobody reads with %s', (_, reply) => {
  beforeEach(() => {
    // The Response is built per call, because a body can be read only once.
    global.fetch = jest.fn(async (url: string) => {
      const found = Object.keys(data).find((path) => url.includes(path));
      return found ? new Response(JSON.stringify({ data: data[found] })) : reply();
    }) as never;
  });

  test('an exam goes on, and is handed in', async () => {
    const lifetime = createLifetime();
    const test = { questions, isOver: false, sheet: {}, timeTaken: 0 };
    const run = createExamRun({ ...test, level: { ...level, quizType: 'paper' }, lifetime });
    run.start();
    run.pick('a');
    await run.goOn();
    expect(run.exam.get().index).toBe(1);
    run.goBack();
    await run.clear();
    // Reading optionId needs an entry for q1: clearing empties the answer but leaves the entry in
    // the sheet.
    expect(run.exam.get().sheet.q1.optionId).toBeUndefined();
    await run.submit();
    expect(run.exam.get()).toMatchObject({ phase: 'over', result: { quizId: 'level' } });
    lifetime.end();
  });

  test('50:50 takes two options away, and the show takes the answer', async () => {
    const lifetime = createLifetime();
    const show = createShowQuestion({ level, question: questions[0], questionIndex: 0, lifetime });
    show.start();
    // start is not awaited. The lifelines have to be there before the first one is read below.
    await pass();
    await show.selectLifeLine(show.lifelineOptions.get()[0]);
    // 'c' is right, so the first two wrong options go and 'd' stays beside it.
    expect(show.play.get().hidden).toEqual(['a', 'b']);
    show.selectOption('c');
    await pass(1_300);
    expect(show.play.get().phase).toBe('revealed');
    // The store was cleared before the test, so 1 is the answer just given.
    expect(generalSlice.get().kbcInfo.userCurrentLevelInfo.responseLength).toBe(1);
    lifetime.end();
  });

  test('an order of the fastest finger counts', async () => {
    const { data: finger } = await loadFffLevel(level);
    const lifetime = createLifetime();
    // The loader may return no data. The empty list keeps the destructuring from throwing.
    const [question] = finger?.questions ?? [];
    const play = createFingerPlay({
      level,
      question: { ...question, correctOptions: options },
      lifetime,
    });
    play.start();
    await pass(5_000);
    // pick takes the place of an option, not its id. Places 0 to 3 give a, b, c, d, the order set
    // as correct above.
    options.forEach((__, place) => play.pick(place));
    play.confirm();
    await pass();
    expect(play.play.get().phase).toBe('taken');
    lifetime.end();
  });
});

// Both questions carry an old response. With 0 attempted both must be open again, with 1 only one
// of them.
test('answers of a lost run that the service still shows do not hold the next run back', () => {
  const userResponse = { userSelectedOptions: [{ optionId: 'a' }], timeTaken: 1 };
  const lost = { questions: questions.map((question) => ({ ...question, userResponse })) };
  const open = (attempted: number) =>
    keepThisRun(lost, attempted).questions.filter((question) => !question.userResponse).length;
  expect([0, 1].map(open)).toEqual([2, 1]);
});
