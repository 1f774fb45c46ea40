import { PassPausedBottomSheet } from '@/pass/parts/PassPausedBottomSheet';
import { ClosedQuizEnterInviteCodeDialog } from './ClosedQuizEnterInviteCodeDialog';
import type { QuizSheets } from './useQuizButton';

/** What may stand between the button of a quiz and its registration. */
export const QuizButtonSheets = (props: QuizSheets) => (
  <>
    <ClosedQuizEnterInviteCodeDialog dialog={props.closeQuizInviteCodeDialogVisible} />
    <PassPausedBottomSheet bottomSheetModalRef={props.passPausedBottomSheetRef} />
  </>
);
