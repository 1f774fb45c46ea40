import { routes } from '@/core/config/routes';
import { nextChance } from '@/core/kit/nextChance';
import { navigation } from '@/core/navigation/navigation';
import { isBusyRoute } from '../challengeRequest/popupState';
import { checkForUpdate, loadUpdateModal, offerUpdate } from './appUpdate';

const PAUSE = 60_000;

/**
 * For a start that got no answer, or did not wait for it: a forced update still covers the app, only not
 * in the middle of a quiz.
 */
export async function enforceUpdate(first: ReturnType<typeof checkForUpdate>): Promise<void> {
  let update = await first;
  while (update === 'unanswered') {
    await nextChance(PAUSE);
    update = await checkForUpdate();
  }
  if (update !== 'forced') return;
  await loadUpdateModal();
  await endOfQuiz();
  // The splash shows the offer; with it alone on the stack there is no way past.
  navigation.reset([{ name: routes.splash }]);
  await offerUpdate('forced');
}

/** At once when none is played. */
function endOfQuiz(): Promise<void> {
  return new Promise((resolve) => {
    const look = () => {
      if (isBusyRoute(navigation.getCurrentRoute().name)) return;
      stop();
      resolve();
    };
    const stop = navigation.subscribe(look);
    look();
  });
}
