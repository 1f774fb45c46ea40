/*
 * Sends visitors to the login sheet and signed-in players to the invite code dialog, whose
 * callback opens the registration with the accepted code.
 */
import { routes } from '@/core/config/routes';
import { askForLoginBottomSheetWithRef } from '@/core/services/askForLoginBottomSheetWithRef';
import { isUserLoggedIn } from '@/core/services/http';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import type { Id } from '@/core/services/records/common';
import type { InviteCodeDialog } from './inviteCodeDialog';

type Request = { mcqId: Id; closeQuizInviteCodeDialogVisible: InviteCodeDialog };

/** The way to the registration of a quiz for invited players: past the dialog for their code. */
export function handleClosedPrizedQuizRegister(request: Request): void {
  if (!isUserLoggedIn()) return askForLoginBottomSheetWithRef.showBottomSheet();
  // Nothing is navigated yet: the callback waits in the dialog's request and is dropped if the
  // player cancels.
  request.closeQuizInviteCodeDialogVisible.showDialog(request.mcqId, (mcqId, lobbyJoiningCode) =>
    navigateWithLoginCheckService.navigateWithLoginCheck(routes.prizedQuizRegistration, {
      mcqId,
      lobbyJoiningCode,
    }),
  );
}
