/*
 * Decides how a question of the show is opened: for reading, for answering, or not at all when the
 * screen data holds no options. The data is checked first, then Question picks the view once and
 * forbids screen capture while it is mounted.
 */
import { useEffect, useState } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { screenCapture } from '@/platform/screenCapture';
import { AbsentState } from '@/widgets/AbsentState';
import { getLevelInfo } from '../../../services/levelInfo';
import { AnsweredQuestion } from './AnsweredQuestion';
import { OpenQuestion } from './OpenQuestion';
import type { QuestionInput } from './questionInput';

/** Whether the question was answered earlier: in this run, or in a level that the player has passed. */
function isToBeRead({ quizLevel, questionIndex }: QuestionInput) {
  const { currentQuizLevel, userCurrentLevelInfo } = getLevelInfo('kaun_banega_crorepati');
  // With a responseLength of 4 in the current level, indexes 0 to 3 are for reading and index 4 is
  // open. A missing length counts as 0, so nothing in that level has been answered yet.
  return quizLevel < currentQuizLevel || questionIndex < (userCurrentLevelInfo.responseLength ?? 0);
}

/**
 * Narrows the partial screen data to QuestionInput. A missing question, missing options and an
 * empty list of options all fail.
 */
const hasQuestion = (input: Partial<QuestionInput>): input is QuestionInput =>
  (input.question?.options?.length ?? 0) > 0;

/** One question of the show. */
export function KbcParticipationController() {
  const input = useScreenData(routes.kbcParticipation);
  const leave = () => navigation.pop();
  return hasQuestion(input) ? (
    <Question input={input} onBackPress={leave} />
  ) : (
    <AbsentState phase="gone" onRetry={leave} onLeave={leave} style={{ flex: 1 }} />
  );
}

type Props = { input: QuestionInput; onBackPress: () => void };

function Question(props: Props) {
  // Worked out once, on mount. If it were read again on each render, a change in the level info
  // after the answer could swap the open question for the reading view before the result is shown.
  const [isViewOnly] = useState(() => isToBeRead(props.input));
  const { on } = useLifetime();
  useEffect(() => {
    screenCapture.forbid();
    on(screenCapture.allow);
  }, [on]);
  return isViewOnly ? <AnsweredQuestion {...props} /> : <OpenQuestion {...props} />;
}
