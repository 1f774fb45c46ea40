/*
 * Turns the current offer of the challengeRequests store into a card in a layer above the screens.
 * The phase of the offer chooses the content, and presses go back to the store, whose next state
 * is then drawn here.
 */
import { useSyncExternalStore } from 'react';
import { getBadgeForRating } from '@/quiz/rules/vnrBadges';
import { useLayer } from '@/widgets/layers/useLayer';
import { challengeRequests } from './challengeRequests';
import { ChallengeRequestUI } from './ChallengeRequestUI';
import { DuelIsMadeUI } from './DuelIsMadeUI';
import { PopupCard } from './PopupCard';
import type { Offer } from './popupState';
import { QuizIsLiveUI } from './QuizIsLiveUI';

/**
 * Called without their object from here on, so these functions must not rely on "this".
 */
const { subscribe, get, accept, hide, joinDuel, joinQuiz, reject } = challengeRequests;

function draw(offer: Offer) {
  switch (offer.phase) {
    case 'quizIsLive':
      return <QuizIsLiveUI quiz={offer.quiz} onJoin={joinQuiz} onClose={hide} />;
    case 'duelIsMade':
      return (
        <DuelIsMadeUI
          duel={offer.duel}
          isOver={offer.result !== undefined}
          onJoin={joinDuel}
          onClose={hide}
        />
      );
    // Takes the remaining phases, the open request as well as the accepted one, so the card keeps
    // its content while the duel is awaited.
    default:
      return (
        <ChallengeRequestUI
          request={offer.request}
          badge={getBadgeForRating(offer.request.userVnr ?? 0)}
          isAccepted={offer.phase === 'accepted'}
          onAccept={() => void accept()}
          onReject={() => void reject()}
        />
      );
  }
}

/** Lies over whatever screen shows while a duel or a quiz that begins is offered. */
export function ChallengeRequestPopup() {
  const offer = useSyncExternalStore(subscribe, get, get);
  // The layer does the drawing, which is why this component returns null; without an offer the
  // layer is given nothing to show.
  useLayer(offer ? <PopupCard onClose={hide}>{draw(offer)}</PopupCard> : null);
  return null;
}
