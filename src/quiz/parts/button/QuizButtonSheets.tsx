import { PassPausedBottomSheet } from '@/pass/parts/PassPausedBottomSheet';
import { ClosedQuizEnterInviteCodeDialog } from './ClosedQuizEnterInviteCodeDialog';
import type { QuizSheets } from './useQuizButton';

/** The sheets and dialogs that a press on "Register" may open first. */
export const QuizButtonSheets = (props: QuizSheets) => (
  <>
    <ClosedQuizEnterInviteCodeDialog dialog={props.closeQuizInviteCodeDialogVisible} />
    <PassPausedBottomSheet bottomSheetModalRef={props.passPausedBottomSheetRef} />
  </>
);
