import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { routes } from '@/core/config/routes';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { author } from '@/core/services/http';
import { quizzesSlice } from '@/core/store/quizzes';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import { areAnswersShown, getEntrance, isClosingLater } from '../../rules/practiceQuiz';
import { loadPracticeQuiz } from '../../services/loadPracticeQuiz';
import type { PracticeQuizRequest } from '../../services/practiceQuizService';
import { createPracticeRun, type Playable } from '../../services/practiceRun';
import { PracticeQuizParticipationUI } from './PracticeQuizParticipationUI';
import { WithoutPractice } from './WithoutPractice';

/** For a last look at what was right. */
const LAST_LOOK = 1500;

const leave = () => navigation.pop();

const showLeaderboard = (mcqId: string) =>
  navigation.replace(routes.practiceQuizLeaderboard, { data: { mcqId, showAd: true } });

/** Plays a practice quiz, from where the player has left it. */
export function PracticeQuizParticipationController() {
  const { mcqId = '', ...more } = useScreenData<PracticeQuizRequest>();
  const { value, phase, reload } = useLoaded({
    key: mcqId,
    load: () => loadPracticeQuiz({ mcqId, ...more }),
  });
  const entrance = value && getEntrance(value.quiz, serverClock.now());
  // Whoever waits for the leaderboard sees it as soon as the quiz has closed.
  useQuizMoments(entrance === 'waiting' ? value?.quiz : undefined);

  useEffect(() => {
    if (!value) return;
    quizzesSlice.updateQuizInfo(value.quiz);
    if (entrance === 'leaderboard') showLeaderboard(mcqId);
  }, [entrance, mcqId, value]);

  if (value && entrance === 'play' && value.questions.length > 0) {
    return <Play key={mcqId} playable={value} />;
  }
  return (
    <WithoutPractice
      phase={value && entrance === 'play' ? 'gone' : entrance === 'leaderboard' ? 'loading' : phase}
      opensAt={entrance === 'waiting' ? value?.quiz.endDate : undefined}
      onRetry={reload}
      onLeave={leave}
    />
  );
}

function Play({ playable }: { playable: Playable }) {
  const { quiz } = playable;
  const { _id: mcqId } = quiz;
  const lifetime = useLifetime();
  const [run] = useState(() => createPracticeRun(playable, author().userId, lifetime));
  const play = useSyncExternalStore(run.play.subscribe, run.play.get);
  const closing = useSyncExternalStore(run.closing.subscribe, run.closing.get);
  const { isMute } = run.music;

  useEffect(() => run.start(), [run]);

  const isFinal = closing === 'final';
  useQuizMoments(isFinal ? quiz : undefined);
  const isWaiting = isFinal && isClosingLater(quiz, serverClock.now());
  const { after } = lifetime;
  useEffect(() => {
    if (isFinal && !isWaiting) return after(LAST_LOOK, () => showLeaderboard(mcqId));
  }, [after, isFinal, isWaiting, mcqId]);

  return (
    <PracticeQuizParticipationUI
      play={play}
      closing={closing}
      opensAt={isWaiting ? quiz.endDate : undefined}
      isRevealed={areAnswersShown(quiz, serverClock.now())}
      allottedSeconds={quiz.allottedTimeInSeconds}
      secondsLeft={run.secondsLeft}
      isMute={useSyncExternalStore(isMute.subscribe, isMute.get)}
      muteUnmuteBackgroundSound={run.music.toggle}
      selectOption={useCallback((id: string) => run.selectOption(id), [run])}
      submitResponse={run.submitResponse}
      getNextQuestion={run.getNextQuestion}
      endQuiz={run.endQuiz}
      onLeave={leave}
    />
  );
}
