import { findIn, hasAnswered } from '@/core/services/http';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { withReadingInPlay, type LiveQuiz } from '../rules/quizRecord';
import { loadLiveQuiz } from './loadLiveQuiz';
import { tellNewStart } from './tellNewStart';

/**
 * The quiz of a play as it stands now: operators may move it, its prize grows with the places taken, and a play
 * is built ahead. No list need hold it.
 */
export function createLatestQuiz(quiz: LiveQuiz) {
  let kept = quiz;
  // A list that comes late brings news of the quiz, but none of its questions.
  const get = (): LiveQuiz => ({ ...kept, ...quizOf<LiveQuiz>(quiz._id)(quizzesSlice.get()) });
  const keep = (latest: LiveQuiz) => {
    kept = latest;
    quizzesSlice.updateQuizInfo(latest);
  };
  return {
    get,
    keep,

    /** Resolves with whether the service has answered; without that the quiz stays as it was. */
    async refresh(): Promise<boolean> {
      const reply = await loadLiveQuiz(quiz._id);
      const before = get();
      const { data: read } = reply;
      if (read) {
        tellNewStart(before, read);
        keep(withReadingInPlay(before, read));
      } else if (findIn(reply).phase === 'gone' && before.mcqType === 'arena') {
        // The service forgets arenas that are called off.
        keep({ ...before, status: 'cancelled' });
      }
      return hasAnswered(reply);
    },
  };
}

export type LatestQuiz = ReturnType<typeof createLatestQuiz>;
