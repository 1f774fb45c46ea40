import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import { day, iso, minute, second } from '../service/core/times';
import { levelsOf } from '../service/games/library';
import { progressOf as gameProgressOf } from '../service/games/progress';
import type { LeagueEntry } from '../service/leagues/league';
import { keepAttempt } from '../service/practice/attempts';
import { practiceQuizzesIn } from '../service/practice/quizzes';
import { progressOf } from '../service/prep/progress';
import { quizathonsAt } from '../service/quizathons/quizathon';
import type { QuizWish } from '../service/quizzes/madeQuiz/makeQuiz';
import { pastAnswer } from '../service/quizzes/seeds';
import type { Service } from '../service/startService';
import { signIn as signInBeside, type Client } from '../service/testing/client';
import { expectAsRestart, type Place } from './expectAsRestart';
import { expect, test } from './test';

/**
 * What does the app show that a restart would correct? A player opens a place, goes on to another screen, and
 * things change meanwhile: at the operators', at friends', on the player's own tablet. Back at the place they see
 * what a fresh start shows there, whatever that is.
 */

const [aarav, diya] = demoPlayers;
const hour = 3600;
const mcq = '/v1/api/user/mcq';

const idOf = ({ world }: Service, { mobileNumber }: typeof aarav) =>
  playerWithNumber(world, mobileNumber)?._id ?? '';

/** A friend, or the player's other phone, does something; and it is done. */
async function act(reply: ReturnType<Client['post']>) {
  const { status, data } = await reply;
  expect(['success', 'fetched']).toContain(status);
  return data;
}

const register = (player: Client, mcqId: string) =>
  act(player.post(`${mcq}/register`, { mcqId, paymentPlatform: 'jx_wallet' }));

/** Somebody has answered all questions of a quiz that is over. */
function enterResult({ world }: Service, mcqId: string, userId: string) {
  const { byId, entries } = world.quizzes;
  const quiz = byId.get(mcqId);
  const answers = quiz?.questionIds.map((_, index) => pastAnswer(quiz, index, true)) ?? [];
  const others = entries.get(mcqId)?.filter((entry) => entry.userId !== userId) ?? [];
  const registeredAt = quiz?.opensAt ?? 0;
  entries.set(mcqId, [...others, { userId, registeredAt, paid: 0, answers, lifelines: [] }]);
}

/** One quiz is brought forward, one called off, the third fills up, and the player is in the fourth. */
function makeChangingQuizzes(service: Service, tablet: Client) {
  const players = [idOf(service, aarav)];
  const make = (title: string, hours: number, wish: QuizWish) =>
    service.makeQuiz({ title, startsInSeconds: hours * hour, ...wish }).mcqId;
  const moved = make('Brought forward', 5, { players });
  const off = make('Called off', 6, { players });
  const full = make('Full', 7, { maxAllowedRegistrations: 1 });
  const wanted = make('Wanted', 8, { participationFeeInInr: 25 });
  const meanwhile = async () => {
    service.changeQuiz({ mcqId: moved, startsInSeconds: 2 * hour });
    service.changeQuiz({ mcqId: off, isCancelled: true });
    await register(await signInBeside(service, diya), full);
    await register(tablet, wanted);
  };
  return { moved, off, full, wanted, meanwhile };
}

function makeLeague(service: Service, players: string[] = []) {
  const wish = { title: 'Open League', startsInSeconds: -2 * hour, participationFeeInInr: 20 };
  return service.makeQuiz({ mcqType: 'daily_prized_quiz_series', players, ...wish }).mcqId;
}

/** A category of a league, from its choice to the last answer. */
async function playLeague({ world }: Service, player: Client, mcqId: string) {
  await act(player.post(`${mcq}/daily_series/create`, { mcqId, questionCategory: 'sports' }));
  const quiz = world.quizzes.byId.get(mcqId);
  const entries: LeagueEntry[] = world.quizzes.entries.get(mcqId) ?? [];
  const entry = entries.find(({ userId }) => userId === player.by.userId);
  for (const play of entry?.leaguePlays ?? []) {
    if (quiz) play.answers = play.questionIds.map((_, index) => pastAnswer(quiz, index, true));
  }
}

/** A quiz of an hour ago within an event. */
function addToEvent(service: Service, quizathonId: string, players: string[] = []) {
  const { mcqId } = service.makeQuiz({ title: 'Of the event', startsInSeconds: -hour, players });
  Object.assign(service.world.quizzes.byId.get(mcqId) ?? {}, { quizathonId });
  return mcqId;
}

const detailOf = (mcqId: string, more = '') => `/quiz/${mcqId}?action=mcq-detail${more}`;
const leagueLink = (mcqId: string) => detailOf(mcqId, '&mcqType=daily_prized_quiz_series');
const eventLink = (id: string) => `/quizathon/${id}?action=quizathon-detail`;

const climbGame = ({ world }: Service) => {
  const { questions } = levelsOf('true_and_false')[1];
  const answered = [questions[0].questionId];
  Object.assign(gameProgressOf(world, idOf({ world } as Service, aarav), 'true_and_false'), {
    quizLevel: 2,
    runs: { 2: { answered, right: answered, lifelines: [] } },
  });
};

const playPractice = ({ world }: Service) => {
  const [quiz] = practiceQuizzesIn(world, 'sports');
  const responses = quiz.questionsIn('en').map(({ questionId, correctOptions }) => ({
    questionId,
    optionIds: correctOptions.map(({ optionId }) => optionId),
    skipped: false,
    timeTaken: 2,
  }));
  const attempt = { responses, totalTimeTakenInSeconds: 20, isFinal: true };
  keepAttempt(world, quiz._id, idOf({ world } as Service, aarav), attempt);
};

type Prepare = (service: Service, tablet: Client) => Place | Promise<Place>;

const tabs: Record<string, Prepare> = {
  Home: (service, tablet) => makeChangingQuizzes(service, tablet),
  'the practice games': (service) => ({
    way: ['landing.tab.practice'],
    meanwhile: () => climbGame(service),
  }),
  'Activity: registered': (service, tablet) => ({
    way: ['landing.tab.activity'],
    ...makeChangingQuizzes(service, tablet),
  }),
  'Activity: completed': (service) => {
    const { mcqId } = service.makeQuiz({ title: 'Played', startsInSeconds: -hour });
    return {
      way: ['landing.tab.activity', 'activity.tab.completed'],
      meanwhile: () => enterResult(service, mcqId, idOf(service, aarav)),
    };
  },
  'Activity: leagues': async (service, tablet) => {
    const league = makeLeague(service, [tablet.by.userId]);
    Object.assign(Object(service.world.quizzes.byId.get(league)).league, { playsAllowed: 1 });
    return {
      way: ['landing.tab.activity', 'activity.tab.completed', 'filterMenu', 'popupMenu.1'],
      meanwhile: () => playLeague(service, tablet, league),
    };
  },
  Profile: (service, tablet) => ({
    way: ['landing.tab.profile'],
    meanwhile: async () => {
      const stats = service.world.profile.stats.get(tablet.by.userId);
      Object.assign(stats?.all ?? {}, { totalParticipationCount: 17 });
      await act(tablet.put('/v1/api/user/pass/membership/pause', { pauseForDays: 3 }));
    },
  }),
};

const lists: Record<string, Prepare> = {
  'the list of quizzes': (service, tablet) => ({
    way: ['home.feature.prizedQuizzes'],
    ...makeChangingQuizzes(service, tablet),
  }),
  'the list of leagues': (service, tablet) => {
    const league = makeLeague(service);
    return {
      way: ['home.feature.quizLeague'],
      meanwhile: () => register(tablet, league),
    };
  },
  'the list of events': (service, tablet) => {
    const old = quizathonsAt(service.clock.now() - 9 * day)[0]._id;
    return {
      way: ['home.feature.quizathon'],
      meanwhile: () => addToEvent(service, old, [tablet.by.userId]),
    };
  },
  'the arenas': (service, tablet) => {
    const host = [idOf(service, diya)];
    const wish = { mcqType: 'arena', startsInSeconds: hour, participationFeeInInr: 10 };
    const { mcqId } = service.makeQuiz({ title: 'Joined', players: host, ...wish });
    return {
      way: ['home.feature.arena'],
      meanwhile: () =>
        act(tablet.post(`${mcq}/arena/quiz/register`, { mcqId, paymentPlatform: 'jx_wallet' })),
    };
  },
  'the duels': (service, tablet) => ({
    way: ['home.feature.challenge'],
    meanwhile: () =>
      service.makeQuiz({ mcqType: 'duel', startsInSeconds: -hour, players: [tablet.by.userId] }),
  }),
  'the practice quizzes': (service) => ({
    way: ['landing.tab.practice', 'practice.category.sports'],
    meanwhile: () => playPractice(service),
  }),
  'the bell': ({ world, clock }, tablet) => ({
    way: ['home.bell'],
    meanwhile: () => {
      const earlier = world.notifications.lists.get(tablet.by.userId) ?? [];
      const notification = { ...earlier[0].notification, updatedAt: iso(clock.now()) };
      world.notifications.lists.set(tablet.by.userId, [
        { notification, isSeen: false },
        ...earlier,
      ]);
    },
  }),
  'the friends who have joined': (service, tablet) => ({
    way: ['home.invite', 'referral.ring'],
    meanwhile: () => {
      const friend = service.world.accounts.players.get(idOf(service, diya));
      Object.assign(friend ?? {}, { referredBy: tablet.by.userId });
    },
  }),
};

const money: Record<string, Prepare> = {
  'balance and history': (_service, tablet) => ({
    way: ['home.wallet'],
    meanwhile: () => act(tablet.post('/v1/api/user/payment/payout/link/create', { amount: 50 })),
  }),
  'the history of the wallet': (_service, tablet) => ({
    way: ['home.wallet', 'balances.viewAll'],
    meanwhile: () => act(tablet.post('/v1/api/user/payment/payout/link/create', { amount: 50 })),
  }),
  'the withdrawals': async (_service, tablet) => {
    const withdraw = () =>
      act(tablet.post('/v1/api/user/payment/payout/link/create', { amount: 50 }));
    const { link } = await withdraw();
    return {
      way: ['home.wallet', 'balances.viewAll', 'history.filter.withdrawals'],
      meanwhile: () => fetch(`${link}?outcome=paid`),
    };
  },
  lifelines: (service, tablet) => ({
    link: '/x?action=lifeline_detail',
    meanwhile: async () => {
      const path = '/v1/api/user/mcq/lifeline_pack';
      const { lifelinePacks } = await act(tablet.get(`${path}/all/get`));
      const lifelinePackId = lifelinePacks[0]._id;
      await act(tablet.post(`${path}/new/buy`, { lifelinePackId, paymentPlatform: 'jx_wallet' }));
    },
  }),
  'the plan of the pass': (_service, tablet) => ({
    way: ['home.logo'],
    meanwhile: () => act(tablet.put('/v1/api/user/pass/membership/pause', { pauseForDays: 3 })),
  }),
  'the offers of the pass': ({ world }, tablet) => ({
    link: '/x?action=pass_detail',
    meanwhile: () => world.pass.offers.set(tablet.by.userId, [{ token: 'won', percent: 10 }]),
  }),
  settings: (_service, tablet) => ({
    way: ['landing.tab.profile', 'home.settings'],
    meanwhile: async () => {
      const more = { gender: 'female', interest: 'chess' };
      await act(tablet.put('/v1/api/parent/profile/info', more));
      const [path, mobileNumber] = ['/v2/api/parent/mobile/verification', '9000000077'];
      await tablet.get(`${path}/init?mn=${mobileNumber}`);
      await act(tablet.put(`${path}/verify`, { mobileNumber, otp: '1234' }));
    },
  }),
};

const details: Record<string, Prepare> = {
  'a quiz that is brought forward': (service, tablet) => {
    const { moved, meanwhile } = makeChangingQuizzes(service, tablet);
    return { link: detailOf(moved), meanwhile };
  },
  'a quiz that is called off': (service, tablet) => {
    const { off, meanwhile } = makeChangingQuizzes(service, tablet);
    return { link: detailOf(off), meanwhile };
  },
  'a quiz that fills up': (service, tablet) => {
    const { full, meanwhile } = makeChangingQuizzes(service, tablet);
    return { link: detailOf(full), meanwhile };
  },
  'a quiz that the tablet is in': (service, tablet) => {
    const { wanted, meanwhile } = makeChangingQuizzes(service, tablet);
    return { link: detailOf(wanted), meanwhile };
  },
  'a league': (service, tablet) => {
    const league = makeLeague(service);
    const meanwhile = async () => {
      await register(tablet, league);
      await playLeague(service, tablet, league);
    };
    return { link: leagueLink(league), meanwhile };
  },
  'an event before its first result': (service, tablet) => {
    const next = quizathonsAt(service.clock.now())[1]._id;
    return {
      link: eventLink(next),
      meanwhile: async () => {
        enterResult(service, addToEvent(service, next), tablet.by.userId);
        const wish = { quizathonId: next, paymentPlatform: 'jx_wallet' };
        await act(tablet.post(`${mcq}/quizathon/prized/register`, wish));
      },
    };
  },
  'a practice quiz': (service) => ({
    link: detailOf(practiceQuizzesIn(service.world, 'sports')[0]._id, '&version=v1'),
    meanwhile: () => playPractice(service),
  }),
};

const boards: Record<string, Prepare> = {
  'the board of a quiz': (service, tablet) => {
    const { mcqId } = service.makeQuiz({ startsInSeconds: -hour });
    enterResult(service, mcqId, tablet.by.userId);
    return {
      link: detailOf(mcqId),
      way: ['quizDetail.leaderboard'],
      meanwhile: () => enterResult(service, mcqId, idOf(service, diya)),
    };
  },
  'the board of a league': async (service, tablet) => {
    const friend = await signInBeside(service, diya);
    const league = makeLeague(service, [tablet.by.userId, friend.by.userId]);
    await playLeague(service, tablet, league);
    return {
      link: leagueLink(league),
      way: ['leagueDetail.tab.leaderboard'],
      meanwhile: () => playLeague(service, friend, league),
    };
  },
  'the board of an event': (service, tablet) => {
    const last = quizathonsAt(service.clock.now())[2]._id;
    const mcqId = addToEvent(service, last);
    return {
      link: eventLink(last),
      way: ['quizathonDetail.tab.leaderboard', 'quizathonDetail.board.user.viewAll'],
      meanwhile: () => enterResult(service, mcqId, tablet.by.userId),
    };
  },
};

const ladders: Record<string, Prepare> = {
  'the levels of a game': (service) => ({
    way: ['landing.tab.practice', 'practice.game.trueOrFalse'],
    meanwhile: () => climbGame(service),
  }),
  'the levels of the show': ({ world }, tablet) => ({
    way: ['landing.tab.prepare', 'prepare.game.kbc'],
    meanwhile: () => (progressOf(world, tablet.by.userId, 'kaun_banega_crorepati').quizLevel = 2),
  }),
  'the levels of an exam': ({ world }, tablet) => ({
    way: ['landing.tab.prepare', 'prepare.game.ssc', 'exam.paper.GA'],
    meanwhile: () => {
      const paper = 'ssc_cgl_tier_one_general_awareness';
      progressOf(world, tablet.by.userId, paper).quizLevel = 2;
    },
  }),
};

test.beforeEach(({ service }) => {
  service.reset();
  // Only what is named here changes. Quizzes begin at whole minutes: none is near.
  service.shiftClock(minute + 10 * second - (Date.now() % minute));
  service.stopClock();
});

for (const [place, prepare] of Object.entries({
  ...tabs,
  ...lists,
  ...money,
  ...details,
  ...boards,
  ...ladders,
})) {
  test(place, async ({ page, service }) => {
    const tablet = await signInBeside(service, aarav);
    await expectAsRestart(page, await prepare(service, tablet));
  });
}
