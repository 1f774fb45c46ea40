import type { Lifetime } from '@/core/kit/createLifetime';
import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { measureServerClock } from '@/core/services/measureServerClock';
import type { Lifeline } from '@/core/services/records/question';
import { connection } from '@/platform/connection';
import type { McqEvent } from '../mcqEvents';
import { mcqSocketService } from '../mcqSocketService';
import { selectLifeLine } from './lifelineUse';
import type { PlayEvent } from './play';
import { createPlayRoom } from './playRoom';
import { createPlaySounds } from './playSounds';
import type { PlayRequest } from './playSource';
import { createQuestionLoop } from './questionLoop';
import { createRecordKeeper } from './quizRecords';

/**
 * One play of a live quiz of any kind, outside React: screens follow it and hand it every touch.
 * Its timers and listeners end with `lifetime`.
 */
export function createLivePlay(request: PlayRequest, lifetime: Lifetime, startsMute = false) {
  const room = createPlayRoom(request, lifetime);
  const sounds = createPlaySounds(room, startsMute);
  const loop = createQuestionLoop(room);
  const record = createRecordKeeper(room);
  const { get, tell, getScore } = room;

  /** A touch that completes an answer sends it. */
  function touch(event: PlayEvent) {
    const wasAnswered = get().question?.isAnswered;
    tell(event);
    if (wasAnswered || !get().question?.isAnswered) return;
    loop.answerWith();
    if (!get().isOwnPace) return;
    tell({ event: 'answersEnded', now: serverClock.now() });
    loop.follow();
  }

  function hear(news: McqEvent) {
    const isOwnAnswer =
      news.event === 'duel_opponent_question_answered' &&
      news.data.userId === appState.getUser()?.userId;
    if (!isOwnAnswer) tell(news);
    // The connection now belongs to the other device.
    if (news.event === 'vornelle_end_active_session') {
      mcqSocketService.disconnectSocket({ mcqId: request.quiz._id });
    }
  }

  return {
    get,
    subscribe: room.subscribe,
    onChange: room.onChange,
    getScore,
    sounds,

    start() {
      sounds.start();
      record.start();
      lifetime.on(mcqSocketService.onEvent(hear));
      // The phone may have slept, and its time stood still.
      lifetime.on(connection.onReturn(() => void measureServerClock().then(loop.follow)));
      const isClockRight = serverClock.isMeasured() || measureServerClock();
      void Promise.resolve(isClockRight).then(loop.askNext);
    },

    selectOption: (optionId: string) =>
      touch({ event: 'optionSelected', optionId, score: getScore() }),
    selectJumbleWord: (index: number) => touch({ event: 'wordSelected', index }),
    resetSelectedJumbleWordSequence: () => touch({ event: 'wordsReset' }),
    moveOption: (from: number, to: number) => touch({ event: 'optionMoved', from, to }),
    selectNumber: (number: number) => touch({ event: 'numberSelected', number }),
    submitResponse: () => touch({ event: 'submitted', score: getScore() }),
    selectLifeLine: (label: Lifeline) => {
      selectLifeLine(room, label);
      loop.follow();
    },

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
