import type { AnswerActions } from '@/live/parts/play/AnswerOptions';
import type { Lifeline } from '@/core/services/records/question';
import type { LifelineInfo } from '@/live/rules/mcqConfig';
import type { Play } from '@/live/services/play/play';
import type { getSides } from '../../rules/duelSides';

export type Sides = Pick<ReturnType<typeof getSides>, 'own' | 'other'>;

/** What the player can do. The same functions for the life of the screen. */
type DuelActions = AnswerActions & {
  resetSelectedJumbleWordSequence: () => void;
  submitResponse: () => void;
  selectLifeLine: (label: Lifeline) => void;
  muteUnmuteBackgroundSound: () => void;
  continueParticipationOnNewDevice: () => void;
  leave: () => void;
};

export type DuelPlayProps = {
  play: Play;
  sides: Sides;
  userId: string;
  actions: DuelActions;
  getScore: () => number;
  lifelines: readonly LifelineInfo[];
  zelkBalance?: number;
  lifelineCount?: number;
  isMute: boolean;
  /** The duel is over, but its result could not be had. */
  isResultMissing: boolean;
};
