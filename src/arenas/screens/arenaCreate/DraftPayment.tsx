/*
 * Takes the host's payment for a fresh draft and drops the draft if it stays unpaid. The phase
 * decides which path does that: leaving while still choosing drops it in the cleanup, and leaving
 * later leaves it to onUnpaid. The dialog itself deletes nothing; it calls onExit, and the cleanup
 * follows once the parent takes this component away.
 */
import { useEffect, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useBackKey } from '@/core/navigation/backGuards';
import { navigation } from '@/core/navigation/navigation';
import type { Arena } from '@/core/services/records/mcq';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { ConfirmationDialog } from '@/widgets/ConfirmationDialog';
import { ArenaPaymentUI } from '../../parts/ArenaPaymentUI';
import { useArenaPayment } from '../../parts/useArenaPayment';
import { arenaDrafts } from '../../services/arenaDrafts';
import { showNewArena } from '../../services/showNewArena';

type Props = { draft: Arena; onExit: () => void };

/** The host pays for their own place, which opens the new arena. If they leave before, it is deleted. */
export function DraftPayment({ draft, onExit }: Props) {
  const { isOver } = useLifetime();
  const payment = useArenaPayment(draft, {
    showPlace: () => showNewArena(draft),
    onGone: onExit,
    // A host who is still on the screen keeps the draft after a failed attempt. It is dropped only
    // if they have left by then.
    onUnpaid: () => isOver() && arenaDrafts.drop(draft._id),
  });
  const { isRegistered } = payment;
  const { phase } = payment.payment;
  const [isLeaving, setIsLeaving] = useState(false);

  // However the player leaves. Where money may have moved, it is given up once that is known.
  const giveUp = useStableCallback(() => {
    // Once the host is registered the arena must stay, whatever the phase.
    if (!isRegistered && phase === 'choosing') arenaDrafts.drop(draft._id);
  });
  // Nothing runs on mount, as giveUp is only the cleanup. It has to keep its identity between
  // renders; otherwise a mere render would run the cleanup and drop a draft that is still being
  // paid for.
  useEffect(() => giveUp, [giveUp]);

  function goBack() {
    // While money is moving, a press on back does nothing at all, and no dialog opens either.
    if (payment.isMoneyMoving) return;
    if (phase === 'choosing') setIsLeaving(true);
    else navigation.pop();
  }
  // True is returned even if goBack ignored the press. The guard ends with the registration.
  useBackKey(() => {
    goBack();
    return true;
  }, !isRegistered);

  return (
    <>
      <ArenaPaymentUI {...payment} onBackPress={goBack} />
      <ConfirmationDialog
        confirmationDialogData={{
          visible: isLeaving,
          options: {
            headerText: translationFn(textKeys.areYouSureToExit),
            bodyText: translationFn(textKeys.areYouSureExitText),
            cancelButtonText: translationFn(textKeys.cancel),
            confirmButtonText: translationFn(textKeys.yesIDo),
          },
        }}
        onConfirmationDialogDataChange={() => setIsLeaving(false)}
        onConfirmation={onExit}
      />
    </>
  );
}
