import { useState, type ReactNode } from 'react';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { remoteConfig } from '@/core/services/remoteConfig';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { AbsentState } from '@/widgets/AbsentState';
import type { LiveQuiz } from '../../rules/quizRecord';
import { loadLiveQuiz } from '../../services/loadLiveQuiz';

type Props = { mcqId: string; children: (quiz: LiveQuiz) => ReactNode };

/** The screen before has left it in the store. Whoever comes another way may find nothing, or too little. */
function findStored(mcqId: string): LiveQuiz | undefined {
  const quiz = quizOf<LiveQuiz>(mcqId)(quizzesSlice.get());
  const needsQuestions = !remoteConfig.getBoolean('isSocketAllowedForAllMcqType');
  return quiz?.questionCount && (quiz.questions || !needsQuestions) ? quiz : undefined;
}

/** Brings the quiz to its play. It stays as it is when the play begins. */
export function LiveQuizEntrance({ mcqId, children }: Props) {
  const [stored] = useState(() => findStored(mcqId));
  return stored ? children(stored) : <LateEntrance mcqId={mcqId}>{children}</LateEntrance>;
}

function LateEntrance({ mcqId, children }: Props) {
  const { key } = useRoute();
  const { value, ...state } = useLoaded({ key: mcqId, load: () => loadLiveQuiz(mcqId) });
  if (value) return children(value);
  const leave = () => navigation.dismiss(key);
  return <AbsentState {...state} onRetry={state.reload} onLeave={leave} style={{ flex: 1 }} />;
}
