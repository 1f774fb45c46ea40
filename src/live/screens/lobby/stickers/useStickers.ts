import { useMemo, type Dispatch } from 'react';
import { conditionalString } from '@/core/config/conditionalString';
import { mcqSocketService } from '../../../services/mcqSocketService';
import type { LobbyEvent } from '../changeLobby';

/** What the player does with stickers. Without a connection a sticker flies on this phone only. */
export const useStickers = (tell: Dispatch<LobbyEvent>) =>
  useMemo(
    () => ({
      onStickerHandler(stickerUrl: string) {
        tell({ event: 'stickerSent', stickerUrl });
        mcqSocketService.sendNewReaction({ flow: conditionalString.waitingLobby, stickerUrl });
      },
      onStickerExpand: () => tell({ event: 'stickersFolded' }),
      onStickerGone: (stickerId: number) => tell({ event: 'stickerGone', stickerId }),
    }),
    [tell],
  );
