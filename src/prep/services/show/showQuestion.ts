/*
 * Builds one question of the show from its parts and hands the screen a single object to drive it.
 * Clock, sounds, answers, lifelines and service calls work on the same room, whose `play` signal
 * tells the screen how things stand. The caller runs start() once and reports through follow()
 * when another screen covers the question.
 */
import { ANSWER_TIME, createShowClock, isTimed } from './showClock';
import { createShowAnswers } from './showAnswers';
import { createShowLifelines } from './showLifelines';
import { createShowRoom, type ShowInput } from './showRoom';
import { createShowSounds, TRACK } from './showSounds';
import { createShowWrites } from './showWrites';

/** How long the player reads that the time is up, in milliseconds. */
const TIME_UP = 2_400;

/** One question of the show, against the clock. */
export function createShowQuestion(input: ShowInput) {
  const room = createShowRoom(input);
  const { lifetime, play, change } = room;

  // The callback names `sounds`, which is declared further down. That works because it runs only
  // once the clock has been started.
  const clock = createShowClock(lifetime, (seconds) => {
    // The track starts anew at 30 and 60 seconds; 90 goes to endTime instead.
    if (seconds === ANSWER_TIME) endTime();
    else if (seconds % TRACK === 0) void sounds.playBackgroundSound();
  });
  const sounds = createShowSounds(lifetime, () =>
    clock.isRunning() ? clock.seconds.get() : undefined,
  );

  function endTime() {
    // Someone who used the first pick of a bonus shot keeps the second one, even after the time is
    // up.
    if (!isTimed(room.questionIndex) || play.get().picks.length > 0) return;
    sounds.playSound('sdWrongAnswer');
    change({ phase: 'timeUp' });
    lifetime.after(TIME_UP, () => change({ phase: 'left' }));
  }

  const writes = createShowWrites(room);
  const tools = { clock, sounds, writes };
  const answers = createShowAnswers(room, tools);
  const lifelines = createShowLifelines(room, tools);

  return {
    play,
    seconds: clock.seconds,
    lifelineOptions: lifelines.lifelineOptions,
    selectOption: answers.selectOption,
    selectLifeLine: lifelines.selectLifeLine,
    sendAgain: writes.sendAgain,
    goOn: answers.goOn,

    /** Whether the player sees the question, or another screen lies over it. */
    follow(isSeen: boolean) {
      clock.follow(isSeen);
      sounds.follow(isSeen);
    },

    // None of the requests is awaited, so the question can be played at once and the lifelines
    // appear when their reply comes.
    start() {
      sounds.start();
      clock.go();
      void sounds.playBackgroundSound();
      void writes.begin();
      void lifelines.getLifelines();
    },
  };
}

export type ShowQuestion = ReturnType<typeof createShowQuestion>;
