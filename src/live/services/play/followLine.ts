import { serverClock } from '@/core/kit/serverClock';
import { askAgain } from '@/core/services/askAgain';
import { measureServerClock } from '@/core/services/measureServerClock';
import type { Play } from './play';
import type { PlayRoom } from './playRoom';

/** What is under way, a question or an answer, finds out by itself how the line is. */
const isAsking = ({ phase, question, stage }: Play) =>
  (phase === 'over' && stage !== 'ended') || question?.answerPhase === 'standing';

/** A player who reads that there is no connection reads it no longer than that is true. */
export const followLine = ({ get, lifetime, onChange, tell }: PlayRoom) =>
  onChange((_, { isCutOff }, before) => {
    if (!isCutOff || before.isCutOff) return;
    const isWanted = () => get().isCutOff && !lifetime.isOver();
    void askAgain(measureServerClock, {
      isWanted,
      isAnswer: (isThere) => isThere && !isAsking(get()),
    }).then(() => {
      if (isWanted()) tell({ event: 'serviceHeard', isSilent: serverClock.hasJumped() });
    });
  });
