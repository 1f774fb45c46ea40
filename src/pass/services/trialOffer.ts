import { routes } from '@/core/config/routes';
import { firstAnswer } from '@/core/kit/firstAnswer';
import { navigation } from '@/core/navigation/navigation';
import { untilAnswered } from '@/core/services/askAgain';
import { playerShelf } from '@/core/services/playerShelf';
import { samePlayer } from '@/core/services/samePlayer';
import { whenFree } from '@/wallet/services/payment/whenFree';
import { getTopLayer } from '@/widgets/layers/topLayer';
import { bringPass } from './loadPass';
import { passManager, type TrialClaim } from './passManager';

/** Stands from the sign-in on, until the player has the free week or has heard that there is none for them. */
const owed = (userId?: string) => playerShelf<boolean>('trialOffer', userId);

const check = passManager.verifyTrailPassAlreadyClaimed;

/** The newest check: whoever has signed in may have gone on without its answer. */
let latest: { isWanted: () => boolean; answer: ReturnType<typeof check> } | undefined;

/** Whether it is used up, by the first answer that comes. */
function findUsed() {
  const isAnswer = (isUsed: boolean | undefined) => isUsed !== undefined;
  const first = firstAnswer(isAnswer);
  if (latest?.isWanted()) void first.to(latest.answer);
  return untilAnswered(() => first.to(check()), isAnswer);
}

/** On Home, with no sheet or dialog over it: neither a play nor a form is disturbed. */
export const whenHomeIsFree = () =>
  whenFree(() => navigation.getCurrentRoute().name === routes.home && getTopLayer() === undefined);

/** The free week, which each player is offered after signing in. */
export const trialOffer = {
  /** Before the player is signed in: the app may be closed at any moment. */
  owe: (userId: string) => owed(userId).set(true),

  /** There is none for the player who is in. */
  end: () => owed().remove(),

  /** Whether it is used up; nothing when the service has not answered. */
  isUsed() {
    latest = { isWanted: samePlayer(), answer: check() };
    return latest.answer;
  },

  /** Offers it once the service has said that the player can have it, and Home is there for it. */
  async bring(): Promise<void> {
    const isWanted = samePlayer();
    const shelf = owed();
    if (!(await shelf.get())) return;
    const [hasPass, isUsed] = await Promise.all([bringPass(), findUsed()]);
    if (!isWanted()) return;
    if (hasPass || isUsed) return void shelf.remove();
    await whenHomeIsFree();
    if (isWanted() && !passManager.isUserPassMember()) navigation.push(routes.passTrial);
  },

  /**
   * Claims it. Whoever has gone on takes the pass for theirs, and has no button to try again: for them it is
   * claimed until the service has answered.
   */
  async claim(hasGoneOn: () => boolean): Promise<TrialClaim | undefined> {
    const isWanted = samePlayer();
    const shelf = owed();
    const isAnswer = (end: TrialClaim | undefined) => end !== 'unanswered' && end !== 'failed';
    let end = await passManager.claimTrialPass();
    if (!isAnswer(end) && hasGoneOn() && isWanted()) {
      end = await untilAnswered(passManager.claimTrialPass, isAnswer);
    }
    if (end && isAnswer(end)) void shelf.remove();
    return end;
  },
};
