import type { Road, Stage } from '../play';
import type { Screen } from '../hooks';
import { createInterruptions } from '../parts/interruptions';

const sender = '9000000001';
const friend = '9000000002';

/** Nobody means a gift any more that they have left so long ago. */
const LONG = 12_000;

/** Gives Zelks to a friend, or takes money out, once: presses until that is done. Now and then gives it up. */
export const transfers: Road = async (stage) => {
  const { random, service, pass, tell, complain } = stage;
  const phone = await stage.takePhone('phone');
  await phone.signIn(sender);
  const { userId } = phone.player();
  const isGift = random() < 0.5;
  const getTimes = followTransfers(service, userId);
  const others = followTransfers(service);

  let isTold = false;
  phone.onMessage(({ type }) => {
    if (phone.app.appState.getUser()?.userId === userId && type === 'success') isTold = true;
  });

  let screen: ReturnType<typeof openSheet> | undefined;
  /** While nobody looks at the sheet. */
  let leftAt: number | undefined;
  function openSheet(): Screen<{ phase: string; start: () => unknown }> {
    const { useTransfer, transferZelks, withdrawMoney } = phone.app;
    const diya = [...service.world.accounts.players.values()].find(({ name }) => name === 'Diya');
    const receiver = { userId: diya?._id ?? '', userName: 'Diya' };
    return phone.look(() =>
      useTransfer(async (sheet) =>
        isGift ? transferZelks(10, receiver, sheet) : (await withdrawMoney(50, sheet)).end,
      ),
    );
  }
  function leave() {
    if (screen) leftAt = stage.now();
    screen?.leave();
    screen = undefined;
  }
  async function pause(ms: number) {
    await pass(ms);
    const sentAt = getTimes()[0];
    if (leftAt && sentAt > leftAt + LONG) complain('it goes out long after they left');
  }
  const isDone = () => isTold || screen?.shown.phase === 'done';
  function press() {
    const { phase, start } = (screen ??= openSheet()).shown;
    leftAt = undefined;
    if (phase !== 'form' && phase !== 'failed') return;
    tell(isGift ? 'gives 10 Zelks' : 'withdraws ₹50');
    void start();
    if (random() < 0.3) void start();
  }

  const { restart, lend } = createInterruptions(stage, phone, { player: sender, friend, leave });

  stage.spoilLines();
  for (let act = 0; act < 12 && !isDone(); act += 1) {
    const chance = random();
    if (chance < 0.6) press();
    else if (chance < 0.75) leave();
    else await (chance < 0.9 ? restart() : lend());
    await pause(random() ** 3 * 120_000);
  }
  const isGivenUp = !isDone() && random() < 0.3;
  if (isGivenUp) leave();
  await pause(random() * 120_000);
  await stage.mendLines();
  for (let tries = 0; tries < 3 && !isDone() && !isGivenUp; tries += 1) {
    press();
    await pass(90_000);
  }

  const times = getTimes();
  if (isDone() ? times.length !== 1 : times.length > 0) {
    complain(`${isDone() ? 'done' : 'not done'}, they read, and it went out ${times.length} times`);
  }
  if (!isDone() && !isGivenUp) complain(`cannot be done: ${screen?.shown.phase}`);
  if (others().length > times.length) complain('somebody else has paid');
};

/** When something went out from now on, from one player or from anybody. */
function followTransfers({ world: { money } }: Stage['service'], userId?: string) {
  const list = () => {
    const books = [...money.zelks, ...money.wallets].filter(([id]) => !userId || id === userId);
    return books
      .flatMap(([, book]) => book as { flow: string; amount: number; at: string }[])
      .filter(({ flow, amount }) => amount < 0 && /user_zelk_transfer|payout_initiated/.test(flow))
      .map(({ at }) => Date.parse(at));
  };
  const before = list().length;
  return () => list().slice(before);
}
