import { useState } from 'react';
import { conditionalString } from '@/core/config/conditionalString';
import { routes } from '@/core/config/routes';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { accountService } from '@/identity/services/accountService';
import { textKeys } from '@/texts/textKeys';
import { authManager } from '../../services/authManager';
import { googleAccount } from '../../services/googleAccount';
import { DeleteAccountUI } from './DeleteAccountUI';

/** The last one has a text of the player's own. */
const accountDeletionReasons = [
  textKeys.noLongerUsingPlatform,
  textKeys.tooManyEmailsNotifications,
  textKeys.poorUserExperience,
  textKeys.notWinning,
  textKeys.shouldHaveBetterRewards,
  textKeys.lotOfTechnicalIssues,
  textKeys.privacyConcern,
  textKeys.securityConcern,
  textKeys.others,
];

export function DeleteAccountController() {
  const { key } = useRoute();
  const [selectedReasonIndex, setSelectedReasonIndex] = useState(-1);
  const [deletionMessage, setDeletionMessage] = useState<string | null>(null);
  const [showConfirmationModal, setShowConfirmationModal] = useState(false);

  const [deleteAccount, isDeleting] = useOneAtATime(async () => {
    const deletionReason = translationFn(accountDeletionReasons[selectedReasonIndex]);
    const reply = await accountService.putAccountDelete({ deletionReason, deletionMessage });
    if (reply.status !== conditionalString.success) {
      return tellFailure(reply, translationFn(textKeys.somethingWentWrong));
    }
    googleAccount.forget();
    snackbarRef.showSnackbar(translationFn(textKeys.accountDeleted));
    await authManager.logout();
    navigation.reset([{ name: routes.home }, { name: routes.login }]);
  });
  return (
    <DeleteAccountUI
      accountDeletionReasons={accountDeletionReasons}
      selectedReasonIndex={selectedReasonIndex}
      onReasonSelected={setSelectedReasonIndex}
      otherReasonInputText={deletionMessage}
      handleOtherReasonInputTextChange={setDeletionMessage}
      showConfirmationModal={showConfirmationModal}
      isDeleting={isDeleting}
      onDeletePress={() => setShowConfirmationModal(true)}
      onConfirmationDialogActionTaken={(isConfirmed) => {
        if (isConfirmed) void deleteAccount();
        setShowConfirmationModal(false);
      }}
      onBackPress={() => navigation.dismiss(key)}
    />
  );
}
