import { routes, type RouteName } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { askAgain } from '@/core/services/askAgain';
import { whenFree } from '@/wallet/services/payment/whenFree';
import { isBusyRoute } from '../challengeRequest/popupState';
import { getScreen } from '../screens';
import { checkForUpdate, loadUpdateModal, offerUpdate } from './appUpdate';

const isPlay = ({ name }: { name: RouteName }) =>
  isBusyRoute(name) || getScreen(name).isGame === true;

/**
 * For a start that got no answer, or did not wait for it: a forced update still covers the app, only not
 * in the middle of a payment, a quiz or an exam, which may lie below another screen.
 */
export async function enforceUpdate(first: ReturnType<typeof checkForUpdate>): Promise<void> {
  let earlier: typeof first | undefined = first;
  function ask() {
    const asked = earlier ?? checkForUpdate();
    earlier = undefined;
    return asked;
  }
  const update = await askAgain(ask, {
    isWanted: () => true,
    isAnswer: (answer) => answer !== 'unanswered',
  });
  if (update !== 'forced') return;
  await loadUpdateModal();
  await whenFree(() => !navigation.getRoutes().some(isPlay));
  // The splash shows the offer; with it alone on the stack there is no way past.
  navigation.reset([{ name: routes.splash }]);
  await offerUpdate('forced');
}
