import { sounds, type SoundName } from '@/assets/sounds';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import type { Lifetime } from '@/core/kit/createLifetime';
import { createSignal } from '@/core/kit/createSignal';
import { analytics } from '@/core/services/analytics';
import { isUserLoggedIn } from '@/core/services/http';
import { samePlayer } from '@/core/services/samePlayer';
import { snackbarRef } from '@/core/services/snackbarRef';
import { createSoundSlot } from '@/core/services/soundSlot';
import { tellRefusal } from '@/core/services/tellRefusal';
import { connection } from '@/platform/connection';
import { textKeys } from '@/texts/textKeys';
import { trueOrFalse } from '../families';
import type { LevelRef, GameQuestion } from '../gameService';
import { createGameWrites } from '../gameWrites';
import { createHelpCounter, sells, showHint } from '../helpCounter';
import { saveVisitorAnswer } from '../levels';
import { isAnswered } from './loadStatements';

const { PG_LEVEL_ATTEMPT, PG_LIFELINE_USED, PG_QUIZ_CLOSE } = mixpanelEvents.minigames;

/** How long the player sees whether it was right. */
const VERDICT = 2_000;
const COMPLETION = 5_000;
/** How long the card takes to the side that a lifeline reveals. */
export const REVEAL = 800;

export type StatementHelp = 'hint' | 'reveal_answer';

export type StatementPlay = {
  index: number;
  /**
   * guessing: the card can be swiped. revealing: it goes to the right side by itself. judged: the player
   * sees how it was, and the answer is on its way. unsent: nobody has heard it yet, so it is sent again.
   * completed: all of them were right. over: it was the last one.
   */
  phase: 'guessing' | 'revealing' | 'judged' | 'unsent' | 'completed' | 'over';
  /** To which side it went. */
  side?: boolean;
  /** On this statement. */
  used: readonly StatementHelp[];
};

export const isTrue = ({ answer }: GameQuestion) => answer === 'TRUE';

type Input = {
  level: LevelRef;
  questions: readonly GameQuestion[];
  /** Ends with the screen. */
  lifetime: Lifetime;
  /** Resolves when the game can go on. */
  showAdvert: () => Promise<void>;
};

/** The statements of a level, one after the other. Each takes one answer. */
export function createStatementQuiz({ level, questions, lifetime, showAdvert }: Input) {
  const writes = createGameWrites(trueOrFalse, level);
  const { prices, loadCosts, buy } = createHelpCounter(trueOrFalse, writes);
  const effect = createSoundSlot('Failed to load a sound of the game');
  const sound = (name: SoundName) => void effect.play(sounds[name]);

  const start = (index: number): StatementPlay => ({ index, phase: 'guessing', used: [] });
  const firstOpen = questions.findIndex((question) => !isAnswered(question));
  const play = createSignal(start(Math.max(0, firstOpen)));
  const change = (changes: Partial<StatementPlay>) => play.set({ ...play.get(), ...changes });
  const getQuestion = () => questions[play.get().index];
  /** What follows it comes only while the screen is there. */
  const wait = (ms: number) => new Promise<void>((resolve) => void lifetime.after(ms, resolve));

  const track = (event: string, more: object = {}) =>
    analytics.trackEvent(event, {
      quizType: trueOrFalse.id,
      quizLevel: level.quizLevel,
      isLoggedIn: isUserLoggedIn(),
      ...more,
    });

  /** Resolves with how many are right by now, once somebody has taken the answer. */
  async function count(question: GameQuestion, side: boolean): Promise<number | undefined> {
    const { questionId } = question;
    if (writes.isForVisitors) {
      const isAnswerCorrect = side === isTrue(question);
      await saveVisitorAnswer(trueOrFalse, questionId, { isAnswerCorrect, isAttempted: true });
      return 0;
    }
    const isSamePlayer = samePlayer();
    const reply = await writes.submit(questionId, side ? 'TRUE' : 'FALSE');
    if (!isSamePlayer()) return undefined;
    if (reply.status === statusString.success) return reply.data?.correctAnswerCount ?? 0;
    // The card says it to a player who is still there.
    if (lifetime.isOver()) tellRefusal(reply, textKeys.somethingWentWrong);
    return undefined;
  }

  /** Adverts come at half of the level and at its end, once the player has seen how it went. */
  async function goOn(rightCount: number) {
    const next = play.get().index + 1;
    if (next < questions.length) {
      if (next === Math.floor(questions.length / 2)) await showAdvert();
      return play.set(start(next));
    }
    if (rightCount === questions.length) {
      change({ phase: 'completed' });
      await wait(COMPLETION);
    }
    await showAdvert();
    change({ phase: 'over' });
  }

  /** The answer goes its way although the player leaves. */
  async function send(side: boolean, pause?: Promise<void>) {
    change({ phase: 'judged', side });
    const rightCount = await count(getQuestion(), side);
    if (lifetime.isOver()) return;
    if (rightCount === undefined) return change({ phase: 'unsent' });
    await pause;
    await goOn(rightCount);
  }

  function judge(side: boolean) {
    // The hint would lie over the verdict.
    snackbarRef.hideSnackbar();
    if (!lifetime.isOver()) {
      sound(side === isTrue(getQuestion()) ? 'sdCorrectAnswer' : 'sdWrongAnswer');
    }
    void send(side, wait(VERDICT));
  }

  function sendAgain() {
    const { phase, side } = play.get();
    if (phase === 'unsent' && side !== undefined) void send(side);
  }

  /** What was paid for counts, although the player leaves before the card has arrived. */
  function arrive() {
    if (play.get().phase === 'revealing') judge(isTrue(getQuestion()));
  }

  function give(lifeline: StatementHelp) {
    change({ used: [...play.get().used, lifeline] });
    if (lifeline === 'hint') return showHint(getQuestion());
    change({ phase: 'revealing' });
    sound('sdCorrectAnswer');
    lifetime.after(REVEAL, arrive);
  }

  return {
    play,
    isForVisitors: writes.isForVisitors,
    prices,
    sendAgain,

    start() {
      lifetime.on(effect.stop);
      lifetime.on(arrive);
      lifetime.on(connection.onReturn(sendAgain));
      track(PG_LEVEL_ATTEMPT);
      if (!writes.isForVisitors) void loadCosts();
    },

    handleSwipe(side: boolean) {
      if (play.get().phase === 'guessing') judge(side);
    },

    help(lifeline: StatementHelp) {
      track(PG_LIFELINE_USED, { lifelineName: lifeline });
      const { index } = play.get();
      const question = getQuestion();
      return buy({
        questionId: question.questionId,
        lifeline,
        canTake: () =>
          play.get().index === index &&
          play.get().phase === 'guessing' &&
          sells(question, lifeline) &&
          !lifetime.isOver(),
        give: () => give(lifeline),
      });
    },

    trackClose: () => track(PG_QUIZ_CLOSE, { fromQuestion: play.get().index }),
  };
}

export type StatementQuiz = ReturnType<typeof createStatementQuiz>;
