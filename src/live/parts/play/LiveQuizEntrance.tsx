import { useState, type ReactNode } from 'react';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { withData } from '@/core/services/http';
import { remoteConfig } from '@/core/services/remoteConfig';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { AbsentState } from '@/widgets/AbsentState';
import { Page } from '@/widgets/page/Page';
import { withReading, type LiveQuiz } from '../../rules/quizRecord';
import { loadLiveQuiz } from '../../services/loadLiveQuiz';

type Props = {
  mcqId: string;
  /** From the screen before. */
  brought?: LiveQuiz;
  children: (quiz: LiveQuiz) => ReactNode;
};

/** The quiz as the screen before and the store have it. */
function findKnown({ mcqId, brought }: Props): LiveQuiz | undefined {
  const stored = quizOf<LiveQuiz>(mcqId)(quizzesSlice.get());
  return stored && brought ? { ...stored, ...brought } : (brought ?? stored);
}

/** If it holds enough to be played. */
function findReady(props: Props): LiveQuiz | undefined {
  const needsQuestions = !remoteConfig.getBoolean('isSocketAllowedForAllMcqType');
  const quiz = findKnown(props);
  return quiz?.questionCount && (quiz.questions || !needsQuestions) ? quiz : undefined;
}

/** Loads the quiz if need be, then shows its play. A quiz that is there stays the same for the whole play. */
export function LiveQuizEntrance(props: Props) {
  const [ready] = useState(() => findReady(props));
  return ready ? props.children(ready) : <LateEntrance {...props} />;
}

function LateEntrance(props: Props) {
  const { mcqId, children } = props;
  const { key } = useRoute();
  const { value, ...state } = useLoaded({
    key: mcqId,
    load: async () =>
      withData(await loadLiveQuiz(mcqId), (read) => withReading(findKnown(props) ?? read, read)),
    readOnce: true,
  });
  if (value) return children(value);
  const leave = () => navigation.dismiss(key);
  return (
    <Page>
      <AbsentState {...state} onRetry={state.reload} onLeave={leave} style={{ flex: 1 }} />
    </Page>
  );
}
