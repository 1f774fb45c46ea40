import { ClosedQuizEnterInviteCodeDialog } from './ClosedQuizEnterInviteCodeDialog';
import { PassPausedBottomSheet } from './PassPausedBottomSheet';
import type { QuizSheets } from './useQuizButton';

/** What may stand between the button of a quiz and its registration. */
export const QuizButtonSheets = (props: QuizSheets) => (
  <>
    <ClosedQuizEnterInviteCodeDialog dialog={props.closeQuizInviteCodeDialogVisible} />
    <PassPausedBottomSheet bottomSheetModalRef={props.passPausedBottomSheetRef} />
  </>
);
