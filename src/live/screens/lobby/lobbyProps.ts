import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import type { LiveQuiz } from '../../rules/quizRecord';
import type { TopUpFlow } from '../../rules/topUpAdvice';
import type { Balances } from './BalanceChips';
import type { ArenaQuestion, Lobby } from './changeLobby';
import type { LobbyInfoVideo } from './videos/LobbyInfoMedia';

/** Everything that the lobby shows, and everything that the player can do in it. */
export type LobbyProps = Balances & {
  lobby: Lobby;
  isLoading: boolean;
  /** The service cannot be reached: what is shown may be old. */
  isCutOff: boolean;
  retry: () => void;
  navigateToPreviousScreen: () => void;
  onShare: () => void;

  isTopUpVisible: boolean;
  hideZelksAndLifelineBuyFlowModel: (wish?: { flow: TopUpFlow }) => void;
  lifelinePacks: BottomSheetRef;
  lobbyAnalytics?: readonly LobbyInfoVideo[];
  questionTypeVideos?: readonly LobbyInfoVideo[];

  onStickerHandler: (stickerUrl: string) => void;
  onStickerExpand: () => void;
  onStickerGone: (stickerId: number) => void;

  continueParticipationOnNewDevice: () => void;
  discontinueParticipationOnDevice: () => void;

  isHost: boolean;
  initiateArena: () => void;
  onCancelArena: () => void;
  closeDialog: () => void;
  onConfirmingDialog: (question: ArenaQuestion | undefined) => void;
};

/** For the faces of an open lobby. */
export type OpenLobbyProps = LobbyProps & { quiz: LiveQuiz };
