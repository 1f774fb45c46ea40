import { useState } from 'react';
import { routes, type RouteName } from '@/core/config/routes';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation, type Target } from '@/core/navigation/navigation';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { readInput, useRoute } from '@/core/navigation/useRoute';
import { until } from '@/core/kit/until';
import { samePlayer } from '@/core/services/samePlayer';
import { trialOffer } from '@/pass/services/trialOffer';
import {
  completeSignIn,
  findTrial,
  type AcceptedSignIn,
  type SignInEnd,
} from '../services/completeSignIn';
import { friendsCode } from '../services/nameFriend';
import { openAfterSignIn } from '../services/openAfterSignIn';
import { welcomeBack } from '../services/welcomeBack';

type Entrance = {
  /** What the player is offered after signing in: it lies on top of the screen that they had wanted. */
  offers: Partial<Record<SignInEnd, Target>>;
  /** Whether a new player can have a trial, once they have answered the question for a friend's code. */
  endReferral: () => Promise<SignInEnd>;
};

const entrances: Record<'login' | 'signup', Entrance> = {
  login: { offers: { trialOpen: { name: routes.passTrial } }, endReferral: findTrial },
  signup: {
    offers: {
      trialOpen: { name: routes.passTrial },
      // A new player has probably not used the trial up.
      trialUnknown: { name: routes.passTrial },
      noTrial: { name: routes.passAlreadyClaimed },
    },
    endReferral: async () => 'trialOpen',
  },
};

const screens: readonly RouteName[] = [routes.login, routes.signup, routes.forgetPassword];
const isAtEntrance = () => screens.includes(navigation.getCurrentRoute().name);

type Way = 'form' | 'google';
type Attempt = () => Promise<AcceptedSignIn | undefined>;

/**
 * Takes the player from a sign-in that this very screen has made to what follows it. A sign-in of
 * another screen is that screen's affair. One thing runs at a time.
 */
export function useEntrance(name: keyof typeof entrances) {
  const { offers, endReferral } = entrances[name];
  const route = useRoute();
  const { key, params } = route;
  const [way, setWay] = useState<Way>('form');
  const [isNewUser, setIsNewUser] = useState(readInput(route, routes.login).isNewUser ?? false);
  const hasLeft = useHasLeft();

  async function goOn(end: SignInEnd) {
    const isWanted = samePlayer();
    const isGone = () => !navigation.getRoutes().some((route) => route.key === key);
    // A quiz that begins, or a duel, may have called the player away meanwhile.
    await until(() => isAtEntrance() || isGone(), navigation);
    if (end === 'signedOut' || !isWanted()) return;
    // Whoever has left the screen is signed in all the same, and stays where they are.
    const isLate = isGone();
    if (end === 'newPlayer' && !isLate) return setIsNewUser(true);
    if (!isLate) openAfterSignIn(params.navigationParams, offers[end]);
    if (end === 'noTrial') void trialOffer.end();
    // What could not be offered here comes later.
    else if (isLate || !offers[end]) void welcomeBack();
  }
  const [run, isLoading] = useOneAtATime(async (next: Way, work: () => Promise<unknown>) => {
    setWay(next);
    await work();
  });
  const enter = (next: Way, attempt: Attempt) =>
    run(next, async () => {
      const isSamePlayer = samePlayer();
      const accepted = await attempt();
      // Whoever has left the screen may have signed in elsewhere meanwhile, and stays who they are.
      const isWanted = () => !hasLeft() || isSamePlayer();
      if (accepted) await goOn(await completeSignIn(accepted, isWanted));
    });
  return {
    /** What runs now, if anything. */
    busyWith: isLoading ? way : undefined,
    isNewUser,
    run,
    enter,
    onUserReferralBottomSheetClose: () =>
      run('form', async () => {
        await friendsCode().remove();
        await goOn(await endReferral());
      }),
  };
}
