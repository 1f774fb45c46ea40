/*
 * Shows a full-screen video player while the hint is open, and lets the back key close it. The
 * component itself renders nothing; the player is handed to the layer hook, and null takes it away
 * again.
 */
import { useBackKey } from '@/core/navigation/backGuards';
import { useLayer } from '@/widgets/layers/useLayer';
import { YouTubeShortsIFrameFullScreenPlayer } from '../../parts/video/YouTubeShortsIFrameFullScreenPlayer';

export type HintOfTheDay = {
  hintOfTheDayYouTubeVideoId: string;
  hintOfTheDayModalShow: boolean;
  onCloseHintOfTheDayModal: () => void;
};

/** The video of the day over the whole screen. */
export function HintOfTheDayModal(props: HintOfTheDay) {
  const { hintOfTheDayYouTubeVideoId, hintOfTheDayModalShow, onCloseHintOfTheDayModal } = props;
  useBackKey(() => {
    onCloseHintOfTheDayModal();
    // Tells the guard that the press has been dealt with, so it does not also leave the screen.
    return true;
  }, hintOfTheDayModalShow);
  useLayer(
    hintOfTheDayModalShow ? (
      <YouTubeShortsIFrameFullScreenPlayer
        hintOfTheDayYouTubeVideoId={hintOfTheDayYouTubeVideoId}
        onClose={onCloseHintOfTheDayModal}
      />
    ) : null,
  );
  return null;
}
