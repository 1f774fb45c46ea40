/*
 * Holds the three bottom sheets around prizes and certificates. The prize sheet comes first, and a
 * press in it leads to the sheet for viewing when the event already has `certificateMedia`, or
 * else to the one that asks for a name. The refs for claiming and viewing come with `certificate`,
 * while the parent owns the one for the prizes.
 */
import type { Quizathon } from '@/core/services/records/quizathon';
import { BottomSheet } from '@/widgets/BottomSheet';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import type { CertificateInfo } from '../../rules/getPrizeBottomSheetInfo';
import { ClaimQuizathonCertificateBottomSheet } from './ClaimQuizathonCertificateBottomSheet';
import { QuizathonPrizeBottomSheet } from './QuizathonPrizeBottomSheet';
import type { Certificate } from './useCertificate';
import { ViewQuizathonCertificateBottomSheet } from './ViewQuizathonCertificateBottomSheet';

type Props = {
  quizathon: Quizathon;
  certificates: readonly CertificateInfo[];
  certificate: Certificate;
  prizeSheet: BottomSheetRef;
};

/** What can be won, the name on a certificate, and the certificate itself. */
export function CertificateSheets({ quizathon, certificates, certificate, prizeSheet }: Props) {
  const { claimSheet, viewSheet } = certificate;
  // Tells a certificate that exists from one still to be claimed.
  const { certificateMedia } = quizathon;
  // All three `BottomSheet` wrappers stay in the tree so that their refs have something to
  // present; only the content of the last waits for the media. `present` and `close` are handed
  // over as bare functions and must work without their object. `void` drops the promises of
  // `claim` and `download`, so nothing here waits for them.
  return (
    <>
      <BottomSheet bottomSheetRef={prizeSheet}>
        <QuizathonPrizeBottomSheet
          quizathon={quizathon}
          certificates={certificates}
          onPress={certificateMedia ? viewSheet.present : claimSheet.present}
        />
      </BottomSheet>
      <BottomSheet bottomSheetRef={claimSheet}>
        <ClaimQuizathonCertificateBottomSheet
          onClaim={(name) => void certificate.claim(name)}
          isClaiming={certificate.isClaiming}
        />
      </BottomSheet>
      <BottomSheet bottomSheetRef={viewSheet}>
        {certificateMedia ? (
          <ViewQuizathonCertificateBottomSheet
            address={certificateMedia.cfUrl}
            isDownloading={certificate.isDownloading}
            onDownload={() => void certificate.download()}
            onClose={viewSheet.close}
          />
        ) : null}
      </BottomSheet>
    </>
  );
}
