/*
 * Lets a player pay their way into the arena that the screen data names, or shows that it is gone
 * when there is none. The payment hook holds the state, and this code decides what follows a
 * success, a vanished arena or a press on back.
 */
import { routes } from '@/core/config/routes';
import { dismissWhenOnTop } from '@/core/navigation/dismissWhenOnTop';
import { navigation } from '@/core/navigation/navigation';
import { useRoute, useScreenData } from '@/core/navigation/useRoute';
import type { Arena } from '@/core/services/records/mcq';
import { setRegistered } from '@/quiz/services/registeredQuiz';
import { AbsentState } from '@/widgets/AbsentState';
import { Page } from '@/widgets/page/Page';
import { ArenaPaymentUI } from '../../parts/ArenaPaymentUI';
import { useArenaPayment } from '../../parts/useArenaPayment';

const leave = () => navigation.pop();

/** The way into an arena that somebody else has set up. */
export function ArenaUserRegistrationController() {
  const { quiz } = useScreenData(routes.arenaRegistration);
  // Another arena on this screen starts anew.
  if (quiz) return <Registration key={quiz._id} arena={quiz} />;
  return (
    <Page>
      <AbsentState phase="gone" onRetry={leave} onLeave={leave} style={{ flex: 1 }} />
    </Page>
  );
}

function Registration({ arena }: { arena: Arena }) {
  // Identifies this very screen, so that dismissing it doesn't hit another one opened on top.
  const { key } = useRoute();
  const payment = useArenaPayment(arena, {
    showPlace: (newRegistrations) => setRegistered([arena], newRegistrations),
    onGone: () => void dismissWhenOnTop(key),
  });
  // Ignored while money is moving, so that the player stays until the payment has settled.
  const goBack = () => {
    if (!payment.isMoneyMoving) navigation.dismiss(key);
  };
  return <ArenaPaymentUI {...payment} hasBalanceBar onBackPress={goBack} />;
}
