/*
 * Puts the top-up dialog, the lifeline packs and the arena question over an open lobby. The two
 * dialogs are mounted only while they are wanted, but the sheet of packs stays mounted, as it is
 * reached through its ref.
 */
import { useCustomTranslation } from '@/core/services/translation';
import { LifelinePackListBottomSheet } from '@/wallet/parts/lifelinePacks/LifelinePackListBottomSheet';
import { ConfirmationDialog } from '@/widgets/ConfirmationDialog';
import { getArenaDialog } from './arena/arenaDialog';
import { BuyZelkAndLifelineDialog } from './BuyZelkAndLifelineDialog';
import type { OpenLobbyProps } from './lobbyProps';

/** What asks for the player's attention over the lobby. */
export function LobbyOverlays(props: OpenLobbyProps) {
  // One arenaQuestion decides whether the confirmation shows; getArenaDialog words it for host or
  // guest, and confirming passes on the flow found in its options.
  const { quiz, lobby, isHost, isTopUpVisible } = props;
  const { translationFn } = useCustomTranslation();
  return (
    <>
      {isTopUpVisible ? (
        <BuyZelkAndLifelineDialog
          isModelVisible
          hideModel={props.hideZelksAndLifelineBuyFlowModel}
          otherInfo={quiz}
        />
      ) : null}
      <LifelinePackListBottomSheet bottomSheetRef={props.lifelinePacks} />
      {lobby.arenaQuestion ? (
        <ConfirmationDialog
          confirmationDialogData={getArenaDialog(lobby.arenaQuestion, isHost, translationFn)}
          onConfirmationDialogDataChange={props.closeDialog}
          onConfirmation={({ options }) => props.onConfirmingDialog(options.flow)}
        />
      ) : null}
    </>
  );
}
