import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { PATIENCE } from '@/core/kit/useIsLate';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { within } from '@/core/kit/within';
import type { Route } from '@/core/navigation/stack';
import { whenOnTop } from '@/core/navigation/whenOnTop';
import { analytics } from '@/core/services/analytics';
import { untilAnswered } from '@/core/services/askAgain';
import { hasAnswered } from '@/core/services/http';
import { idempotentRequest } from '@/core/services/idempotentRequest';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { tellRefusal } from '@/core/services/tellRefusal';
import { announceTier } from '@/quiz/services/announceTier';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { vnrManager } from '@/quiz/services/vnrManager';
import { textKeys } from '@/texts/textKeys';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { rateCategory, reviewRequestOf, type Review } from '../../rules/review';
import { ReviewAndRatingUI } from './ReviewAndRatingUI';
import { useReview } from './useReview';

type Props = {
  mcqId: string;
  mcqTitle: string;
  /** The sheet that holds this form. */
  bottomSheetRef: BottomSheetRef;
  /** Called when the content has closed the sheet, not when the player has. */
  onReviewRatingBSClose?: () => void;
  /** The screen below. With it a change of the player's tier is announced after the review. */
  route?: Route;
};

/** Is sent while the player goes on to the next screen, until the service has heard it. */
async function send(mcqId: string, review: Review) {
  const request = reviewRequestOf(mcqId, review);
  const { key, forgetKey } = idempotentRequest('review', request);
  const reply = await untilAnswered(() => prizedQuizService.postReviewAndRating(request, key));
  // Silence here means that somebody else is signed in by now.
  if (!reply || !hasAnswered(reply)) return;
  forgetKey();
  if (reply.status === statusString.success) return;
  tellRefusal(reply, textKeys.somethingWentWrongPleaseTryAgain);
}

export function ReviewAndRating(props: Props) {
  const { mcqId, mcqTitle, bottomSheetRef, onReviewRatingBSClose, route } = props;
  const [review, setReview] = useReview(mcqId);
  const close = () => {
    bottomSheetRef.dismiss();
    onReviewRatingBSClose?.();
  };
  const [postReviewAndRating, isPosting] = useOneAtATime(async () => {
    void send(mcqId, review);
    analytics.trackEvent(mixpanelEvents.prized.MCQ_PARTICIPATION_REVIEW_RATING, {
      mcqId,
      mcqTitle,
      overallRating: review.overallRating,
    });
    if (!route) return close();
    const checking = vnrManager.checkVNRating();
    const change = await within(PATIENCE, checking);
    // The player may be in another quiz by now, and reads it when they are back.
    if (!(await whenOnTop(route.key))) return;
    if (change && change.action !== 'noChange') {
      return navigateToComponent(routes.vnrTierChangeController, {
        ...change,
        onBadgeClose: close,
      });
    }
    close();
    if (change === undefined) void announceTier(checking);
  });
  return (
    <ReviewAndRatingUI
      mcqTitle={mcqTitle}
      review={review}
      isPosting={isPosting}
      overallRatingHandler={(overallRating) =>
        setReview((current) => ({ ...current, overallRating }))
      }
      categoryRatingHandler={(id, rating) =>
        setReview((current) => rateCategory(current, id, rating))
      }
      onChangeText={(reviewText) => setReview((current) => ({ ...current, reviewText }))}
      postReviewAndRating={() => void postReviewAndRating()}
      close={close}
    />
  );
}
