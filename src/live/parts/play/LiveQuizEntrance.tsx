import { useState, type ReactNode } from 'react';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { remoteConfig } from '@/core/services/remoteConfig';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { AbsentState } from '@/widgets/AbsentState';
import { Page } from '@/widgets/page/Page';
import type { LiveQuiz } from '../../rules/quizRecord';
import { loadLiveQuiz } from '../../services/loadLiveQuiz';

type Props = {
  mcqId: string;
  /** From the screen before. */
  brought?: LiveQuiz;
  children: (quiz: LiveQuiz) => ReactNode;
};

/** The quiz as the screen before or the store has it, if it holds enough to be played. */
function findReady({ mcqId, brought }: Props): LiveQuiz | undefined {
  const needsQuestions = !remoteConfig.getBoolean('isSocketAllowedForAllMcqType');
  return [brought, quizOf<LiveQuiz>(mcqId)(quizzesSlice.get())].find(
    (quiz) => quiz?.questionCount && (quiz.questions || !needsQuestions),
  );
}

/** Loads the quiz if need be, then shows its play. A quiz that is there stays the same for the whole play. */
export function LiveQuizEntrance(props: Props) {
  const [ready] = useState(() => findReady(props));
  return ready ? props.children(ready) : <LateEntrance {...props} />;
}

function LateEntrance({ mcqId, children }: Props) {
  const { key } = useRoute();
  const { value, ...state } = useLoaded({ key: mcqId, load: () => loadLiveQuiz(mcqId) });
  if (value) return children(value);
  const leave = () => navigation.dismiss(key);
  return (
    <Page>
      <AbsentState {...state} onRetry={state.reload} onLeave={leave} style={{ flex: 1 }} />
    </Page>
  );
}
