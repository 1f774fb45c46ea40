import type { Road, Stage } from '../play';
import { pick } from '../random';
import { openScreen, type DuelScreen } from '../parts/duelScreens';

const CATEGORY = 'sports';

/** So long after the lines are good, the last dead connection has been noticed and opened anew. */
const CALLED = 45_000;

/** A duel begins ten seconds after it is made: by then it has been heard of. */
const HEARD_OF = 5_000;

/** Two players ask each other for duels or search, play them, leave, and are thrown out. */
export const duels: Road = async (stage) => {
  const { random, pass, now, tell } = stage;
  const both = [await takePlayer(stage, '9000000001'), await takePlayer(stage, '9000000002')];
  const [aarav, diya] = both;

  const goOn = async (ms: number, isKeen: boolean) => {
    for (const end = now() + ms; now() < end; await pass(1_000)) {
      both.forEach((player) => player.act());
      if (!isKeen) continue;
      if (random() < 0.05) aarav.wish(diya);
      if (random() < 0.05) diya.wish(aarav);
      if (random() < 0.01) await pick(random, both).reopen();
      if (random() < 0.02) pick(random, both).phone.line.breakConnections();
    }
  };

  stage.spoilLines();
  await goOn(60_000 + random() * 240_000, true);
  tell('--- the lines are good again');
  both.forEach(({ phone }) => phone.line.become('good'));
  await goOn(CALLED, false);
  // Whoever has just woken their phone sees another screen.
  both.forEach((player) => player.act());
  both.forEach((player) => player.checkCall());
  await goOn(210_000, false);
  both.forEach((player) => player.checkEnd());
};

async function takePlayer(stage: Stage, number: string) {
  const { random, service, now, complain } = stage;
  const phone = await stage.takePhone(`phone of ${number}`);
  await phone.signIn(number);
  phone.app.navigation.reset([{ name: 'Home' }]);
  const { userId, name } = phone.player();
  /** Duels that the player wants no more. */
  const given = new Set<string>();
  let screen: DuelScreen | undefined;

  const findOpenDuel = () =>
    [...service.world.quizzes.byId.values()].find(
      ({ _id, kind, startsAt, endsAt }) =>
        kind === 'duel' &&
        startsAt < now() + HEARD_OF &&
        endsAt > now() &&
        service.world.quizzes.entries.get(_id)?.some((entry) => entry.userId === userId),
    );
  const complainOf = (words: string) => complain(`${name} ${words}`);
  phone.onMessage(({ message }) => {
    const isGone = message === 'Sorry! Challenge request has Timed out.';
    const open = isGone && findOpenDuel();
    // Against somebody of the house there is only one.
    const isOfBoth = open && service.world.quizzes.entries.get(open._id)?.length === 2;
    if (isOfBoth) complainOf('reads that the request is gone, and is in its duel');
  });

  /** Whatever calls the player is taken up, mostly. */
  function answerCall() {
    const { challengeRequests } = phone.app;
    const offer = challengeRequests.get();
    const chance = random();
    if (!offer || chance > 0.4) return;
    if (offer.phase === 'requested') {
      if (chance < 0.3) void challengeRequests.accept();
      else if (chance < 0.35) void challengeRequests.reject();
      else challengeRequests.hide();
    }
    if (offer.phase === 'accepted' && chance < 0.01) void challengeRequests.reject();
    if (offer.phase === 'duelIsMade') {
      if (chance < 0.37) return challengeRequests.joinDuel();
      given.add(offer.duel._id);
      challengeRequests.hide();
    }
  }

  return {
    phone,
    userId,
    name,

    /** What a player does in a second. */
    act() {
      const route = phone.app.navigation.getCurrentRoute();
      if (screen?.key !== route.key) {
        screen?.close();
        screen = openScreen({ stage, phone, giveUp: (duelId) => void given.add(duelId) });
      }
      screen.act();
      answerCall();
    },

    /** Whoever has nothing to do asks the other, or looks for somebody. */
    wish(other: { userId: string; name: string }) {
      const { appState, navigation, challengeAgain } = phone.app;
      if (!appState.getUser() || navigation.getCurrentRoute().name !== 'Home') return;
      if (random() < 0.5) void challengeAgain({ userId: other.userId, userName: other.name });
      else navigation.push('ChallengeSearchController', { data: { category: CATEGORY } });
    },

    async reopen() {
      screen = undefined;
      phone.close();
      await phone.open();
    },

    /** Whoever is in a duel that can still be played knows of it. */
    checkCall() {
      const open = findOpenDuel();
      if (!open || given.has(open._id) || screen?.duelId === open._id) return;
      const offer = phone.app.challengeRequests.get();
      if (offer?.phase !== 'duelIsMade') complainOf('is in a duel, and nobody calls them to it');
    },

    checkEnd() {
      if (screen?.duelId) complainOf('waits for the end of a duel that is over');
      const { challengeRequests, navigation } = phone.app;
      const isSearching = navigation.getCurrentRoute().name === 'ChallengeSearchController';
      if (isSearching || challengeRequests.get()?.phase === 'accepted')
        complainOf('waits for a duel for ever');
      const known = phone.app.generalSlice.get().vnrRating;
      const own = service.world.accounts.players.get(userId)?.rating;
      if (known !== own) complainOf(`reads the rating ${known} in place of ${own}`);
    },
  };
}
