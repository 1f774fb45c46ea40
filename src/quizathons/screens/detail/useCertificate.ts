/*
 * Lets the player claim a certificate for an event, view it and save its picture. A successful
 * claim is kept in local state and laid over the loaded event, so the returned `quizathon` has the
 * certificate without being loaded again. The same merged event feeds the download and the
 * analytics. Callers should therefore use the returned event and not the one they passed in.
 */
import { useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { analytics } from '@/core/services/analytics';
import type { Quizathon } from '@/core/services/records/quizathon';
import { samePlayer } from '@/core/services/samePlayer';
import { tellRefusal } from '@/core/services/tellRefusal';
import { useUser } from '@/core/services/useUser';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { textKeys } from '@/texts/textKeys';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { quizathonService } from '../../services/quizathonService';
import { saveImageToGallery } from '../../services/saveImageToGallery';

const { QUIZATHON_CLAIM_CERTIFICATE_CLICKED, QUIZATHON_DOWNLOAD_CERTIFICATE_CLICKED } =
  mixpanelEvents.quizathon;

/**
 * `userId` records who made the claim.
 */
type Claimed = Pick<Quizathon, 'certificateId' | 'certificateMedia'> & { userId?: string };

/** Claims and saves the player's certificate, and gives the event with it. */
export function useCertificate(loaded: Quizathon | undefined) {
  const userId = useUser()?.userId;
  const [claimed, setClaimed] = useState<Claimed>({});
  // A claim counts only for the player who made it: if another user signs in, the ids differ and
  // the loaded event is used as it came. Before any claim the spread adds nothing to the event,
  // even if both ids are undefined.
  const quizathon = loaded && claimed.userId === userId ? { ...loaded, ...claimed } : loaded;
  const claimSheet = useBottomSheetRef();
  const viewSheet = useBottomSheetRef();
  const track = (event: string) =>
    analytics.trackEvent(event, mixPanelHelper.getQuizathonInfo(routes.quizathonDetail, quizathon));

  // The service makes one for each player and event, however often it is asked.
  const [claim, isClaiming] = useOneAtATime(async (userName: string) => {
    track(QUIZATHON_CLAIM_CERTIFICATE_CLICKED);
    // Taken before the request and asked after it, so that a reply which is no longer wanted
    // changes no state and opens no sheet.
    const isWanted = samePlayer();
    const reply = await quizathonService.postClaimQuizathonCertificate({
      flowType: 'quizathon',
      flowId: quizathon?._id ?? '',
      userName,
    });
    if (!isWanted()) return;
    const { certificateId, certificateMedia } = reply.data ?? {};
    // Both parts are needed. If either is missing the player is told, and the claim sheet stays
    // open for another try.
    if (!certificateId || !certificateMedia) {
      return tellRefusal(reply, textKeys.somethingWentWrong);
    }
    // The certificate goes into state before the sheets change places, so the sheet that opens has
    // a picture to show.
    setClaimed({ userId, certificateId, certificateMedia });
    claimSheet.close();
    viewSheet.present();
  });
  const [download, isDownloading] = useOneAtATime(async () => {
    track(QUIZATHON_DOWNLOAD_CERTIFICATE_CLICKED);
    await saveImageToGallery(quizathon?.certificateMedia?.cfUrl ?? '', 'quiz_certificate', {
      permissionText: textKeys.permissionRequiredToSaveCertificate,
      successText: textKeys.certificateSaved,
    });
  });
  const certificate = { claimSheet, viewSheet, claim, isClaiming, download, isDownloading };
  return { quizathon, certificate };
}

/**
 * Derived from the hook, so a change to the returned object reaches its users without a second
 * definition.
 */
export type Certificate = ReturnType<typeof useCertificate>['certificate'];
