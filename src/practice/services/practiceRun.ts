import { conditionalString } from '@/core/config/conditionalString';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import type { Lifetime } from '@/core/kit/createLifetime';
import { createSignal } from '@/core/kit/createSignal';
import { serverClock } from '@/core/kit/serverClock';
import { analytics } from '@/core/services/analytics';
import { author, type ApiResponse } from '@/core/services/http';
import type { PracticeQuestion, PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { tellRefusal } from '@/core/services/tellRefusal';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { fetchQuestionPictures } from '@/live/services/fetchQuestionPictures';
import { textKeys } from '@/texts/textKeys';
import {
  beginPlay,
  endPlay,
  getMarks,
  getResponses,
  goOn,
  runOutOfTime,
  select,
  submitSelection,
  type PracticePlay,
} from '../rules/practicePlay';
import { getEnd, getSecondsToPlay, hasPassedMinute, seededRandom } from '../rules/practiceQuiz';
import { practiceAnswers } from './practiceAnswers';
import { createPracticeMusic } from './practiceMusic';
import { practiceQuizService } from './practiceQuizService';

/** Milliseconds between two looks at the clock: more would make seconds seem uneven. */
const LOOK = 200;
/** How long the end of a quiz may be on its way without a word. */
const SLOW = 5_000;

/**
 * How far the end of a quiz has come. sending: the last answers are on their way. unheard: the service has
 * not replied yet, and they are sent again. refused: the service has not taken them. final: it has, and the
 * leaderboard follows.
 */
export type Closing = 'open' | 'sending' | 'unheard' | 'refused' | 'final';

export type Playable = { quiz: PracticeQuiz; questions: readonly PracticeQuestion[] };

/** One visit to a practice quiz: its clock, its music, the player's answers and their way to the service. */
export function createPracticeRun(
  { quiz, questions }: Playable,
  userId: string,
  lifetime: Lifetime,
) {
  const { _id: mcqId, allottedTimeInSeconds, channelInfo, userMcqResponse } = quiz;
  /** For how long other screens have lain over the quiz. */
  let covered = 0;
  let standsAt: number | undefined;
  /** Stands while a live quiz or a duel lies over the quiz: the player cannot answer then. */
  const now = () => standsAt ?? serverClock.elapsed() - covered;
  const play = createSignal(
    beginPlay(
      questions,
      userMcqResponse?.userResponses ?? [],
      now(),
      seededRandom(`${mcqId} ${userId}`),
    ),
  );
  const closing = createSignal<Closing>('open');
  const secondsToPlay = getSecondsToPlay(quiz, serverClock.now());
  const endsAt = now() + secondsToPlay * 1000;
  /** The quiz itself waits for nobody. */
  const closesAt = serverClock.elapsed() + getEnd(quiz) - serverClock.now();
  const secondsLeft = createSignal(secondsToPlay);
  const music = createPracticeMusic(lifetime);
  let stopClock = () => {};

  const getTime = () => ({
    mcqQuestionnaireId: mcqId,
    fullMarks: questions.length,
    allottedTimeInSeconds,
    totalTimeTakenInSeconds: allottedTimeInSeconds - secondsLeft.get(),
    ...(channelInfo?._id && { channelId: channelInfo._id, channelType: conditionalString.club }),
  });
  const tellTime = () => void practiceQuizService.updateTotalTimeQuizParticipation(getTime());

  /** Updates the quiz in the store, so that cards and its detail show the player's progress at once. */
  function keepInStore(isEditable: boolean) {
    const stored = quizOf<PracticeQuiz>(mcqId)(quizzesSlice.get());
    if (!stored) return;
    const wasFinal = stored.userMcqResponse?.isEditable === false;
    quizzesSlice.updateQuizInfo({
      ...stored,
      hasUserResponded: true,
      participantCount: (stored.participantCount ?? 0) + (isEditable || wasFinal ? 0 : 1),
      userMcqResponse: {
        isEditable,
        marksScored: getMarks(play.get()),
        totalTimeTakenInSeconds: getTime().totalTimeTakenInSeconds,
        userResponses: getResponses(play.get()),
      },
    } as PracticeQuiz);
  }

  function track({ over }: PracticePlay) {
    analytics.trackEvent(mixpanelEvents.practice.MCQ_PARTICIPATE, {
      mcqId,
      duration: getTime().totalTimeTakenInSeconds,
      hasTimeExceeded: over === 'timeExceeded',
      hasUserEndedQuiz: over === 'ended',
      marksScored: getMarks(play.get()),
      ...(channelInfo?._id && { clubId: channelInfo._id, clubName: conditionalString.club }),
    });
  }

  /** Tells the service all answers so far. */
  function tell() {
    const told = play.get();
    const answers = {
      ...getTime(),
      totalQuestions: questions.length,
      marksScored: getMarks(told),
      userResponses: getResponses(told),
      hasTimeExceeded: told.over === 'timeExceeded',
    };
    practiceAnswers.give(userId, { answers, onReply: (reply) => hear(reply, told) });
  }

  function hear(reply: ApiResponse, told: PracticePlay) {
    // What the app shows now is another player's.
    if (author().userId !== userId) return;
    const isClosed = reply.status === statusString.cannot_edit_mcq_response;
    if (reply.status === statusString.success || isClosed) {
      const isFinal = isClosed || told.over !== undefined;
      if (!isClosed) track(told);
      keepInStore(!isFinal);
      if (isFinal) finish('final');
      return;
    }
    if (!lifetime.isOver()) {
      tellRefusal(reply, textKeys.somethingWentWrong);
    }
    if (told.over) closing.set('refused');
  }

  function finish(state: Closing) {
    stopClock();
    music.stop();
    closing.set(state);
    if (state !== 'sending') return;
    lifetime.after(SLOW, () => closing.get() === 'sending' && closing.set('unheard'));
  }

  /** On a slow line the time would pass before the next question can be seen. */
  function fetchNext() {
    const { questions: all, index } = play.get();
    all.slice(index + 1, index + 2).forEach(({ question }) => fetchQuestionPictures(question));
  }

  /** Each change that answers something, or ends the quiz, goes to the service. */
  function change(next: PracticePlay) {
    const before = play.get();
    if (next === before || closing.get() === 'final') return;
    play.set(next);
    const count = ({ questions: all }: PracticePlay) =>
      all.filter(({ isAnswered }) => isAnswered).length;
    const isAnswer = count(next) > count(before);
    if (next.over) finish('sending');
    if (next.index !== before.index) fetchNext();
    if (isAnswer || next.over !== before.over) tell();
    if (isAnswer || next.index !== before.index) tellTime();
  }

  function look() {
    const before = secondsLeft.get();
    const time = Math.min(endsAt - now(), closesAt - serverClock.elapsed());
    const left = Math.max(0, Math.ceil(time / 1000));
    if (left >= before) return;
    secondsLeft.set(left);
    if (hasPassedMinute(before, left)) tellTime();
    if (left === 0) change(runOutOfTime(play.get()));
  }

  return {
    play,
    closing,
    secondsLeft,
    music,

    start() {
      if (play.get().over || secondsLeft.get() === 0) {
        // On the last visit the quiz ended, and the service was not told.
        if (!play.get().over) play.set(runOutOfTime(play.get()));
        finish('sending');
        return tell();
      }
      fetchNext();
      stopClock = lifetime.every(LOOK, look);
      music.start();
    },

    /** Whether the player sees the quiz, or another screen lies over it. */
    follow(isSeen: boolean) {
      music.follow(isSeen);
      const time = now();
      covered = serverClock.elapsed() - time;
      standsAt = isSeen ? undefined : time;
    },

    selectOption: (optionId: string) => change(select(play.get(), optionId, now())),
    submitResponse: () => change(submitSelection(play.get(), now())),
    getNextQuestion: () => change(goOn(play.get(), now())),
    /** If the service has refused the end before, it is sent again. */
    endQuiz() {
      if (closing.get() === 'refused') {
        finish('sending');
        tell();
      } else change(endPlay(play.get(), now()));
    },
  };
}

export type PracticeRun = ReturnType<typeof createPracticeRun>;
