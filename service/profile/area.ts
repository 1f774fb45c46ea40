import type { AreaWith } from '../core/area';
import { addProgress, creditAchievements } from './progress';
import { profileCalls } from './routes';
import { seedProfiles } from './seeds';
import { emptyProfile } from './state';
import { forgetProfile } from './uploads';

export const profileArea: AreaWith<typeof emptyProfile> = {
  state: emptyProfile,
  calls: profileCalls,
  hears: {
    signedIn: (moment, { userId }) => addProgress(moment, userId, 'signIn'),
    emailVerified: (moment, { userId }) => creditAchievements(moment, userId),
    profileCompleted: (moment, { userId }) => creditAchievements(moment, userId),
    accountDeleted: forgetProfile,
  },
  seed: seedProfiles,
};
