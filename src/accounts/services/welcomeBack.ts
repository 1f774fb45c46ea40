import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { samePlayer } from '@/core/services/samePlayer';
import { trialOffer, whenHomeIsFree } from '@/pass/services/trialOffer';
import { friendsCode } from './nameFriend';

/**
 * What a newcomer has not come to yet, because the app was closed or they have gone on, comes as soon as Home is
 * free: the question for a friend's code, which leads on to the free week, or that week.
 */
export async function welcomeBack(): Promise<void> {
  const isWanted = samePlayer();
  if ((await friendsCode().get()) !== '') return trialOffer.bring();
  await whenHomeIsFree();
  if (isWanted()) navigation.push(routes.login, { data: { isNewUser: true } });
}
