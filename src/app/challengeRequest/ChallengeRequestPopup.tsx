import { useSyncExternalStore } from 'react';
import { getBadgeForRating } from '@/quiz/rules/vnrBadges';
import { useLayer } from '@/widgets/layers/useLayer';
import { challengeRequests } from './challengeRequests';
import { ChallengeRequestUI } from './ChallengeRequestUI';
import { PopupCard } from './PopupCard';
import { QuizIsLiveUI } from './QuizIsLiveUI';

/** Lies over whatever screen shows while a duel or a quiz that begins is offered. */
export function ChallengeRequestPopup() {
  const { subscribe, get, accept, hide, joinQuiz, reject } = challengeRequests;
  const state = useSyncExternalStore(subscribe, get, get);
  useLayer(
    state.phase === 'hidden' ? null : (
      <PopupCard onClose={hide}>
        {state.phase === 'quizIsLive' ? (
          <QuizIsLiveUI quiz={state.quiz} onJoin={joinQuiz} onClose={hide} />
        ) : (
          <ChallengeRequestUI
            request={state.request}
            badge={getBadgeForRating(state.request.userVnr ?? 0)}
            isAccepted={state.phase === 'accepted'}
            onAccept={() => void accept()}
            onReject={() => void reject()}
          />
        )}
      </PopupCard>
    ),
  );
  return null;
}
