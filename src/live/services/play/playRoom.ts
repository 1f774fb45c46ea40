import { createSignal } from '@/core/kit/createSignal';
import type { Lifetime } from '@/core/kit/createLifetime';
import { serverClock } from '@/core/kit/serverClock';
import { remoteConfig } from '@/core/services/remoteConfig';
import { createLatestQuiz } from '../latestQuiz';
import { mcqConfig } from '../../rules/mcqConfig';
import { getCurrentScore } from '../../rules/questionTimes';
import { changePlay } from './changePlay';
import { openPlay, type Play, type PlayEvent } from './play';
import { createPlaySource, type PlayRequest } from './playSource';

/** Between two tries, while a question runs for all: it has only seconds. */
const LONGEST_PAUSE = 2_000;

type Listener = (event: PlayEvent, play: Play, before: Play) => void;

/** Which part of the answer time each hundred points lasts; nothing while the score falls evenly. */
function getScoreShares(): readonly number[] | undefined {
  if (!remoteConfig.getBoolean('isNewScoringEnabledInPrizedQuizV2')) return undefined;
  const { data } = remoteConfig.getObject<{ data: unknown }>('timePercentageForScorePerHundred');
  return Array.isArray(data) ? data : mcqConfig.defaultScoreChangePercentage;
}

/**
 * What all parts of a running play share: its state, its source, its timers. Everything that happens is
 * told here, changes the play, and is heard by whoever has to do something about it.
 */
export function createPlayRoom(request: PlayRequest, lifetime: Lifetime) {
  const { quiz } = request;
  const latest = createLatestQuiz(quiz);
  const source = createPlaySource(request, latest);
  const { isOwnPace } = source;
  const state = createSignal(openPlay({ questionCount: quiz.questionCount, isOwnPace }));
  const listeners: Listener[] = [];
  /** Read at the first question: the operators' values may still be on their way when the play is built. */
  let pace: { shares?: readonly number[] } | undefined;

  return {
    request,
    quiz,
    latest,
    source,
    lifetime,
    clock: { isOwnPace, now: serverClock.now, isMeasured: serverClock.isMeasured },
    longestPause: isOwnPace ? undefined : LONGEST_PAUSE,
    get: state.get,
    subscribe: state.subscribe,

    tell(event: PlayEvent) {
      const before = state.get();
      const play = changePlay(before, event);
      if (play === before) return;
      state.set(play);
      listeners.forEach((listener) => listener(event, play, before));
    },

    /** Hears what has changed the play, with the play before and after. */
    onChange: (listener: Listener) => void listeners.push(listener),

    /** What a right answer to the question is worth, now or so many milliseconds from now. */
    getScore(ahead = 0) {
      const { question } = state.get();
      if (!question) return 0;
      pace ??= { shares: getScoreShares() };
      return getCurrentScore(question.times, serverClock.now() + ahead, pace.shares);
    },

    /** Players go at their own pace, but nothing counts so many milliseconds after the end of their league. */
    isLeagueOver: (leeway = 0) =>
      isOwnPace &&
      serverClock.isMeasured() &&
      serverClock.now() > Date.parse(latest.get().endDate) + leeway,

    /** For analytics. */
    describeQuiz: () => ({ mcqId: quiz._id, mcqTitle: quiz.title, mcqType: quiz.mcqType }),
  };
}

export type PlayRoom = ReturnType<typeof createPlayRoom>;
