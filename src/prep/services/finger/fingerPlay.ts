import { statusString } from '@/core/config/statusString';
import type { Lifetime } from '@/core/kit/createLifetime';
import { createSignal } from '@/core/kit/createSignal';
import { connection } from '@/platform/connection';
import { getPickedIds, isInOrder, type FffQuestion } from '../../rules/fingerQuestion';
import type { LevelRef } from '../kbcService';
import { createShowClock } from '../show/showClock';
import { createShowSounds } from '../show/showSounds';
import { fffSound } from '../soundSwitch';
import { submitOrder } from './fingerLevel';

/** Seconds for the question alone, before the options come. */
export const READING_TIME = 5;

/** Seconds to put the options in order. */
export const ANSWER_TIME = 60;

/** After so many new tries the player may see the right order. */
export const TRIES = 5;

/** How long the player sees that the order was right, in milliseconds. */
const PRAISE = 2_000;

const music = { track: 'sdFffParticipation24', length: 24, soundSwitch: fffSound } as const;

/**
 * reading: the options are still to come. open: they can be put in order. wrong: the order was wrong, or
 * the time was up. sending: the order is right, and on its way to the service. unsent: the service has not
 * taken it yet. taken: it counts. over: the next question follows.
 */
export type FingerPhase = 'reading' | 'open' | 'wrong' | 'sending' | 'unsent' | 'taken' | 'over';

export type FingerPlay = {
  phase: FingerPhase;
  /** Places of options, in the order in which they were pressed. */
  picks: readonly number[];
  /** In seconds, as text. Without one, the time was up. */
  timeTaken?: string;
  /** How often it has been tried again. */
  tries: number;
  isRevealed: boolean;
};

type Input = { level: LevelRef; question: FffQuestion; lifetime: Lifetime };

/** One question of fastest finger first: its clocks and sounds end with its lifetime. */
export function createFingerPlay({ level, question, lifetime }: Input) {
  const play = createSignal<FingerPlay>({
    phase: 'reading',
    picks: [],
    tries: 0,
    isRevealed: false,
  });
  const change = (changes: Partial<FingerPlay>) => play.set({ ...play.get(), ...changes });

  const reading = createShowClock(
    lifetime,
    (seconds) => {
      if (seconds === READING_TIME) open();
    },
    READING_TIME,
  );
  const clock = createShowClock(
    lifetime,
    (seconds) => {
      if (seconds === ANSWER_TIME) judge();
      else if (seconds % music.length === 0) void sounds.playBackgroundSound();
    },
    ANSWER_TIME,
  );
  const sounds = createShowSounds(
    lifetime,
    () => (clock.isRunning() ? clock.seconds.get() : undefined),
    music,
  );

  function open() {
    change({ phase: 'open', picks: [], timeTaken: undefined });
    clock.reset();
    clock.go();
    void sounds.playBackgroundSound();
  }

  function judge(timeTaken?: string) {
    clock.halt();
    sounds.stopBackgroundSound();
    const isRight = isInOrder(question, play.get().picks);
    sounds.playSound(isRight ? 'sdCorrectAnswer' : 'sdWrongAnswer');
    change({ phase: isRight ? 'sending' : 'wrong', timeTaken });
    if (isRight) void send();
  }

  /** A right order counts once the service has taken it. */
  async function send() {
    change({ phase: 'sending' });
    const { picks, timeTaken } = play.get();
    const reply = await submitOrder({
      ...level,
      questionId: question.questionId,
      userOptionIds: getPickedIds(question, picks),
      timeTaken,
    });
    if (lifetime.isOver()) return;
    if (reply.status === statusString.success) {
      change({ phase: 'taken' });
      lifetime.after(PRAISE, () => change({ phase: 'over' }));
    } else change({ phase: 'unsent' });
  }

  function sendAgain() {
    if (play.get().phase === 'unsent') void send();
  }

  return {
    play,
    readingSeconds: reading.seconds,
    seconds: clock.seconds,
    sendAgain,

    /** Whether the player sees the question, or another screen lies over it. */
    follow(isSeen: boolean) {
      reading.follow(isSeen);
      clock.follow(isSeen);
      sounds.follow(isSeen);
    },

    start() {
      sounds.start();
      lifetime.on(connection.onReturn(sendAgain));
      reading.go();
    },

    pick(place: number) {
      const { phase, picks } = play.get();
      if (phase === 'open' && !picks.includes(place)) change({ picks: [...picks, place] });
    },

    clear() {
      if (play.get().phase === 'open') change({ picks: [] });
    },

    confirm() {
      const { phase, picks } = play.get();
      if (phase !== 'open' || picks.length < question.options.length) return;
      judge((clock.getElapsed() / 1000).toFixed(2));
    },

    tryAgain() {
      const { phase, tries } = play.get();
      if (phase !== 'wrong') return;
      change({ tries: tries + 1 });
      open();
    },

    reveal() {
      const { phase, tries } = play.get();
      if (phase === 'wrong' && tries >= TRIES) change({ isRevealed: true });
    },
  };
}

export type Finger = ReturnType<typeof createFingerPlay>;
