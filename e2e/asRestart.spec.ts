/*
 * Builds one test for each entry in tables of places in the app. An entry gets a scene, prepares
 * the service's world and returns how to reach the place, by a link, by a way of presses or both,
 * along with what happens before the player sees it again: meanwhile for changes from elsewhere,
 * above for what is done in the page itself. The loop at the end signs in the clients, awaits the
 * preparation and hands the result to expectAsRestart. Preparation runs before the place is
 * visited, so whatever should come as a change belongs in meanwhile or above.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { day, iso, minute, nextMidnight, second } from '../service/core/times';
import { levelsOf } from '../service/games/library';
import { lifelinePacks } from '../service/money/lifelinePacks';
import { fingerLevels } from '../service/prep/fingerLevels';
import { progressOf } from '../service/prep/progress';
import { showLevels } from '../service/prep/showLevels';
import { quizathonsAt } from '../service/quizathons/quizathon';
import type { Service } from '../service/startService';
import { signIn, type Client } from '../service/testing/client';
import {
  act,
  addToEvent,
  answerInGame,
  answerInPreparation,
  buyLifelines,
  enterResult,
  firstPracticeQuiz,
  giveZelks,
  joinArena,
  joinEvent,
  openLeague,
  pausePass,
  planQuizzes,
  playLeague,
  playPractice,
  register,
  withdraw,
} from './changes';
import { expectAsRestart, inAnotherApp, type Place } from './expectAsRestart';
import { press } from './hands';
import { prepareLeague } from './prepareLeague';
import { test } from './test';

/**
 * What does the app show that a restart would correct? Each line names a place, how the player comes there, and what
 * changes while they look elsewhere. What they see when they are back is not written down anywhere: it is what a
 * fresh start shows.
 */

type Scene = {
  /**
   * Scenes use it to change the world directly where no request of a client is needed.
   */
  service: Service;
  /** The player's other phone. */
  tablet: Client;
  /**
   * The account that the tablet is signed in to, so changes by this id and changes through the
   * tablet concern the same player.
   */
  userId: string;
  /** Somebody else. */
  friend: Client;
};
/**
 * The key becomes the title of the test. The value is a function, so that nothing is prepared
 * before the world has been reset for that test.
 */
type Places = Record<string, (scene: Scene) => Place | Promise<Place>>;

/**
 * In seconds, as startsInSeconds wants it, whereas minute, second and day from the service are in
 * milliseconds.
 */
const hour = 3600;

/**
 * What is added has to bring its own ampersand: for the id q and '&version=v1' this gives
 * /quiz/q?action=mcq-detail&version=v1.
 */
const detailOf = (mcqId: string, more = '') => `/quiz/${mcqId}?action=mcq-detail${more}`;
const leagueLink = (mcqId: string) => detailOf(mcqId, '&mcqType=daily_prized_quiz_series');
const eventLink = (id: string) => `/quizathon/${id}?action=quizathon-detail`;
/**
 * One after the other, since a press usually opens the screen that holds the next id.
 */
const pressAll = async (page: Page, ...ids: string[]) => {
  for (const id of ids) await press(page, id);
};

const tabs: Places = {
  Home: ({ service, tablet }) => {
    // The quizzes are planned now, but the returned function changes them only when it is called,
    // after the player has seen the first state.
    const { meanwhile } = planQuizzes(service, tablet);
    const league = prepareLeague(service);
    return { meanwhile: () => Promise.all([meanwhile(), register(tablet, league._id)]) };
  },
  'the practice games': ({ service, userId }) => ({
    way: ['landing.tab.practice'],
    meanwhile: () => answerInGame(service, userId, 'true_and_false', 2),
  }),
  'Activity: registered': ({ service, tablet }) => ({
    way: ['landing.tab.activity'],
    ...planQuizzes(service, tablet),
  }),
  'Activity: completed': ({ service, userId }) => {
    // Begun an hour ago and still without a result for the player; the result is what arrives
    // meanwhile.
    const { mcqId } = service.makeQuiz({ title: 'Played', startsInSeconds: -hour });
    return {
      way: ['landing.tab.activity', 'activity.tab.completed'],
      meanwhile: () => enterResult(service, mcqId, userId),
    };
  },
  'Activity: leagues': ({ service, tablet, userId }) => {
    // The player is in the league from the start, so that playing it is the only change.
    const league = openLeague(service, [userId], 1);
    return {
      way: ['landing.tab.activity', 'activity.tab.completed', 'filterMenu', 'popupMenu.1'],
      meanwhile: () => playLeague(service, tablet, league),
    };
  },
  Profile: ({ service, tablet, userId }) => ({
    way: ['landing.tab.profile'],
    meanwhile: async () => {
      // The stored object is changed in place. For a player without statistics the assignment goes
      // to a throwaway object, and the pause of the pass is the change that remains.
      const stats = service.world.profile.stats.get(userId)?.all;
      Object.assign(stats ?? {}, { totalParticipationCount: 17 });
      await pausePass(tablet);
    },
  }),
};

/** Quizzes begin and end, and places in others are taken. */
const letTimePass = (service: Service) => async (page: Page) => {
  const time = 10 * minute;
  // The shift replaces the one before it, so the present offset is added; otherwise the alignment
  // made before each test would be lost. An offset of 45 seconds becomes 645 seconds.
  service.shiftClock(service.world.schedule.clock.offset + time);
  // The page's clock moves by the same ten minutes, so that its countdowns agree with the service.
  await page.clock.fastForward(time);
};

const lists: Places = {
  'the list of quizzes': ({ service, tablet }) => ({
    way: ['home.feature.prizedQuizzes'],
    ...planQuizzes(service, tablet),
  }),
  'the quizzes that the player was in': ({ service, userId }) => {
    const { mcqId } = service.makeQuiz({ title: 'Played', startsInSeconds: -hour });
    return {
      way: ['home.feature.prizedQuizzes', 'prizedQuizzes.status', 'popupMenu.3'],
      meanwhile: () => enterResult(service, mcqId, userId),
    };
  },
  'the list of leagues': ({ service, tablet }) => {
    const league = openLeague(service);
    return { way: ['home.feature.quizLeague'], meanwhile: () => register(tablet, league) };
  },
  'the list of events': ({ service, userId }) => {
    // Asks for the events as of nine days ago and takes the first, so the change concerns an older
    // event and not just the current one.
    const [old] = quizathonsAt(service.clock.now() - 9 * day);
    return {
      way: ['home.feature.quizathon'],
      meanwhile: () => addToEvent(service, old._id, [userId]),
    };
  },
  'the arenas': ({ service, tablet, friend }) => {
    const wish = { mcqType: 'arena', startsInSeconds: hour, participationFeeInInr: 10 };
    // The friend is in the arena already, so that the tablet joins one that has a player.
    const { mcqId } = service.makeQuiz({ players: [friend.by.userId], ...wish });
    return { way: ['home.feature.arena'], meanwhile: () => joinArena(tablet, mcqId) };
  },
  'the duels': ({ service, userId }) => ({
    way: ['home.feature.challenge'],
    // The duel does not exist until the player looks elsewhere, so the list gains an entry rather
    // than changing one.
    meanwhile: () =>
      service.makeQuiz({ mcqType: 'duel', startsInSeconds: -hour, players: [userId] }),
  }),
  'the practice quizzes': ({ service, userId }) => ({
    way: ['landing.tab.practice', 'practice.category.sports'],
    meanwhile: () => playPractice(service, userId),
  }),
  'the bell': ({ service, userId }) => ({
    way: ['home.bell'],
    meanwhile: () => {
      const { lists: bells } = service.world.notifications;
      // The player must have at least one notification, since the new one is a copy of the first
      // with another time.
      const [last, ...others] = bells.get(userId) ?? [];
      const notification = {
        ...last.notification,
        updatedAt: iso(service.clock.now() - 1.5 * hour * second),
      };
      // The new entry goes to the front and is unseen; the others keep their order.
      bells.set(userId, [{ notification, isSeen: false }, last, ...others]);
    },
  }),
  'the friends who have joined': ({ service, userId, friend }) => ({
    way: ['home.invite', 'referral.ring'],
    meanwhile: () => befriend(service, friend, userId),
  }),
};

function befriend({ world }: Service, friend: Client, referredBy: string) {
  // Makes the friend count as invited by the player. Two scenes use it, for the list of friends
  // and for the packs that inviting earns.
  Object.assign(world.accounts.players.get(friend.by.userId) ?? {}, { referredBy });
}

const property: Places = {
  'the balances': ({ tablet }) => ({ way: ['home.wallet'], meanwhile: () => withdraw(tablet) }),
  'the Zelks': ({ tablet, friend }) => ({
    way: ['home.zelks'],
    meanwhile: () => giveZelks(tablet, friend),
  }),
  'the history of the Zelks': ({ tablet, friend }) => ({
    way: ['home.zelks', 'balances.viewAll'],
    meanwhile: () => giveZelks(tablet, friend),
  }),
  'the history of the wallet': ({ tablet }) => ({
    way: ['home.wallet', 'balances.viewAll'],
    meanwhile: () => withdraw(tablet),
  }),
  'the withdrawals': async ({ tablet }) => {
    // The withdrawal is made beforehand, so that the list shows it as open; meanwhile only its
    // outcome changes. The outcome is appended as the first parameter, so the link must not have a
    // query already.
    const { link } = await withdraw(tablet);
    return {
      way: ['home.wallet', 'balances.viewAll', 'history.filter.withdrawals'],
      meanwhile: () => fetch(`${link}?outcome=paid`),
    };
  },
  'the lifelines': ({ tablet }) => ({
    link: '/x?action=lifeline_detail',
    meanwhile: () => buyLifelines(tablet, lifelinePacks[0]._id),
  }),
  'the packs for inviting friends': ({ service, userId, friend }) => ({
    way: ['home.invite'],
    meanwhile: () => befriend(service, friend, userId),
  }),
  'the plan of the pass': ({ tablet }) => ({
    way: ['home.logo'],
    meanwhile: () => pausePass(tablet),
  }),
  'the offers of the pass': ({ service, userId }) => ({
    link: '/x?action=pass_detail',
    // Replaces the player's whole list of offers with this one.
    meanwhile: () => service.world.pass.offers.set(userId, [{ token: 'won', percent: 10 }]),
  }),
  'the settings': ({ tablet, userId }) => ({
    way: ['landing.tab.profile', 'home.settings'],
    // Each request waits for the one before, because the address has to be entered before it can
    // be verified.
    meanwhile: async () => {
      await act(tablet.put('/v1/api/parent/profile/info', { interest: 'chess' }));
      await act(tablet.post('/v1/api/parent/auth/email', { email: 'new@example.com' }));
      await act(tablet.get(`/dev/email/verify?uid=${userId}`));
    },
  }),
};

const details: Places = {
  'a quiz that is brought forward': ({ service, tablet }) => {
    // One call plans all the quizzes, and its one meanwhile changes them all. This scene and the
    // three after it differ only in the quiz that they look at.
    const { moved, meanwhile } = planQuizzes(service, tablet);
    return { link: detailOf(moved), meanwhile };
  },
  'a quiz that is called off': ({ service, tablet }) => {
    const { off, meanwhile } = planQuizzes(service, tablet);
    return { link: detailOf(off), meanwhile };
  },
  'a quiz that fills up': ({ service, tablet }) => {
    const { full, meanwhile } = planQuizzes(service, tablet);
    return { link: detailOf(full), meanwhile };
  },
  'a quiz that the player has joined on the tablet': ({ service, tablet }) => {
    const { joined, meanwhile } = planQuizzes(service, tablet);
    return { link: detailOf(joined), meanwhile };
  },
  'a league': ({ service, tablet }) => {
    const league = openLeague(service);
    const meanwhile = async () => {
      // Registration comes first: the league was opened without players, and the tablet can play
      // only what it has joined.
      await register(tablet, league);
      await playLeague(service, tablet, league);
    };
    return { link: leagueLink(league), meanwhile };
  },
  'the categories of a league': ({ service, tablet, userId }) => {
    // Here the player is in from the start, as the button has to lead to the categories and not to
    // a registration.
    const league = openLeague(service, [userId]);
    return {
      link: leagueLink(league),
      way: ['leagueDetail.button'],
      meanwhile: () => playLeague(service, tablet, league),
    };
  },
  'an event': ({ service, tablet, userId }) => {
    // The second event of those at the present time; the boards and the registration for all of an
    // event use the same one.
    const [, { _id }] = quizathonsAt(service.clock.now());
    const meanwhile = async () => {
      await joinEvent(tablet, _id);
      // Its first result.
      enterResult(service, addToEvent(service, _id), userId);
    };
    return { link: eventLink(_id), meanwhile };
  },
  'a practice quiz': ({ service, userId }) => ({
    link: detailOf(firstPracticeQuiz(service)._id, '&version=v1'),
    meanwhile: () => playPractice(service, userId),
  }),
};

const boards: Places = {
  'the board of a quiz': ({ service, userId, friend }) => {
    const { mcqId } = service.makeQuiz({ startsInSeconds: -hour });
    // The player's own result is there beforehand, so the board is not empty at first and the
    // friend's result has to join it.
    enterResult(service, mcqId, userId);
    return {
      link: detailOf(mcqId),
      way: ['quizDetail.leaderboard'],
      meanwhile: () => enterResult(service, mcqId, friend.by.userId),
    };
  },
  'the board of a practice quiz': ({ service, userId, friend }) => {
    playPractice(service, userId);
    return {
      link: detailOf(firstPracticeQuiz(service)._id, '&version=v1'),
      way: ['practiceQuiz.leaderboard'],
      meanwhile: () => playPractice(service, friend.by.userId),
    };
  },
  'the board of a league': async ({ service, tablet, userId, friend }) => {
    // Both must be in the league, since the tablet plays it now and the friend meanwhile.
    const league = openLeague(service, [userId, friend.by.userId]);
    await playLeague(service, tablet, league);
    return {
      link: leagueLink(league),
      way: ['leagueDetail.tab.leaderboard'],
      meanwhile: () => playLeague(service, friend, league),
    };
  },
  'the board of an event': ({ service, userId, friend }) => {
    const [, { _id }] = quizathonsAt(service.clock.now());
    const mcqId = addToEvent(service, _id);
    enterResult(service, mcqId, userId);
    return {
      link: eventLink(_id),
      way: ['quizathonDetail.tab.leaderboard', 'quizathonDetail.board.user.viewAll'],
      meanwhile: () => enterResult(service, mcqId, friend.by.userId),
    };
  },
  'the board of the organisers': ({ service, tablet }) => {
    // No quiz and no result are needed, because this board counts registrations.
    const [, { _id }] = quizathonsAt(service.clock.now());
    return {
      link: eventLink(_id),
      way: ['quizathonDetail.tab.leaderboard', 'quizathonDetail.board.registrationCount.viewAll'],
      meanwhile: () => joinEvent(tablet, _id),
    };
  },
};

const ladders: Places = {
  'a level of a game': ({ service, userId }) => ({
    way: ['landing.tab.practice', 'practice.game.synonyms', 'ladder.level.1'],
    meanwhile: () => answerInGame(service, userId, 'guess_the_synonym', 1),
  }),
  'a level of the show': ({ service, userId }) => ({
    way: ['landing.tab.prepare', 'prepare.game.kbc', 'show.level.1'],
    // This and the other two level scenes stay inside level 1 and change its answers, while the
    // scenes further down look at the list of levels.
    meanwhile: () => answerInPreparation(service, userId, 'kaun_banega_crorepati', showLevels),
  }),
  'a level of fastest finger first': ({ service, userId }) => ({
    way: ['landing.tab.prepare', 'prepare.game.fastestFinger', 'ladder.level.1'],
    meanwhile: () => answerInPreparation(service, userId, 'fastest_finger_first', fingerLevels),
  }),
  'the levels of a game': ({ service, userId }) => ({
    way: ['landing.tab.practice', 'practice.game.trueOrFalse'],
    meanwhile: () => answerInGame(service, userId, 'true_and_false', 2),
  }),
  'the levels of the show': ({ service, userId }) => ({
    way: ['landing.tab.prepare', 'prepare.game.kbc'],
    meanwhile: () => {
      // Sets the level without any answers. This relies on progressOf returning the object that
      // the world keeps; on a copy the assignment would change nothing.
      progressOf(service.world, userId, 'kaun_banega_crorepati').quizLevel = 2;
    },
  }),
  'the levels of fastest finger first': ({ service, userId }) => ({
    way: ['landing.tab.prepare', 'prepare.game.fastestFinger'],
    meanwhile: () => {
      progressOf(service.world, userId, 'fastest_finger_first').quizLevel = 2;
    },
  }),
  'the levels of an exam': ({ service, userId }) => ({
    way: ['landing.tab.prepare', 'prepare.game.ssc', 'exam.paper.GA'],
    meanwhile: () => {
      progressOf(service.world, userId, 'ssc_cgl_tier_one_general_awareness').quizLevel = 2;
    },
  }),
};

/** The player does it, on a screen above. */
const ownActs: Places = {
  'Activity, after the first registration': ({ service, userId }) => {
    const { entries } = service.world.quizzes;
    // Takes the player out of every quiz, so that the list is empty and offers the button to the
    // quizzes. Setting a key that exists neither moves nor adds an entry, so the loop over the
    // same map still ends.
    for (const [id, all] of entries)
      entries.set(
        id,
        all.filter((one) => one.userId !== userId),
      );
    const { mcqId } = service.makeQuiz({ startsInSeconds: hour });
    return {
      way: ['landing.tab.activity'],
      above: (page) =>
        pressAll(page, 'toQuizzes', `prizedQuiz.${mcqId}.button`, 'registered.close'),
    };
  },
  'Activity, after a pause of the pass': ({ service, userId }) => {
    const now = service.clock.now();
    // Twelve hours after the next midnight, whatever the time of the test. With 10,790 seconds
    // left of today that is 10,790 + 43,200 = 53,990 seconds. The quiz thus falls on the day after
    // the pause is made.
    const startsInSeconds = (nextMidnight(now) - now) / 1000 + 12 * hour;
    service.makeQuiz({ startsInSeconds: Math.round(startsInSeconds), players: [userId] });
    return {
      way: ['landing.tab.activity'],
      above: async (page) => {
        await pressAll(page, 'home.logo', 'purchasedPlan.pause', 'pauseMembership.pause');
        // A press does not wait for its effect. The date of resumption shows that the pause has
        // gone through before the player returns.
        await page.getByTestId('purchasedPlan.resumesOn').waitFor();
      },
    };
  },
  'Home, after a registration': ({ service }) => {
    const { mcqId } = service.makeQuiz({ startsInSeconds: hour });
    return { above: (page) => pressAll(page, `quizCard.${mcqId}.button`, 'registered.close') };
  },
  'the list of quizzes, after a registration': ({ service }) => {
    const { mcqId } = service.makeQuiz({ startsInSeconds: hour });
    return {
      way: ['home.feature.prizedQuizzes'],
      above: (page) =>
        pressAll(page, `prizedQuiz.${mcqId}`, 'quizDetail.button', 'registered.close'),
    };
  },
  'an event, after a registration for all of it': ({ service }) => ({
    link: eventLink(quizathonsAt(service.clock.now())[1]._id),
    above: (page) =>
      pressAll(page, 'quizathonDetail.registerAll', 'payment.pay', 'registered.close'),
  }),
  'the arenas, after joining one': ({ service, friend }) => {
    const wish = { mcqType: 'arena', startsInSeconds: hour, participationFeeInInr: 10 };
    const { mcqId } = service.makeQuiz({ players: [friend.by.userId], ...wish });
    return {
      way: ['home.feature.arena'],
      above: (page) =>
        pressAll(
          page,
          `arena.${mcqId}.button`,
          'arenaPayment.jx_wallet',
          'payment.pay',
          'lobby.close',
        ),
    };
  },
  'Profile, after buying lifelines': () => ({
    way: ['landing.tab.profile'],
    above: (page) =>
      pressAll(
        page,
        ...['profile.lifelines', 'lifelines.buy', 'lifelinePacks.pack.20', 'lifelinePacks.choose'],
        ...['payment.pay', 'lifelinePacks.close'],
      ),
  }),
  'the balances, after a withdrawal was cancelled': async ({ tablet }) => {
    // Made on the tablet in advance, so the balances are first seen with the withdrawal still
    // open.
    const { _id } = await withdraw(tablet);
    return {
      way: ['home.wallet'],
      above: async (page) => {
        await pressAll(page, 'balances.viewAll', 'history.filter.withdrawals');
        await press(page, `payoutLink.${_id}.cancel`);
        // Waits for the new state on the entry itself, so that the player does not go back before
        // the cancellation is done.
        await page.getByTestId(`payoutLink.${_id}`).getByText('CANCELLED').waitFor();
      },
    };
  },
  'the levels of a game, after an answer': () => ({
    way: ['landing.tab.practice', 'practice.game.synonyms'],
    above: async (page) => {
      await pressAll(page, 'ladder.level.1', 'grid.question.1');
      // The answer is read from the service's own library and spelt letter by letter. Several
      // tiles may bear the same letter, and first() picks one where a plain click would fail.
      for (const letter of levelsOf('guess_the_synonym')[0].questions[0].answer) {
        await page.getByTestId(`letters.tile.${letter}`).first().click();
      }
      await page.getByTestId('letters.won').waitFor();
    },
  }),
};

/**
 * Nothing happens in these scenes except that time passes, for the service and the page alike. The
 * quiz in the last one begins after 120 seconds, so the player returns 480 seconds after its
 * start.
 */
const later: Places = {
  'Home, ten minutes later': ({ service }) => ({ meanwhile: letTimePass(service) }),
  'the list of quizzes, ten minutes later': ({ service }) => ({
    way: ['home.feature.prizedQuizzes'],
    meanwhile: letTimePass(service),
  }),
  'a quiz that has ended meanwhile': ({ service }) => ({
    link: detailOf(service.makeQuiz({ startsInSeconds: 2 * 60, bots: 20 }).mcqId),
    meanwhile: letTimePass(service),
  }),
};

/**
 * Reuses scenes from above and adds the trip to another app; their meanwhile stays. A scene reused
 * like this must return its place directly, because spreading a promise would yield none of its
 * fields.
 */
const fromAnotherApp: Places = {
  'Activity, from another app': (scene) => ({
    ...tabs['Activity: registered'](scene),
    above: inAnotherApp,
  }),
  'a quiz, from another app': (scene) => ({
    ...details['a quiz that is called off'](scene),
    above: inAnotherApp,
  }),
};

// Banners that turn by themselves would show one thing now and another then.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

// The shift lands ten seconds past the next whole minute: at 12:00:25 it is 60 + 10 − 25 = 45
// seconds, which gives 12:01:10. It lies between 10 and 70 seconds, so time never goes backwards.
test.beforeEach(({ service }) => {
  service.reset();
  // Only what is named here changes. Quizzes begin at whole minutes: none is near.
  service.shiftClock(minute + 10 * second - (Date.now() % minute));
  // Stopped after the shift, so that time differs between the two looks only where a scene moves
  // it.
  service.stopClock();
});

/**
 * Names must differ across all the tables: of two equal ones the later would replace the earlier,
 * and a test would vanish without a word.
 */
const places = {
  ...{ ...tabs, ...lists, ...property, ...details },
  ...{ ...boards, ...ladders, ...ownActs, ...later, ...fromAnotherApp },
};

for (const [name, prepare] of Object.entries(places)) {
  test(name, async ({ page, service }) => {
    // Promise.all keeps the order, so the first demo player gets the tablet and the second is the
    // friend.
    const [tablet, friend] = await Promise.all(demoPlayers.map((one) => signIn(service, one)));
    const { userId } = tablet.by;
    // The scene is awaited whether or not its function is asynchronous, so the world is ready
    // before the page is first used.
    await expectAsRestart(page, await prepare({ service, tablet, userId, friend }));
  });
}
