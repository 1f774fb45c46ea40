/*
 * Joins the parts of the profile: it decides between player and visitor, loads the player's lists
 * and opens the one sheet that serves both photo and achievements. A press becomes a request, kept
 * in state here and read by the sheet. The loading sits in a component of its own, so it runs just
 * while there is a user.
 */
import { useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useLoaded } from '@/core/kit/useLoaded';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { withData } from '@/core/services/http';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useUser } from '@/core/services/useUser';
import { PagePart } from '@/widgets/page/PageParts';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { setAchievementsData, type Achievement } from '../../rules/achievements';
import { getStatisticsTabs } from '../../rules/statistics';
import { profileService } from '../../services/profileService';
import { readProfile } from '../../services/readProfile';
import { PlayerProfileUI } from './PlayerProfileUI';
import { ProfilePage } from './ProfilePage';
import { ProfileSheet, type SheetRequest } from './ProfileSheet';
import { useUploadedPicture } from './useUploadedPicture';
import { VisitorCard } from './VisitorCard';

const { PROFILE_SETTINGS_CLICK, PROFILE_ACHIEVEMENTS_CLICK, PROFILE_PHOTO_UPDATE_CLICK } =
  mixpanelEvents.profile;

/** The player: picture, rating, pass, lifelines, statistics and achievements. Visitors are asked in. */
export function ProfileController() {
  const route = useRoute();
  const user = useUser();
  const flow = { flow: route.name };
  const sheetRef = useBottomSheetRef();
  // The sheet is rendered with a request even before it was first opened, hence a starting value.
  const [request, setRequest] = useState<SheetRequest>({ kind: 'photo' });
  // The request is set along with raising the sheet; without that the sheet would rise with the
  // content of an earlier press.
  const open = (next: SheetRequest) => {
    const isPhoto = next.kind === 'photo';
    analytics.trackEvent(isPhoto ? PROFILE_PHOTO_UPDATE_CLICK : PROFILE_ACHIEVEMENTS_CLICK, flow);
    setRequest(next);
    sheetRef.present();
  };
  // Held here and not in the sheet, so an upload does not depend on what the sheet shows. The hook
  // has an unused one deleted when this component unmounts.
  const picture = useUploadedPicture();

  return (
    <ProfilePage
      user={user}
      onPhotoPress={() => open({ kind: 'photo' })}
      onSettingsPress={() => {
        analytics.trackEvent(PROFILE_SETTINGS_CLICK, flow);
        navigateToComponent(routes.settings);
      }}
    >
      {user ? (
        <>
          <Player
            userId={user.userId}
            isEmailVerified={Boolean(user.emailVerified)}
            onAchievementPress={(achievement) => open({ kind: 'achievement', achievement })}
          />
          <ProfileSheet sheetRef={sheetRef} request={request} picture={picture} />
        </>
      ) : (
        <PagePart>
          <VisitorCard
            onSignupPress={() => navigateToComponent(routes.signup)}
            onLoginPress={() => navigateToComponent(routes.login)}
          />
        </PagePart>
      )}
    </ProfilePage>
  );
}

type PlayerProps = {
  userId: string;
  isEmailVerified: boolean;
  onAchievementPress: (achievement: Achievement) => void;
};

function Player({ userId, isEmailVerified, onAchievementPress }: PlayerProps) {
  // The service call takes no user id, so the key is what tells players apart: another user means
  // another key.
  const statistics = useLoaded({
    key: `statistics ${userId}`,
    load: async () => withData(await profileService.getUserProfileAnalytics(), getStatisticsTabs),
  });
  const achievements = useLoaded({
    key: `achievements ${userId}`,
    // Missing rewards pass through as they are, without a call of setAchievementsData. Otherwise
    // just the achievements of its result are kept, worked out with the email state at hand.
    load: async () =>
      withData(
        await profileService.getAllZelksHubRewardsCollectedByUser(userId),
        ({ rewards }) =>
          rewards && setAchievementsData(rewards, { emailVerified: isEmailVerified }).achievements,
      ),
  });
  // The promise is dropped with void: nothing here waits for the read or uses its result.
  useOnVisit(() => void readProfile(userId));
  return (
    <PlayerProfileUI
      statistics={statistics}
      achievements={achievements}
      onAchievementPress={onAchievementPress}
    />
  );
}
