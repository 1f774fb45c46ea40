import { demoPlayer } from '../accounts/seeds';
import type { Moment } from '../core/area';
import { dayNumber } from '../core/times';
import { emptyProgress } from './rules/achievements';

/** What a player has played is counted where the quizzes are remembered. */
export const seedProfiles = (moment: Moment) => {
  const aarav = demoPlayer(moment, 0);
  const yesterday = dayNumber(moment.now) - 1;
  moment.world.profile.progress.set(aarav._id, {
    ...emptyProgress(),
    signInStreak: { count: 2, best: 4, lastDay: yesterday },
    credited: ['user_email_verified_reward', 'user_profile_mandatory_info_updated_reward'],
  });
};
