/*
 * Plays single questions through `createFingerPlay` under fake timers, with the service's
 * `submitAnswer` replaced by a spy. `open` starts a question and lets the reading time pass, so
 * each test begins with options that can be picked. From there the tests press places, move the
 * clock and read the phase from the `play` signal.
 */
import { createLifetime } from '@/core/kit/createLifetime';
import { fffService } from './fffService';
import { createFingerPlay } from './fingerPlay';

const success = { code: 200, status: 'success' };
const submit = jest.spyOn(fffService, 'submitAnswer');

const options = ['a', 'b', 'c', 'd'].map((optionId) => ({ optionId, optionString: optionId }));
/**
 * The right order is d, c, b, a, so places 3, 2, 1, 0 are right and 0, 1, 2, 3 are wrong.
 */
const question = {
  questionId: 'question',
  questionString: '?',
  options,
  correctOptions: [...options].reverse(),
};

/**
 * Even with 0 it lets waiting promises go on, not only timers.
 */
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

async function open() {
  const lifetime = createLifetime();
  const level = { quizId: 'level', quizLevel: 1 };
  const finger = createFingerPlay({ level, question, lifetime });
  finger.start();
  await pass(5_000);
  const order = (...places: number[]) => places.forEach(finger.pick);
  return { finger, order, leave: lifetime.end, now: () => finger.play.get() };
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clears earlier calls as well, so `mock.calls[0]` belongs to the running test.
  submit.mockReset().mockResolvedValue(success);
});
afterEach(() => jest.useRealTimers());

test('the right order is sent once, with its time, and two seconds later the next question comes', async () => {
  const { finger, order, now } = await open();
  // The second 3 is ignored, which leaves three picks of four, and `confirm` does nothing yet.
  order(3, 3, 2, 1);
  finger.confirm();
  expect(now().phase).toBe('open');
  // 7456 ms divided by 1000 and rounded to two places gives the '7.46' expected below.
  await pass(7_456);
  order(0);
  finger.confirm();
  // The phase has already left 'open', so this press sends nothing.
  finger.confirm();
  // Stops 100 ms short of the two seconds for which 'taken' is shown.
  await pass(1_900);
  expect(now().phase).toBe('taken');
  await pass(100);
  expect(now().phase).toBe('over');
  expect(submit).toHaveBeenCalledTimes(1);
  expect(submit.mock.calls[0][0]).toMatchObject({
    userOptionIds: ['d', 'c', 'b', 'a'],
    timeTaken: '7.46',
  });
});

test('at the end of the time a complete order counts without a time, and half of one does not', async () => {
  const late = await open();
  late.order(3, 2, 1);
  await pass(60_000);
  expect(late.now()).toMatchObject({ phase: 'wrong', timeTaken: undefined });
  expect(submit).not.toHaveBeenCalled();
  // Reopens the options without another reading time and sets the clock back to zero, so a full 60
  // seconds follow.
  late.finger.tryAgain();
  late.order(3, 2, 1, 0);
  await pass(60_000);
  expect(submit.mock.calls[0][0].timeTaken).toBeUndefined();
  expect(late.now().phase).toBe('taken');
});

test('the right order can be seen after five more tries', async () => {
  const { finger, order, now } = await open();
  // `turn` equals the new tries made so far. `reveal` has no effect at 0 to 4 and works at 5,
  // where the loop stops trying again.
  for (const turn of [0, 1, 2, 3, 4, 5]) {
    order(0, 1, 2, 3);
    finger.confirm();
    finger.reveal();
    expect(now()).toMatchObject({ tries: turn, isRevealed: turn === 5 });
    if (turn < 5) finger.tryAgain();
  }
});

test('who leaves a question hears no more of it', async () => {
  const { finger, order, leave } = await open();
  order(0, 1, 2, 3);
  finger.confirm();
  // Sets the answer clock going again, so that leaving has something to end.
  finger.tryAgain();
  leave();
  await pass();
  expect(jest.getTimerCount()).toBe(0);
});
