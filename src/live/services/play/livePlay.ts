import type { Lifetime } from '@/core/kit/createLifetime';
import { serverClock } from '@/core/kit/serverClock';
import { until } from '@/core/kit/until';
import { appState } from '@/core/services/appState';
import { measureServerClock } from '@/core/services/measureServerClock';
import type { Lifeline } from '@/core/services/records/question';
import { startStopwatch } from '@/platform/stopwatch';
import type { McqEvent } from '../mcqEvents';
import { mcqSocketService } from '../mcqSocketService';
import { followAnswers } from './answers';
import { followBoards } from './boards';
import { followLine } from './followLine';
import { keepMoves } from './keepMoves';
import { followPurchases, selectLifeLine } from './lifelineUse';
import type { Moment } from './play';
import { createPlayRoom } from './playRoom';
import { createPlaySounds } from './playSounds';
import type { PlayRequest } from './playSource';
import { runQuestions } from './questionLoop';
import { followStages } from './quizRecords';

/** Ends with the first answer about the time, or when the phone must do without one. */
async function endDoubt() {
  while (serverClock.isInDoubt())
    await Promise.race([until(() => !serverClock.isInDoubt(), serverClock), measureServerClock()]);
}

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

  /** Stands while a press waits for the time. */
  let doubt: Promise<void> | undefined;

  /** What is touched after a press that waits has to wait, too. */
  function inTurn(touch: () => void) {
    if (!doubt) return touch();
    const { questionIndex } = get();
    void doubt.then(() => {
      if (get().questionIndex === questionIndex) touch();
    });
  }

  /** Whoever has just woken the phone sees the question as it was. Their press counts as of when it was made. */
  function press(act: (moment: Moment) => void) {
    const getAge = startStopwatch();
    if (serverClock.isInDoubt()) doubt ??= endDoubt().finally(() => (doubt = undefined));
    inTurn(() => {
      const age = getAge();
      const now = serverClock.now() - age;
      // What is over does not begin anew.
      const isTimed = !serverClock.hasJumped() && get().phase === 'answering';
      if (isTimed) tell({ event: 'timePassed', now });
      act({ now, score: getScore(-age) });
    });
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
      press((moment) => tell({ event: 'optionSelected', optionId, ...moment })),
    selectJumbleWord: (index: number) => inTurn(() => tell({ event: 'wordSelected', index })),
    resetSelectedJumbleWordSequence: () => inTurn(() => tell({ event: 'wordsReset' })),
    moveOption: (from: number, to: number) =>
      inTurn(() => tell({ event: 'optionMoved', from, to })),
    selectNumber: (number: number) => inTurn(() => tell({ event: 'numberSelected', number })),
    submitResponse: () => press((moment) => tell({ event: 'submitted', ...moment })),
    selectLifeLine: (label: Lifeline) => press(() => void selectLifeLine(room, label)),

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
