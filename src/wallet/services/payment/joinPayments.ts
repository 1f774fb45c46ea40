import { samePlayer } from '@/core/services/samePlayer';

/** confirming: money may have moved, and the service has not answered yet. */
export type PaymentStep = 'ordering' | 'paying' | 'confirming';

/** Where the player looks at a payment. */
export type PaymentScreen = {
  onStep: (step: PaymentStep) => void;
  /** Whether the player has gone on: then no checkout opens any more, and nothing is sent again. */
  hasLeft: () => boolean;
};

/** All screens that look at one payment, and the player who has pressed there. */
export type Payer = PaymentScreen & {
  /** Whether they are still signed in. Nothing is taken or told in their name when somebody else is. */
  isHere: () => boolean;
};

type Running<End> = { end: Promise<End>; screens: PaymentScreen[]; step: PaymentStep };

/**
 * Who pays for the same thing again while the first payment runs, perhaps on a screen that was opened anew,
 * joins it: there is one payment, and all screens hear of it.
 */
export function joinPayments<End>() {
  const payments = new Map<string, Running<End>>();
  return (name: string, screen: PaymentScreen, pay: (all: Payer) => Promise<End>): Promise<End> => {
    const running = payments.get(name);
    if (running) {
      running.screens.push(screen);
      screen.onStep(running.step);
      return running.end;
    }
    const screens = [screen];
    const isHere = samePlayer();
    const all: Payer = {
      isHere,
      onStep(step) {
        const payment = payments.get(name);
        if (payment) payment.step = step;
        screens.forEach(({ onStep }) => onStep(step));
      },
      hasLeft: () => !isHere() || screens.every(({ hasLeft }) => hasLeft()),
    };
    screen.onStep('ordering');
    const end = pay(all).finally(() => void payments.delete(name));
    payments.set(name, { end, screens, step: 'ordering' });
    return end;
  };
}
