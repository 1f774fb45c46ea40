import {
  withKnockout,
  withPlayedCategory,
  withPlayEnded,
  type LiveQuiz,
} from '../../rules/quizRecord';
import type { Stage } from './play';
import type { PlayRoom } from './playRoom';

/** Keeps the stored quiz, as all screens read it, in step with the play. */
export function followStages({ quiz, latest, request, source, lifetime, onChange }: PlayRoom) {
  const update = (change: (quiz: LiveQuiz) => LiveQuiz) => latest.keep(change(latest.get()));

  const { questionCategory } = request;
  let isCounted = !source.isOwnPace || !questionCategory;
  /** A play of a league counts once, also when it is left before its end. */
  function countPlay() {
    if (!isCounted) update((league) => withPlayedCategory(league, questionCategory ?? ''));
    isCounted = true;
  }

  const changes: Partial<Record<Stage, (quiz: LiveQuiz) => LiveQuiz>> = {
    ended: withPlayEnded,
    knockedOut: withKnockout,
    wasKnockedOut: withKnockout,
    ...(quiz.mcqType === 'knockout' && { missed: withPlayEnded }),
  };
  onChange((event) => {
    if (event.event !== 'stageReached') return;
    const change = changes[event.stage];
    if (source.isOwnPace) countPlay();
    else if (change) update(change);
  });
  return { start: () => void lifetime.on(countPlay) };
}
