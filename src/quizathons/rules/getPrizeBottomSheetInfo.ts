import { imageUrls } from '@/core/config/imageUrls';
import { hasCurrentTimePassedUTC } from '@/core/kit/dates';
import type { Mcq } from '@/core/services/records/mcq';
import type { Quizathon } from '@/core/services/records/quizathon';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { countAttempted } from './prepareQuizList';

export type CertificateInfo = {
  kind: 'participation' | 'special';
  title: TextKey;
  description: TextKey;
  /** The address of the certificate itself once the player has it, else of a sample. */
  image: string;
  button: TextKey;
  isEnabled: boolean;
};

const looks = {
  participation: {
    title: textKeys.participationCertificate,
    description: textKeys.participationCertificateMessage,
    sample: imageUrls.quizathonPlaceholderParticipationCertificate,
  },
  special: {
    title: textKeys.specialCertificate,
    description: textKeys.specialCertificateMessage,
    sample: imageUrls.quizathonPlaceholderSpecialCertificate,
  },
};

/**
 * The two certificates of an event. Once it is over a player has earned one of them: the special one
 * with all of its quizzes, the other with one at least. `quizzes` are those of the whole event.
 */
export function getPrizeBottomSheetInfo(
  quizathon: Quizathon,
  quizzes: readonly Mcq[],
  now: number,
): CertificateInfo[] {
  const { endDate, totalAssociatedMcqCount = 0, certificateMedia } = quizathon;
  const isOver = endDate !== undefined && hasCurrentTimePassedUTC(endDate, now);
  const attempted = isOver ? countAttempted(quizzes) : 0;
  const hasAll = attempted >= totalAssociatedMcqCount;
  const earned = attempted === 0 ? undefined : hasAll ? 'special' : 'participation';
  return (['participation', 'special'] as const).map((kind) => {
    const { sample, ...look } = looks[kind];
    const isEnabled = kind === earned;
    const isClaimed = isEnabled && Boolean(certificateMedia);
    return {
      ...look,
      kind,
      isEnabled,
      image: certificateMedia?.cfUrl ?? sample,
      button: isClaimed ? textKeys.viewCertificate : textKeys.claimCertificate,
    };
  });
}
