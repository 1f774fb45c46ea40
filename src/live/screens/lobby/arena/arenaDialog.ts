/*
 * Turns an ArenaQuestion into the translated data of a confirmation dialog. The wordings hold text
 * keys and are translated on each call, so the translationFn handed in decides the language. The
 * question travels along as flow, which tells the dialogs apart.
 */
import type { TextKey } from '@/texts/textKeys';
import { textKeys } from '@/texts/textKeys';
import type { ConfirmationDialogData } from '@/widgets/ConfirmationDialog';
import type { ArenaQuestion } from '../changeLobby';

/**
 * Questions without a cancel text get an undefined cancelButtonText.
 */
type Wording = { header: TextKey; body: TextKey; confirm: TextKey; cancel?: TextKey };

const { okayGotIt } = textKeys;

/**
 * The Record makes the type check fail when a new ArenaQuestion has no wording.
 */
const wordings: Record<ArenaQuestion, Wording> = {
  startArena: {
    header: textKeys.startQuizArena,
    body: textKeys.doYouWantToStartTheQuizArena,
    confirm: textKeys.yesStartArena,
  },
  startNotAllowed: {
    header: textKeys.startQuizArenaInfo,
    body: textKeys.arenaStartRestrictionInfo,
    confirm: okayGotIt,
  },
  cancelled: {
    header: textKeys.cancellingArena,
    body: textKeys.doYouWantToCancelTheQuizArena,
    confirm: textKeys.okCancelArena,
    cancel: textKeys.noDontCancel,
  },
  cancelNotAllowed: {
    header: textKeys.youCantCancelNow,
    body: textKeys.arenaCancellingConditionInfo,
    confirm: okayGotIt,
  },
  autoCanceller: {
    header: textKeys.sorryArenaIsCancelled,
    body: textKeys.arenaAutoCancelledInfo,
    confirm: okayGotIt,
  },
};

/** What the dialog asks or tells. Hosts know that their own deadline is over. */
export function getArenaDialog(
  flow: ArenaQuestion,
  isHost: boolean,
  translationFn: (text: TextKey) => string,
): ConfirmationDialogData<ArenaQuestion> {
  const { header, body, confirm, cancel } = wordings[flow];
  // Changes the body alone: 'autoCanceller' with isHost true reads arenaAutoCancelledInfoToHost,
  // while its header and button stay the same.
  const isOwnFault = flow === 'autoCanceller' && isHost;
  return {
    visible: true,
    options: {
      flow,
      headerText: translationFn(header),
      bodyText: translationFn(isOwnFault ? textKeys.arenaAutoCancelledInfoToHost : body),
      confirmButtonText: translationFn(confirm),
      cancelButtonText: cancel && translationFn(cancel),
    },
  };
}
