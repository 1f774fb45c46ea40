/*
 * Fills a bottom sheet with the details of one supporter, taking the sponsor's content if the
 * object has a `video` key and the organiser's otherwise. Without a supporter the sheet is still
 * rendered, only empty, so `bottomSheetRef` is handed on before anyone has been pressed.
 */
import { routes } from '@/core/config/routes';
import type { Organiser, Sponsor } from '@/core/services/records/quizathon';
import { BottomSheet } from '@/widgets/BottomSheet';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { QuizathonOrganiserBottomSheet } from '../../parts/QuizathonOrganiserBottomSheet';
import { QuizathonSponsorBottomSheet } from '../../parts/QuizathonSponsorBottomSheet';

type Props = { supporter?: Organiser | Sponsor; bottomSheetRef: BottomSheetRef };

/** More about the organiser or the sponsor that was pressed. */
export function SupporterSheet({ supporter, bottomSheetRef }: Props) {
  return (
    <BottomSheet bottomSheetRef={bottomSheetRef}>
      {supporter && 'video' in supporter ? (
        <QuizathonSponsorBottomSheet sponsor={supporter} flow={routes.quizathonDetail} />
      ) : supporter ? (
        <QuizathonOrganiserBottomSheet organiser={supporter} />
      ) : null}
    </BottomSheet>
  );
}
