import { leaguePlays } from '@/quiz/services/leaguePlays';
import {
  withKnockout,
  withPlayedCategory,
  withPlayEnded,
  type LiveQuiz,
} from '../../rules/quizRecord';
import type { Play, Stage } from './play';
import type { PlayRoom } from './playRoom';

/** Keeps the stored quiz, as all screens read it, in step with the play. */
export function followStages({ quiz, latest, request, source, lifetime, onChange }: PlayRoom) {
  const update = (change: (quiz: LiveQuiz) => LiveQuiz) => latest.keep(change(latest.get()));

  const { questionCategory } = request;
  let isCounted = !source.isOwnPace;
  /** A play of a league counts once, also when it is left before its end. */
  function countPlay() {
    if (isCounted || !questionCategory) return;
    isCounted = true;
    update((league) => withPlayedCategory(league, questionCategory));
    void leaguePlays.settle(quiz._id, questionCategory);
  }
  /** Until its last answer has arrived it can be gone back into. */
  const isThrough = ({ stage, question }: Play) =>
    stage === 'ended' && question?.answerPhase !== 'standing';

  const changes: Partial<Record<Stage, (quiz: LiveQuiz) => LiveQuiz>> = {
    ended: withPlayEnded,
    knockedOut: withKnockout,
    wasKnockedOut: withKnockout,
    ...(quiz.mcqType === 'knockout' && { missed: withPlayEnded }),
  };
  onChange((event, play) => {
    if (source.isOwnPace) {
      if (isThrough(play)) countPlay();
    } else if (event.event === 'stageReached') {
      const change = changes[event.stage];
      if (change) update(change);
    }
  });
  return { start: () => void lifetime.on(countPlay) };
}
