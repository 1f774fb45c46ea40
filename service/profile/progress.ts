/*
 * Keeps each player's progress and quiz figures, and pays for achievements. Something done goes
 * through addProgress, which stores the new counts and then calls creditAchievements; that
 * compares everything achieved with the names already credited, books and announces the rest, and
 * stores the longer list. Stored records are replaced by new objects, not changed in place. The
 * quiz figures are kept apart and pay nothing.
 */
import { byOf, serviceAccount } from '../accounts/players';
import type { Player } from '../accounts/state';
import type { World } from '../areas';
import type { Moment } from '../core/area';
import type { Id } from '../core/records';
import { dayNumber } from '../core/times';
import { bookZelks } from '../money/books';
import { acquaintances } from '../money/rules/acquaintances';
import { notify } from '../notifications/notify';
import { achieved, emptyProgress, streakWith, type Facts } from './rules/achievements';
import type { Progress, Stats, StatsGroup } from './state';

/**
 * A player without a record gets a fresh empty one, which is not stored until something is
 * written.
 */
export const progressOf = (world: World, userId: Id): Progress =>
  world.profile.progress.get(userId) ?? emptyProgress();

/**
 * Worked out anew on each call, from all players and this player's Zelk book, so it costs more
 * than reading the progress.
 */
export const factsOf = (world: World, player: Player): Facts => {
  const everybody = [...world.accounts.players.values()];
  const book = world.money.zelks.get(player._id) ?? [];
  return {
    isEmailVerified: player.emailVerified,
    isProfileComplete: Boolean(player.dob && player.gender && player.interest),
    connectionCount: acquaintances(player, everybody, book).length,
  };
};

/** Pays for every achievement that is new, and tells the player. */
export const creditAchievements = (moment: Moment, userId: Id) => {
  const player = moment.world.accounts.players.get(userId);
  if (!player) return;
  const progress = progressOf(moment.world, userId);
  // Names carry the level, so level 2 of a badge is still paid when level 1 has been credited
  // before.
  const fresh = achieved(progress, factsOf(moment.world, player)).filter(
    ({ name }) => !progress.credited.includes(name),
  );
  for (const { flow, zelks, level, badgeKey } of fresh) {
    bookZelks(moment, userId, zelks, flow, {
      createdBy: serviceAccount,
      createdFor: byOf(player),
      otherInfo: { badgeKey, level },
    });
    notify(moment, userId, {
      action: 'jx_zelks_credited',
      flowType: 'zelks',
      flowBasedImage: 'zelks',
      otherInfo: { flowType: flow, zelkCount: zelks, level, badgeKey },
    });
  }
  // Names are only added here. If the connections fall to 4 and come back to 5, the reward is not
  // paid a second time.
  const credited = [...progress.credited, ...fresh.map(({ name }) => name)];
  moment.world.profile.progress.set(userId, { ...progress, credited });
};

/** Counts something towards the achievements, and pays for those that it completes. */
export const addProgress = (
  moment: Moment,
  userId: Id,
  done: 'appUsed' | 'practiceQuiz' | 'prizedQuiz' | 'createdQuiz',
) => {
  const before = progressOf(moment.world, userId);
  const today = dayNumber(moment.now);
  // The copy is shallow, which is enough because the streaks are replaced as a whole and the
  // counts are plain numbers.
  const after = { ...before };
  if (done === 'appUsed') after.signInStreak = streakWith(before.signInStreak, today);
  if (done === 'practiceQuiz') after.practiceStreak = streakWith(before.practiceStreak, today);
  if (done === 'practiceQuiz' || done === 'prizedQuiz') after.quizzesPlayed += 1;
  if (done === 'createdQuiz') after.quizzesCreated += 1;
  // This must come before the crediting, which reads the progress from the map again and would
  // otherwise miss what was just done.
  moment.world.profile.progress.set(userId, after);
  creditAchievements(moment, userId);
};

/** Whoever never closes the app does not sign in again, and has used it all the same. */
export const countDay = (moment: Moment, { userId }: { userId: Id }) => {
  // Checked first so that further use on the same day skips the search for achievements. An empty
  // streak has lastDay -1, which matches no real day.
  const { lastDay } = progressOf(moment.world, userId).signInStreak;
  if (lastDay !== dayNumber(moment.now)) addProgress(moment, userId, 'appUsed');
};

/**
 * One object shared by all players without figures, so callers must not change what statsOf
 * returns.
 */
const noStats: Stats = {
  totalParticipationCount: 0,
  totalWonCount: 0,
  totalLifelineUsedCount: 0,
  totalCashWon: 0,
  totalZelkWon: 0,
};

export const statsOf = (world: World, userId: Id, group: StatsGroup): Stats =>
  world.profile.stats.get(userId)?.[group] ?? noStats;

/** Adds a finished quiz to the figures of the profile. Those of `all` are kept along the way. */
export const addToStats = (
  { world }: Moment,
  userId: Id,
  group: Exclude<StatsGroup, 'all'>,
  more: Partial<Stats>,
) => {
  // Goes by the keys of the existing figures: one missing from `more` grows by 0, so a record
  // stays complete.
  const plus = (stats: Stats) =>
    Object.fromEntries(
      Object.entries(stats).map(([key, value]) => [key, value + (more[key as keyof Stats] ?? 0)]),
    ) as Stats;
  world.profile.stats.set(userId, {
    ...world.profile.stats.get(userId),
    all: plus(statsOf(world, userId, 'all')),
    [group]: plus(statsOf(world, userId, group)),
  });
};
