/*
 * Plays a host and a guest over spoiled lines, then holds the service's own books against what
 * they did once the lines are mended. The id that openArena returns goes to join and decide;
 * without one, both are skipped and the closing checks still run. Presses go through hooks shown
 * by visit, with random waits and restarts between them, so a press may or may not have reached
 * the service. The checks therefore compare Zelks spent with places held, and do not count
 * presses.
 */
import { isArena } from '../../service/arenas/arena';
import type { Arena } from '../../src/core/services/records/mcq';
import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import type { Screen } from '../hooks';

const FEE = 5;
const hostNumber = '9000000001';
const guestNumber = '9000000002';

/** Opens an arena and pays for it, lets a friend in by its code, and lets it begin or calls it off. */
export const arena: Road = async (stage) => {
  const { random, service, complain, now } = stage;
  const host = await stage.takePhone('host');
  await host.signIn(hostNumber);
  const guest = await stage.takePhone('guest');
  await guest.signIn(guestNumber);
  const players = [host, guest].map((phone) => phone.player().userId);
  // Must be read before anything is bought, and in the order of players, as the closing check
  // pairs the two by index.
  const zelksBefore = players.map((userId) => zelksOf(service, userId));
  const begin = now();
  /** Those that have not been called off. */
  const findArenas = () =>
    [...service.world.quizzes.byId.values()]
      .filter(isArena)
      .filter((one) => one.opensAt >= begin && !one.isDraft && !one.isCancelled);
  stage.spoilLines();

  const first = await openArena(stage, host, 0.07);
  if (first && random() < 0.7) await join(stage, guest, first);
  if (first) await decide(stage, host, first, random() < 0.7 ? 'startArena' : 'cancelled');
  await stage.mendLines();
  // If the first arena still stands, the lobbyActive answer in openArena leads back to it, so
  // success here need not mean a new arena.
  if (!(await openArena(stage, host, 0))) complain('the host cannot open an arena, and has none');

  const arenas = findArenas().filter(({ createdBy }) => createdBy.userId === players[0]);
  const open = arenas.filter(({ endsAt }) => endsAt > now());
  if (open.length > 1) complain('the host has two arenas');
  players.forEach((userId, at) => {
    const { entries } = service.world.quizzes;
    const isIn = ({ _id }: { _id: string }) =>
      entries.get(_id)?.some((one) => one.userId === userId);
    // A fall from 100 to 95 Zelks gives 5, which fits one place. Arenas called off are not in the
    // list, so their fee must have come back: a player with no place left has to come out at 0.
    const paid = zelksBefore[at] - zelksOf(service, userId);
    const places = arenas.filter(isIn).length;
    if (paid !== places * FEE) complain(`${paid} Zelks have been paid for ${places} places`);
  });
};

const zelksOf = ({ world }: Stage['service'], userId: string) =>
  (world.money.zelks.get(userId) ?? []).reduce((sum, { amount }) => sum + amount, 0);

/** Opens a screen on top: no more than what it hands to its drawing. */
function visit<Shown>(phone: Phone, hook: () => Shown): Screen<Shown> {
  const { navigation, RouteContext } = phone.app;
  // ArenaCreate lies above Home, so that popToTop has somewhere to return to. The reset comes
  // before look, because the hook gets the current route as its context.
  navigation.reset([{ name: 'Home' }, { name: 'ArenaCreate' }]);
  return phone.look(hook, [[RouteContext, navigation.getCurrentRoute()]]);
}

async function restart(phone: Phone) {
  phone.close();
  await phone.open();
  await phone.untilIn();
}

type Forming = { question?: string; onConfirmingDialog: (question: string) => void };
type Paying = { isRegistered: boolean; proceedToPay: () => void };

/** Until the host is in an arena of their own, which is the result. `mishaps`: how often they leave, or the app ends. */
async function openArena(stage: Stage, host: Phone, mishaps: number): Promise<string | undefined> {
  const { random, pass, tell } = stage;
  let draft: Arena | undefined;
  for (let act = 0; act < 15; act += 1) {
    const { ArenaForming, DraftPayment, startArenaForm, navigation } = host.app;
    // Held for the whole round: onCreated and onExit change draft while the screen is up, and the
    // checks below must still know which screen was shown. A draft made in this round is paid for
    // in the next at the earliest.
    const made = draft;
    const screen: Screen<Forming & Paying> = visit(host, () =>
      made
        ? DraftPayment({ draft: made, onExit: () => (draft = undefined) }).props.children[0].props
        : ArenaForming({
            form: startArenaForm('Asha'),
            change: () => undefined,
            onCreated: (created) => (draft = created),
          }).props,
    );
    if (made) screen.shown.proceedToPay();
    else screen.shown.onConfirmingDialog('success');
    await pass(random() * 10_000);
    // With mishaps at 0.07, about 7 rounds in 100 end in a restart. The draft is dropped with the
    // app, so the next round starts from the form again.
    if (random() < mishaps) {
      await restart(host);
      draft = undefined;
      continue;
    }
    if (made && screen.shown.isRegistered) {
      screen.leave();
      return made._id;
    }
    // The host has an arena already, as when the answer to an earlier payment was lost. The id is
    // read from the route after the press, since confirming is what leads there.
    if (screen.shown.question === 'lobbyActive') {
      screen.shown.onConfirmingDialog('lobbyActive');
      const { data } = navigation.getCurrentRoute().params as { data: { mcqId: string } };
      screen.leave();
      return data.mcqId;
    }
    if (random() < mishaps) {
      tell('host: leaves');
      draft = undefined;
      navigation.popToTop();
    }
    screen.leave();
  }
  return undefined;
}

/** A friend looks for the code, and pays. */
async function join({ random, pass, service }: Stage, guest: Phone, mcqId: string) {
  const code = service.world.quizzes.byId.get(mcqId)?.code ?? '';
  for (let act = 0; act < 8; act += 1) {
    const { prizedQuizService, useArenaPayment } = guest.app;
    // This search also checks the round before: a payment that went through shows as
    // hasUserRegistered and ends the loop.
    const [found] = await guest.read(() => prizedQuizService.getQuizArenaCodeSearch(code));
    if (!found || found.hasUserRegistered) return;
    const options = { showPlace: () => undefined, onGone: () => undefined };
    const screen = visit(guest, () => useArenaPayment(found, options));
    screen.shown.proceedToPay();
    await pass(random() * 10_000);
    if (random() < 0.07) await restart(guest);
    else screen.leave();
  }
}

/** The host lets it begin, or calls it off. */
async function decide(
  { random, pass, tell, complain, service }: Stage,
  host: Phone,
  mcqId: string,
  wish: 'startArena' | 'cancelled',
) {
  let isCalledOff = false;
  for (let act = 0; act < 5 && !isCalledOff; act += 1) {
    const { prizedQuizService, useArenaHost } = host.app;
    const read = () => prizedQuizService.getQuizMinimalDetail<Arena>(mcqId);
    // Reading first shows whether the last press took effect. A read that brings nothing, or an
    // arena that has begun, uses up one of the five rounds without a press.
    const quiz = (await host.wait(read()))?.data;
    // The service forgets those that are called off.
    if (!quiz || quiz.hasArenaQuizStarted) continue;
    tell(`host: presses "${wish}"`);
    const screen = visit(host, () =>
      useArenaHost({
        arena: quiz as never,
        readQuiz: async () => (await read()).data as never,
        askPlayer: () => undefined,
        onCancelled: () => (isCalledOff = true),
      }),
    );
    screen.shown.onConfirmingDialog(wish);
    await pass(random() * 15_000);
    if (random() < 0.07) await restart(host);
    else screen.leave();
  }
  if (isCalledOff && !service.world.quizzes.byId.get(mcqId)?.isCancelled)
    complain('an arena is called off, and goes on');
}
