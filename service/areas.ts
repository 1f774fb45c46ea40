/**
 * Everything the service is made of. To add an area: make a folder with `state.ts` (its collections),
 * `routes.ts` (its calls), `rules/` (plain functions) and, if it begins with something, `seeds.ts`;
 * then name its state in `emptyWorld` and its parts in `areas`.
 */
import { forgetCode } from './accounts/codes';
import { accountCalls } from './accounts/routes';
import { seedPlayers } from './accounts/seeds';
import { emptyAccounts } from './accounts/state';
import { appCalls } from './app/routes';
import { emptyApp } from './app/state';
import { arenaArea } from './arenas/area';
import { emptyArenas } from './arenas/state';
import type { Area } from './core/area';
import { emptySchedule } from './core/schedule';
import { duelArea } from './duels/area';
import { emptyDuels } from './duels/state';
import { leagueCalls } from './leagues/routes';
import { expireZelks } from './money/books';
import { closeBooks, moneyDeliveries, rewardReferral } from './money/deliveries';
import { closeOrder, deliverOrder } from './money/orders';
import { moneyCalls } from './money/routes';
import { seedMoney } from './money/seeds';
import { emptyMoney } from './money/state';
import { forgetNotifications } from './notifications/notify';
import { notificationCalls } from './notifications/routes';
import { emptyNotifications } from './notifications/state';
import { endPause, forgetMember, passDeliveries } from './pass/passes';
import { passCalls } from './pass/routes';
import { seedPass } from './pass/seeds';
import { emptyPass } from './pass/state';
import { addProgress, creditAchievements } from './profile/progress';
import { profileCalls } from './profile/routes';
import { seedProfiles } from './profile/seeds';
import { emptyProfile } from './profile/state';
import { forgetProfile } from './profile/uploads';
import { quizAreas } from './quizzes/area';
import { categoryCalls } from './questions/categoryRoutes';
import { quizathonArea } from './quizathons/area';
import { emptyQuizathons } from './quizathons/state';
import { emptyQuizzes } from './quizzes/state';
import { wheelCalls } from './wheel/routes';
import { emptyWheel } from './wheel/state';

/** All that the service remembers: plain records in lists, and in maps by id. */
export const emptyWorld = () => ({
  schedule: emptySchedule(),
  app: emptyApp(),
  accounts: emptyAccounts(),
  notifications: emptyNotifications(),
  money: emptyMoney(),
  pass: emptyPass(),
  profile: emptyProfile(),
  wheel: emptyWheel(),
  quizzes: emptyQuizzes(),
  duels: emptyDuels(),
  quizathons: emptyQuizathons(),
  arenas: emptyArenas(),
});

export type World = ReturnType<typeof emptyWorld>;

/** The worlds to begin with. Seeds run for `everyday` only. */
export const worldNames = ['everyday', 'empty'] as const;
export type WorldName = (typeof worldNames)[number];

export const areas: Area[] = [
  { calls: appCalls },
  { calls: accountCalls, jobs: { forgetCode }, seed: seedPlayers },
  { calls: notificationCalls, hears: { accountDeleted: forgetNotifications } },
  {
    calls: moneyCalls,
    jobs: { closeOrder, deliverOrder, expireZelks },
    deliveries: moneyDeliveries,
    hears: { friendReferred: rewardReferral, accountDeleted: closeBooks },
    seed: seedMoney,
  },
  {
    calls: passCalls,
    jobs: { endPause },
    deliveries: passDeliveries,
    hears: { accountDeleted: forgetMember },
    seed: seedPass,
  },
  {
    calls: profileCalls,
    hears: {
      signedIn: (moment, { userId }) => addProgress(moment, userId, 'signIn'),
      emailVerified: (moment, { userId }) => creditAchievements(moment, userId),
      profileCompleted: (moment, { userId }) => creditAchievements(moment, userId),
      accountDeleted: forgetProfile,
    },
    seed: seedProfiles,
  },
  { calls: wheelCalls },
  ...quizAreas,
  duelArea,
  { calls: categoryCalls },
  { calls: leagueCalls },
  quizathonArea,
  arenaArea,
];
