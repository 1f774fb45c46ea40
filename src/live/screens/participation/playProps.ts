/*
 * Types what the play screen is handed from outside: the quiz, the state of the play, and the
 * functions that act on it.
 */
import type { Route } from '@/core/navigation/stack';
import type { Lifeline } from '@/core/services/records/question';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import type { AnswerActions } from '../../parts/play/AnswerOptions';
import type { LifelineInfo } from '../../rules/mcqConfig';
import type { LiveQuiz } from '../../rules/quizRecord';
import type { Play } from '../../services/play/play';

/** What the player can do. The same functions for the life of the screen. */
export type PlayActions = AnswerActions & {
  resetSelectedJumbleWordSequence: () => void;
  submitResponse: () => void;
  selectLifeLine: (label: Lifeline) => void;
  muteUnmuteBackgroundSound: () => void;
  continueParticipationOnNewDevice: () => void;
  discontinueParticipationOnDevice: () => void;
  onReviewRatingBSClose: () => void;
};

/**
 * Parts of the screen pick the few props they need from this type, so a renamed one shows up
 * there.
 */
export type PlayProps = {
  quiz: LiveQuiz;
  play: Play;
  actions: PlayActions;
  /**
   * Has to stay the same function between draws, since the score bar restarts its timers when it
   * changes.
   */
  getScore: (ahead?: number) => number;
  lifelines: readonly LifelineInfo[];
  zelkBalance?: number;
  lifelineCount?: number;
  isMute: boolean;
  userId: string;
  bottomSheetModalRef: BottomSheetRef;
  route: Route;
};
