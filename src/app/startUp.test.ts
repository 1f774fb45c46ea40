/*
 * Runs the start sequence with recording steps in place of the real ones, and checks their order
 * and that exactly one first screen opens whatever a step does. Time limits of a few milliseconds
 * keep the cases with silent steps short. Each test builds its own steps, so nothing is shared
 * between them.
 */
import { startUp, type StartSteps } from './startUp';

const limits = {
  restoreDevice: 5,
  findUpdate: 5,
  signIn: 5,
  loadPass: 5,
  findTarget: 5,
};
const target = { screenName: 'PassDetail' } as const;

/**
 * Steps that write their name into `done` when they run. A step given in `change` replaces the
 * recording one and so leaves no trace there.
 */
function record(change: Partial<StartSteps> = {}) {
  const done: string[] = [];
  const step =
    <Result>(name: string, result: Result) =>
    async () => {
      done.push(name);
      return result;
    };
  const steps: StartSteps = {
    restoreDevice: step('restoreDevice', undefined),
    findUpdate: step('findUpdate', undefined),
    offerUpdate: step('offerUpdate', undefined),
    signIn: step('signIn', undefined),
    loadPass: step('loadPass', undefined),
    findTarget: step('findTarget', target),
    openFirstScreen: (found) => void done.push(`open ${found?.screenName}`),
    ...change,
  };
  return { steps, done };
}

const inOrder = ['restoreDevice', 'findUpdate', 'signIn', 'loadPass', 'findTarget'];

test('the steps run in order and end on the screen that was asked for', async () => {
  const { steps, done } = record();
  await startUp(steps, limits);
  expect(done).toEqual([...inOrder, 'open PassDetail']);
});

/**
 * The three ways a step can go wrong: a rejected promise, an exception before there is a promise,
 * and a promise that stays open until the time limit passes.
 */
const troubles = {
  fails: () => Promise.reject(new Error('no')),
  'throws at once': () => {
    throw new Error('damaged');
  },
  'never answers': () => new Promise<never>(() => undefined),
};

/**
 * Five single steps and all of them together, each with three troubles, make 18 cases.
 */
const names = [...inOrder, 'all'];
test.each(
  names.flatMap((name) => Object.entries(troubles).map((trouble) => [name, ...trouble] as const)),
)('when %s %s, the player still gets to one first screen', async (name, _, trouble) => {
  const broken = name === 'all' ? inOrder : [name];
  const { steps, done } = record(Object.fromEntries(broken.map((step) => [step, trouble])));
  await startUp(steps, limits);
  // Without an answer from findTarget the first screen is opened with undefined, which is recorded
  // as "open undefined".
  const found = broken.includes('findTarget') ? undefined : 'PassDetail';
  expect(done).toEqual([...inOrder.filter((step) => !broken.includes(step)), `open ${found}`]);
});

test('a step that ends too late changes nothing any more', async () => {
  // At 15 ms it ends well after the limit of 5.
  const late = () => new Promise<undefined>((resolve) => setTimeout(resolve, 15));
  const { steps, done } = record({ loadPass: late, findTarget: late });
  await startUp(steps, limits);
  // Gives both late steps time to end, so that a second opening would be seen.
  await new Promise((resolve) => setTimeout(resolve, 30));
  expect(done.filter((step) => step.startsWith('open'))).toEqual(['open undefined']);
});

describe('an update', () => {
  test('holds the start until the player puts it off', async () => {
    let putOff = () => {};
    const offered = new Promise<void>((resolve) => (putOff = resolve));
    const { steps, done } = record({
      findUpdate: async () => 'recommended',
      offerUpdate: () => offered,
    });
    const start = startUp(steps, limits);
    // Four times the limit of any step: waiting for the player is not cut short. The replaced
    // findUpdate records nothing, so only restoreDevice is in the list.
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(done).toEqual(['restoreDevice']);
    putOff();
    await start;
    expect(done.at(-1)).toBe('open PassDetail');
  });

  test('that cannot be shown does not stop the start', async () => {
    const { steps, done } = record({
      // Even a forced update lets the start go on when offering it fails.
      findUpdate: async () => 'forced',
      offerUpdate: troubles.fails,
    });
    await startUp(steps, limits);
    expect(done.at(-1)).toBe('open PassDetail');
  });
});
