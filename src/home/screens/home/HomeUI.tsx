/*
 * Puts the home page together from top to bottom: renewal banner, promotions, feature cards, news,
 * trouble, quizzes and foot. The cheap upper parts are drawn at once, while the feed waits for its
 * turn and is then rendered as deferred work. The deferred feed also gates what depends on it: the
 * news card shows only once it is there, and the foot only once the feed has nothing more to come.
 * Banner and foot are imported on demand.
 */
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { LatePart } from '@/widgets/LatePart';
import { PagePart, PageParts } from '@/widgets/page/PageParts';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { useHasTurnCome } from '../../parts/firstTurns';
import type { Landing } from '../../parts/landing';
import type { Trouble } from '../../rules/trouble';
import type { NewFeature } from '../../rules/whatsNew';
import { FeatureCards } from './FeatureCards';
import type { FeatureCardId } from './featureCards';
import { HomeQuizzes, type HomeQuizzesProps } from './HomeQuizzes';
import { PromotionPlace } from './PromotionPlace';
import { TroubleCard } from './TroubleCard';
import type { PassRenewal } from './usePassRenewal';
import { WhatsNewCard } from './WhatsNewCard';

type Props = {
  promotions: Landing['promotions'];
  /** Set when the page is empty because the service did not answer. */
  trouble: Trouble | undefined;
  isRetrying: boolean;
  onRetry: () => void;
  /**
   * Its phase decides the top slot: 'hidden' draws nothing, 'shown' reserves the full height, and
   * 'closing' drops the fixed height so that the slot follows the banner as it shrinks.
   */
  renewal: PassRenewal;
  newFeature: NewFeature | undefined;
  feed: HomeQuizzesProps;
  onRenewPassBannerPress: (daysLeft: number) => void;
  onFeaturesCardPress: (id: FeatureCardId) => void;
  onWhatsNewFeatureButtonPress: (feature: NewFeature) => void;
  onWhatsNewFeatureCancelPress: (feature: NewFeature) => void;
  navigateToReferralLifelineController: () => void;
};

/** The home page: what is on, the ways to play, and the quizzes of the hour. */
export function HomeUI(props: Props) {
  const { renewal, newFeature, feed, promotions, trouble, isRetrying, onRetry } = props;
  // An empty list counts as an answer here; only undefined means there is none yet. This keeps the
  // trouble in one place: without an answer it goes to PromotionPlace, otherwise to its own card
  // further down.
  const hasBanners = promotions.value !== undefined;
  // The ways to play can be pressed before the rest is drawn, and while it is.
  const isFeedsTurn = useHasTurnCome('rest');
  // The second argument makes the first render give null even if the turn has already come; the
  // feed follows in a later, interruptible render. While it is null, `drawnFeed?.isComing ===
  // false` is false as well, so the foot cannot appear before the quizzes.
  const drawnFeed = useDeferredValue(isFeedsTurn ? feed : null, null);
  const { bottom } = usePageRoom();
  return (
    <PageParts testID="home" contentContainerStyle={styles.page}>
      <PagePart style={renewal.phase === 'shown' && styles.renewal}>
        {renewal.phase === 'hidden' ? null : (
          <LatePart
            name="renewal of the pass"
            load={loadRenewal}
            isNeeded
            given={{ renewal, onRenewPassBannerPress: props.onRenewPassBannerPress }}
          />
        )}
      </PagePart>
      <PagePart>
        <PromotionPlace
          promotions={promotions}
          trouble={hasBanners ? undefined : trouble}
          isRetrying={isRetrying}
          onRetry={onRetry}
        />
      </PagePart>
      <PagePart style={styles.features}>
        <FeatureCards onFeaturesCardPress={props.onFeaturesCardPress} />
      </PagePart>
      <PagePart style={styles.section}>
        {drawnFeed && newFeature ? (
          <WhatsNewCard
            feature={newFeature}
            onWhatsNewFeatureButtonPress={props.onWhatsNewFeatureButtonPress}
            onWhatsNewFeatureCancelPress={props.onWhatsNewFeatureCancelPress}
          />
        ) : null}
      </PagePart>
      <PagePart style={styles.section}>
        {trouble && hasBanners ? (
          <View style={styles.trouble}>
            <TroubleCard trouble={trouble} isRetrying={isRetrying} onRetry={onRetry} />
          </View>
        ) : null}
      </PagePart>
      {drawnFeed ? <HomeQuizzes {...drawnFeed} /> : null}
      <PagePart>
        <LatePart
          name="foot of the home page"
          load={loadFoot}
          isNeeded={drawnFeed?.isComing === false}
          given={{
            onInvitePress: props.navigateToReferralLifelineController,
            covered: bottom,
          }}
        />
      </PagePart>
    </PageParts>
  );
}

/**
 * Kept outside the component, so that each render passes on the same function.
 */
const loadRenewal = () => import('./PassRenewBanner').then((part) => part.PassRenewBanner);
const loadFoot = () => import('./HomeFoot').then((part) => part.HomeFoot);

/**
 * The 90 of `renewal` has to equal HEIGHT in PassRenewBanner, or the page jumps when the folding
 * begins.
 */
const styles = StyleSheet.create({
  // Its last picture goes on to the end, below the navigation.
  page: { paddingHorizontal: 0, paddingBottom: 0 },
  // Kept free for the banner; once closed, it folds by itself.
  renewal: { height: 90 },
  features: { paddingTop: 8 },
  section: { gap: 32 },
  trouble: { height: 144, paddingHorizontal: 16 },
});
