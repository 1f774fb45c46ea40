/*
 * Loads a practice quiz, then either runs it or shows why it cannot be played. The server clock
 * decides between the two, and a quiz without questions is never run. During play the state lives
 * in a run object outside React; the screen subscribes to it and passes its methods to the view.
 * Both branches end in the same hook, which replaces this screen with the leaderboard once that is
 * open and the screen has focus.
 */
import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { routes } from '@/core/config/routes';
import type { LoadedPhase } from '@/core/kit/createPages';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused, useScreenData } from '@/core/navigation/useRoute';
import { author } from '@/core/services/http';
import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { quizzesSlice } from '@/core/store/quizzes';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import { areAnswersShown, getEntrance, isClosingLater } from '../../rules/practiceQuiz';
import { loadPracticeQuiz } from '../../services/loadPracticeQuiz';
import { createPracticeRun, type Playable } from '../../services/practiceRun';
import { PracticeQuizParticipationUI } from './PracticeQuizParticipationUI';
import { WithoutPractice } from './WithoutPractice';

/** Milliseconds in which the player still sees what was right. */
const LAST_LOOK = 1500;

const leave = () => navigation.pop();

/** Goes on to the leaderboard, once the player looks at this screen: a live quiz may lie over it. */
function useLeaderboard(mcqId: string, isOpen: boolean, pause = 0) {
  const isFocused = useIsFocused();
  const { after } = useLifetime();
  useEffect(() => {
    // Open and focused must hold together. If the leaderboard opens while another screen lies on
    // top, the move waits until focus returns.
    if (!isOpen || !isFocused) return;
    const params = { data: { mcqId, showAd: true } };
    // The returned value serves as the effect's cleanup, so a pause under way does not outlive a
    // loss of focus; on return the pause starts again in full.
    return after(pause, () => navigation.replace(routes.practiceQuizLeaderboard, params));
  }, [after, isFocused, isOpen, mcqId, pause]);
}

/** Plays a practice quiz, from where the player has left it. */
export function PracticeQuizParticipationController() {
  const { mcqId = '', ...more } = useScreenData(routes.practiceQuizParticipation);
  const { value, phase, reload } = useLoaded({
    key: mcqId,
    load: () => loadPracticeQuiz({ mcqId, ...more }),
    readOnce: true,
  });
  // Shares the freshly loaded quiz with the store, after render and only once there is a value.
  useEffect(() => {
    if (value) quizzesSlice.updateQuizInfo(value.quiz);
  }, [value]);

  // Judged when this component renders. The run's own updates redraw Play alone, so an answer
  // given does not reopen this question.
  const isPlayed = value && getEntrance(value.quiz, serverClock.now()) === 'play';
  // The key ties a run to its quiz: another id mounts a new Play with new state instead of
  // continuing the old run.
  return isPlayed && value.questions.length > 0 ? (
    <Play key={mcqId} playable={value} />
  ) : (
    <Beside mcqId={mcqId} quiz={value?.quiz} phase={phase} onRetry={reload} />
  );
}

type BesideProps = {
  mcqId: string;
  quiz?: PracticeQuiz;
  phase: LoadedPhase;
  onRetry: () => void;
};

/** While the quiz is loading, or when it cannot be played: then its leaderboard follows as soon as it opens. */
function Beside({ mcqId, quiz, phase, onRetry }: BesideProps) {
  useQuizMoments(quiz);
  // Read from the clock during render, so a change of entrance shows only when something renders
  // this component again.
  const entrance = quiz && getEntrance(quiz, serverClock.now());
  useLeaderboard(mcqId, entrance === 'leaderboard');
  // The entrance outranks the load phase. A quiz open for play but without questions shows as
  // gone; one whose leaderboard is open shows as loading until the screen is replaced; only
  // otherwise does the real phase count.
  return (
    <WithoutPractice
      phase={entrance === 'play' ? 'gone' : entrance === 'leaderboard' ? 'loading' : phase}
      opensAt={entrance === 'waiting' ? quiz?.endDate : undefined}
      onRetry={onRetry}
      onLeave={leave}
    />
  );
}

function Play({ playable }: { playable: Playable }) {
  const { quiz } = playable;
  const { _id: mcqId } = quiz;
  const lifetime = useLifetime();
  // The initialiser runs once per mount, so the run survives every redraw, and a later playable
  // object does not restart it.
  const [run] = useState(() => createPracticeRun(playable, author().userId, lifetime));
  const play = useSyncExternalStore(run.play.subscribe, run.play.get);
  const closing = useSyncExternalStore(run.closing.subscribe, run.closing.get);
  const { isMute } = run.music;

  // Effects run in the order they are written, so the run is started before it is first told about
  // focus.
  useEffect(() => run.start(), [run]);
  const isFocused = useIsFocused();
  useEffect(() => run.follow(isFocused), [isFocused, run]);

  const isFinal = closing === 'final';
  useQuizMoments(isFinal ? quiz : undefined);
  // The answers are final but the quiz is still open to others: the screen then shows the end date
  // instead of moving on. Once a render finds this false, the leaderboard follows after the 1500
  // ms of LAST_LOOK.
  const isWaiting = isFinal && isClosingLater(quiz, serverClock.now());
  useLeaderboard(mcqId, isFinal && !isWaiting, LAST_LOOK);

  // Two hooks are called inside the props below, so no early return may be put before this one, or
  // the order of hooks would change between renders.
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
