import type { Lifetime } from '@/core/kit/createLifetime';
import { serverClock } from '@/core/kit/serverClock';
import { measureServerClock } from '@/core/services/measureServerClock';
import { appState } from '@/core/services/appState';
import type { Lifeline } from '@/core/services/records/question';
import type { McqEvent } from '../mcqEvents';
import { mcqSocketService } from '../mcqSocketService';
import { followAnswers } from './answers';
import { followBoards } from './boards';
import { followLine } from './followLine';
import { keepMoves } from './keepMoves';
import { followPurchases, selectLifeLine } from './lifelineUse';
import { createPlayRoom } from './playRoom';
import { createPlaySounds } from './playSounds';
import type { PlayRequest } from './playSource';
import { runQuestions } from './questionLoop';
import { followStages } from './quizRecords';

/**
 * One play of a live quiz of any kind, outside React: screens follow it and hand it every touch.
 * Its timers and listeners end with `lifetime`.
 *
 * A press changes the play. A final answer is sent, and the service's reply changes the play again.
 */
export function createLivePlay(request: PlayRequest, lifetime: Lifetime, startsMute = false) {
  const room = createPlayRoom(request, lifetime);
  const { get, tell, getScore } = room;
  const sounds = createPlaySounds(room, startsMute);
  keepMoves(room);
  followAnswers(room);
  followBoards(room);
  followLine(room);
  followPurchases(room);
  const record = followStages(room);
  const seat = { mcqId: request.quiz._id, dailySeriesMcqId: request.dailySeriesMcqId };

  function hear(news: McqEvent) {
    const isOwnAnswer =
      news.event === 'duel_opponent_question_answered' &&
      news.data.userId === appState.getUser()?.userId;
    if (!isOwnAnswer) tell(news);
    // The connection now belongs to the other device.
    if (news.event === 'vornelle_end_active_session') {
      mcqSocketService.disconnectSocket(seat);
    }
  }

  const moment = () => ({ now: serverClock.now(), score: getScore() });

  /** Whoever has just woken the phone sees the question as it was: their press is judged by the time that it is. */
  async function press(act: () => void) {
    const { questionIndex } = get();
    while (serverClock.isInDoubt()) await measureServerClock();
    if (!serverClock.hasJumped()) tell({ event: 'timePassed', now: serverClock.now() });
    if (get().questionIndex === questionIndex) act();
  }

  return {
    get,
    getQuiz: room.latest.get,
    subscribe: room.subscribe,
    onChange: room.onChange,
    getScore,
    sounds,

    start() {
      sounds.start();
      record.start();
      lifetime.on(mcqSocketService.onEvent(seat, hear));
      const otherSession = mcqSocketService.getOtherSession(seat);
      if (otherSession) hear(otherSession);
      void runQuestions(room);
    },

    selectOption: (optionId: string) =>
      void press(() => tell({ event: 'optionSelected', optionId, ...moment() })),
    selectJumbleWord: (index: number) => tell({ event: 'wordSelected', index }),
    resetSelectedJumbleWordSequence: () => tell({ event: 'wordsReset' }),
    moveOption: (from: number, to: number) => tell({ event: 'optionMoved', from, to }),
    selectNumber: (number: number) => tell({ event: 'numberSelected', number }),
    submitResponse: () => void press(() => tell({ event: 'submitted', ...moment() })),
    selectLifeLine: (label: Lifeline) => void press(() => void selectLifeLine(room, label)),

    /** The player goes on here: the other device is told. */
    continueParticipationOnNewDevice() {
      const { session } = get();
      if (session.phase === 'contested') {
        mcqSocketService.endActiveSession({ socketId: session.socketId });
      }
      tell({ event: 'deviceChosen' });
    },
  };
}

export type LivePlay = ReturnType<typeof createLivePlay>;
