import { demoPlayer } from '../accounts/seeds';
import type { Moment } from '../core/area';
import { dayNumber } from '../core/times';
import { addToStats } from './progress';
import { emptyProgress } from './rules/achievements';

export const seedProfiles = (moment: Moment) => {
  const aarav = demoPlayer(moment, 0);
  const yesterday = dayNumber(moment.now) - 1;
  moment.world.profile.progress.set(aarav._id, {
    ...emptyProgress(),
    signInStreak: { count: 2, best: 4, lastDay: yesterday },
    quizzesPlayed: 8,
    credited: ['user_email_verified_reward', 'user_profile_mandatory_info_updated_reward'],
  });
  addToStats(moment, aarav._id, 'prized', {
    totalParticipationCount: 6,
    totalWonCount: 3,
    totalLifelineUsedCount: 4,
    totalCashWon: 520,
  });
  addToStats(moment, aarav._id, 'leagues', { totalParticipationCount: 2 });
};
