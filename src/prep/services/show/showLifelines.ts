/*
 * Loads the lifelines on offer and carries out the purchase of one. A choice moves the shared play
 * state from 'open' to 'asking', halts the clock and waits for the service. Success takes the
 * price and applies the effect, while a refusal is told to the player. Both lead back to 'open'
 * and start the clock again.
 */
import type { SoundName } from '@/assets/sounds';
import { statusString } from '@/core/config/statusString';
import { createSignal } from '@/core/kit/createSignal';
import { tellRefusal } from '@/core/services/tellRefusal';
import { generalSlice } from '@/core/store/general';
import { textKeys } from '@/texts/textKeys';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import { findWrongPair, type ShowLifeline } from '../../rules/showQuestion';
import { kbcService } from '../kbcService';
import type { ShowClock } from './showClock';
import type { ShowRoom } from './showRoom';
import type { ShowSounds } from './showSounds';
import type { ShowWrites } from './showWrites';

export type LifelineOption = { label: ShowLifeline; amount: number };

const soundOf: Record<ShowLifeline, SoundName> = {
  fifty_fifty: 'sd5050',
  flip_the_question: 'sdFlip',
  bonus_shot: 'sdBonus',
};

type Tools = { clock: ShowClock; sounds: ShowSounds; writes: ShowWrites };

/** One lifeline a question, before the first pick. */
export function createShowLifelines(room: ShowRoom, { clock, sounds, writes }: Tools) {
  const { play, change, flipQuestion, lifetime } = room;
  const lifelineOptions = createSignal<readonly LifelineOption[]>([]);

  async function getLifelines() {
    const { data } = await kbcService.getLifelineInfo(room.level.quizId);
    // What is left after allowedValues is taken out maps each label to its price. A reply without
    // data leaves an empty list.
    const { allowedValues = [], ...costs } = data?.lifelines ?? {};
    // The service may offer one that this version of the app does not know yet.
    const known = allowedValues.filter((label) => Object.hasOwn(soundOf, label));
    // A lifeline without a price is offered for 0.
    lifelineOptions.set(known.map((label) => ({ label, amount: costs[label] ?? 0 })));
  }

  function take(lifeline: ShowLifeline) {
    const { question } = play.get();
    const effects = {
      fifty_fifty: { hidden: findWrongPair(question) },
      flip_the_question: { question: flipQuestion ?? question },
      bonus_shot: {},
    };
    // Effect, lifeline and phase change in one step, so the options do not open again before the
    // wrong pair is hidden.
    change({ ...effects[lifeline], lifeline, phase: 'open' });
    sounds.playSound(soundOf[lifeline]);
  }

  function pay(amount: number) {
    const { zelkAmount } = generalSlice.get();
    // The new balance shows at once and does not fall below 0: 25 less 10 gives 15, 5 less 10
    // gives 0. The refresh then asks for the real amounts.
    generalSlice.updateZelksAmount(Math.max(0, zelkAmount - amount));
    void refreshZelkAmounts();
  }

  return {
    lifelineOptions,
    getLifelines,

    /** A lifeline helps once it is paid. The clock stands until then, so that the time cannot run out. */
    async selectLifeLine({ label, amount }: LifelineOption) {
      const { phase, picks, lifeline } = play.get();
      // The phase turns to 'asking' before the first wait, so a second quick press ends here and
      // is not paid twice.
      if (phase !== 'open' || picks.length > 0 || lifeline) return;
      change({ phase: 'asking', asked: label });
      clock.halt();
      const reply = await writes.redeem(label);
      // The payment may have gone through although no reply came or the player has left, so the
      // balance is asked for anew. Neither the effect nor the clock follows.
      if (!reply || lifetime.isOver()) return void refreshZelkAmounts();
      if (reply.status === statusString.success) {
        pay(amount);
        take(label);
      } else {
        tellRefusal(reply, textKeys.somethingWentWrong, {
          insufficient_balance: textKeys.insufficientZelks,
        });
        change({ phase: 'open' });
      }
      clock.go();
    },
  };
}
