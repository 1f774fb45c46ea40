/*
 * Draws the foot of the arena lobby as one button whose title and disabled state both follow
 * isHost, so they cannot disagree. The initiateArena that useArenaHost returns puts a question
 * first; the start itself follows the confirmation.
 */
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { OpenLobbyProps } from '../lobbyProps';

/** The host starts the arena; the others read that they wait for it. */
export function StartButton({ isHost, initiateArena }: OpenLobbyProps) {
  const { translationFn } = useCustomTranslation();
  const { startQuizArena, waitingForTheHostToStart } = textKeys;
  return (
    <PageFoot>
      <PrimaryButton
        testID="lobby.startArena"
        title={translationFn(isHost ? startQuizArena : waitingForTheHostToStart)}
        disabled={!isHost}
        onPress={initiateArena}
      />
    </PageFoot>
  );
}
