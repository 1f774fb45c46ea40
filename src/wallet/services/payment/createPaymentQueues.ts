import { inOrder } from '@/core/kit/inOrder';
import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { getServiceTime } from '@/core/services/getServiceTime';
import { samePlayer } from '@/core/services/samePlayer';
import { PATIENCE } from './confirmPayment';
import { provedBy, type Provable } from './openPayments';
import { paymentsUnderWay } from './paymentsUnderWay';

/** confirming: money may have moved, and the service has not answered yet. */
export type PaymentStep = 'ordering' | 'paying' | 'confirming';

/** Where the player looks at a payment. */
export type PaymentScreen = {
  onStep: (step: PaymentStep) => void;
  /** Whether the player has gone on: then no checkout opens any more, and nothing is sent again. */
  hasLeft: () => boolean;
  /** The wallet is to pay what it can. */
  usesWallet?: boolean;
};

/** The player who has pressed there, and waits for the end. */
export type Payer = PaymentScreen & {
  /** They have waited long enough to hear that the payment is being confirmed. */
  onLate: () => void;
  isLate: () => boolean;
  /** Whether they are still signed in. Nothing is taken or told in their name when somebody else is. */
  isHere: () => boolean;
  /** Whoever has left long ago no longer means it, where nothing has been sent yet. */
  isWanted: () => boolean;
  /** When, in time that runs on evenly. */
  pressedAt: number;
};

/** `earlier` is how a payment for the very same thing has ended that was under way at the press. */
type Pay<End> = (payer: Payer, earlier?: End) => Promise<End>;

/** Payments that the same thing would prove are made one after the other, in the order of the presses. */
export function createPaymentQueues<End>() {
  const queues = new Map<string, ReturnType<typeof inOrder>>();
  const underWay = new Map<string, Promise<End>>();
  return (thing: Provable, screen: PaymentScreen, pay: Pay<End>): Promise<End> => {
    const player = appState.getUser()?.userId;
    const proof = `${player} ${provedBy(thing)}`;
    const queue = queues.get(proof) ?? inOrder();
    queues.set(proof, queue);
    const name = `${player} ${thing.id}`;
    const earlier = underWay.get(name)?.catch(() => undefined);
    const isHere = samePlayer();
    const pressedAt = serverClock.elapsed();
    const hasLeft = () => !isHere() || screen.hasLeft();
    const isWanted = () => isHere() && (!hasLeft() || serverClock.elapsed() - pressedAt < PATIENCE);
    let shown: PaymentStep | undefined;
    function onStep(step: PaymentStep) {
      if (step !== shown) screen.onStep(step);
      shown = step;
      paymentsUnderWay.note(thing, step !== 'confirming');
    }
    const onLate = () => onStep('confirming');
    const isLate = () => shown === 'confirming';
    onStep('ordering');
    const timer = earlier && setTimeout(onLate, PATIENCE);
    const end = queue(async () => {
      // By the service's time payments are told apart. The phone's own may be hours off.
      await getServiceTime();
      clearTimeout(timer);
      const payer = { ...screen, onStep, onLate, isLate, hasLeft, isHere, isWanted, pressedAt };
      return pay(payer, await earlier);
    });
    underWay.set(name, end);
    return end.finally(() => {
      paymentsUnderWay.note(thing, false);
      if (underWay.get(name) === end) underWay.delete(name);
    });
  };
}
