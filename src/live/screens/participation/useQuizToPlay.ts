import { useEffect, useState } from 'react';
import { useLatest } from '@/core/kit/useLatest';
import { remoteConfig } from '@/core/services/remoteConfig';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import type { LiveQuiz } from '../../rules/quizRecord';
import { loadLiveQuiz } from '../../services/loadLiveQuiz';

/** The lobby has left it in the store. Whoever comes another way may find nothing, or too little. */
function findStored(mcqId: string): LiveQuiz | undefined {
  const quiz = quizOf<LiveQuiz>(mcqId)(quizzesSlice.get());
  const needsQuestions = !remoteConfig.getBoolean('isSocketAllowedForAllMcqType');
  return quiz?.questionCount && (quiz.decryptedQuestions || !needsQuestions) ? quiz : undefined;
}

/** The quiz as it is when the play begins. */
export function useQuizToPlay(mcqId: string) {
  const [quiz, setQuiz] = useState(() => findStored(mcqId));
  const [hasFailed, setHasFailed] = useState(false);
  const load = useLatest(loadLiveQuiz);
  const isMissing = !quiz;
  useEffect(() => {
    if (!isMissing || hasFailed) return;
    void load(mcqId).then((loaded) => {
      if (loaded?.quiz) setQuiz(loaded.quiz);
      else if (loaded) setHasFailed(true);
    });
  }, [hasFailed, isMissing, load, mcqId]);
  return { quiz, hasFailed, retry: () => setHasFailed(false) };
}
