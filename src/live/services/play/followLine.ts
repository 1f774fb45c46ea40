import { newestOnly } from '@/core/kit/newestOnly';
import { serverClock } from '@/core/kit/serverClock';
import { askAgain } from '@/core/services/askAgain';
import { measureServerClock } from '@/core/services/measureServerClock';
import { isOnStage, type Play } from './play';
import type { PlayRoom } from './playRoom';

/** What is under way, a question or an answer, finds out by itself how the line is. */
const isAsking = (play: Play) =>
  (play.phase === 'over' && isOnStage(play)) || play.question?.answerPhase === 'standing';

const isInDoubt = (play: Play) => play.isCutOff && !isAsking(play);

/** A player who reads that there is no connection reads it no longer than that is true. */
export function followLine({ get, lifetime, onChange, tell }: PlayRoom) {
  const begin = newestOnly();
  onChange(async (_, play, before) => {
    if (!isInDoubt(play) || isInDoubt(before)) return;
    const isNewest = begin();
    const isWanted = () => isNewest() && isInDoubt(get()) && !lifetime.isOver();
    await askAgain(measureServerClock, { isWanted, isAnswer: Boolean });
    if (isWanted()) tell({ event: 'serviceHeard', isSilent: serverClock.hasJumped() });
  });
}
