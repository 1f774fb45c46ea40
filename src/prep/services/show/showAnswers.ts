import { statusString } from '@/core/config/statusString';
import type { Id } from '@/core/services/records/common';
import { tellRefusal } from '@/core/services/tellRefusal';
import { textKeys } from '@/texts/textKeys';
import { isRight } from '../../rules/showQuestion';
import type { ShowClock } from './showClock';
import type { ShowRoom } from './showRoom';
import type { ShowSounds } from './showSounds';
import type { ShowWrites } from './showWrites';

/** Milliseconds from the pick until the player sees whether it was right. */
const SUSPENSE = 1_200;
/** Milliseconds from there to the explanation. */
const VERDICT = 1_200;

/** An explanation stays as long as it takes to read it. */
export const getReadingTime = (text = '') => Math.min(7_000, Math.max(1_200, 55 * text.length));

type Tools = { clock: ShowClock; sounds: ShowSounds; writes: ShowWrites };

/** Takes the picks, has the answer counted, and tells what it was worth. */
export function createShowAnswers(room: ShowRoom, { clock, sounds, writes }: Tools) {
  const { play, change, lifetime } = room;

  const judge = () => {
    const { question, picks, lifeline } = play.get();
    return isRight(question, picks, lifeline);
  };

  function goOn() {
    const { phase } = play.get();
    if (phase === 'explained') change({ phase: 'over' });
  }

  function explain() {
    change({ phase: 'explained' });
    lifetime.after(getReadingTime(play.get().question.answerExplanation), goOn);
  }

  function reveal() {
    change({ phase: 'revealed' });
    if (judge()) sounds.playSound('sdCorrectAnswer');
    lifetime.after(VERDICT, explain);
  }

  /** The answer counts once the service has taken it; until then the player does not see whether it was right. */
  async function send() {
    change({ phase: 'sending' });
    const suspense = new Promise<void>((resolve) => {
      lifetime.after(SUSPENSE, resolve);
    });
    const reply = await writes.submit(play.get().picks, clock.seconds.get() * 1000, judge());
    if (!reply || lifetime.isOver()) return;
    if (reply.status === statusString.success) {
      await suspense;
      return reveal();
    }
    tellRefusal(reply, textKeys.somethingWentWrong, {
      [statusString.question_already_answered]: textKeys.yourFirstAnswerCounts,
    });
    change({ phase: 'refused' });
  }

  return {
    goOn,

    selectOption(id: Id) {
      const { phase, picks, hidden, lifeline } = play.get();
      if (phase !== 'open' || hidden.includes(id) || picks.includes(id)) return;
      change({ picks: [...picks, id] });
      sounds.playSound('sdOptionSelect');
      const hasSecondShot = lifeline === 'bonus_shot' && picks.length === 0;
      if (hasSecondShot && !judge()) return;
      clock.halt();
      void send();
    },
  };
}
