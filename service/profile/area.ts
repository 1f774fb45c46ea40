/*
 * Joins the profile code to the rest of the service: its starting state, calls, seeds and what it
 * does when something happens elsewhere. A day of use, a verified address and a completed profile
 * can each lead to creditAchievements, which pays what is new.
 */
import type { AreaWith } from '../core/area';
import type { Id } from '../core/records';
import { countDay, creditAchievements } from './progress';
import { profileCalls } from './routes';
import { seedProfiles } from './seeds';
import { emptyProfile, type AchievementFlow } from './state';
import { forgetProfile } from './uploads';

declare module '../core/area' {
  interface Happenings {
    profileCompleted: { userId: Id };
  }
}

declare module '../money/state' {
  interface ZelkFlows {
    profile: AchievementFlow;
  }
}

export const profileArea: AreaWith<typeof emptyProfile> = {
  state: emptyProfile,
  calls: profileCalls,
  hears: {
    appUsed: countDay,
    // The event only prompts a check; what is paid is worked out from the player's current state.
    emailVerified: (moment, { userId }) => creditAchievements(moment, userId),
    profileCompleted: (moment, { userId }) => creditAchievements(moment, userId),
    accountDeleted: forgetProfile,
  },
  seed: seedProfiles,
};
