/*
 * Holds the state of the delete screen and runs the deletion. A reason enables the button, the
 * button opens the dialog, and a yes in the dialog starts the one deletion that may run at a time.
 * When that succeeds, the navigation stack is rebuilt.
 */
import { useState } from 'react';
import { routes } from '@/core/config/routes';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { useRoute } from '@/core/navigation/useRoute';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { deleteAccount } from '../../services/accountDeletion';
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
  // An index into accountDeletionReasons, or -1 for no choice. The deletion reads the list with
  // it, so it must be valid by then; the disabled Delete button sees to that.
  const [selectedReasonIndex, setSelectedReasonIndex] = useState(-1);
  const [deletionMessage, setDeletionMessage] = useState<string | null>(null);
  const [showConfirmationModal, setShowConfirmationModal] = useState(false);

  const hasLeft = useHasLeft();
  const [startDeletion, isDeleting] = useOneAtATime(async () => {
    const deletionReason = translationFn(accountDeletionReasons[selectedReasonIndex]);
    const reason = { deletionReason, deletionMessage };
    // The second argument is a function, not a value, so that deleteAccount can ask again at a
    // later moment whether the player is still here.
    if (await deleteAccount(reason, () => !hasLeft())) {
      // Drops the whole old stack, including this screen, and leaves the login on top with Home
      // beneath it.
      navigation.reset([{ name: routes.home }, { name: routes.login }]);
    }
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
        // The deletion is not awaited, so the dialog closes at once and progress shows on the
        // Delete button through isDeleting.
        if (isConfirmed) void startDeletion();
        setShowConfirmationModal(false);
      }}
      onBackPress={() => navigation.dismiss(key)}
    />
  );
}
