import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { whenOnTop } from '@/core/navigation/whenOnTop';
import { samePlayer } from '@/core/services/samePlayer';
import { vnrManager } from './vnrManager';

/**
 * Whoever has come into another tier hears of it once that is known: not over the next game, but when they are back
 * on the screen where they are now, or at Home.
 */
export async function announceTier(checking = vnrManager.checkVNRating()): Promise<void> {
  const isSamePlayer = samePlayer();
  const { key } = navigation.getCurrentRoute();
  const change = await checking;
  if (!change || change.action === 'noChange') return;
  const isBack = (await whenOnTop(key)) || (await whenOnTop(navigation.getRoutes()[0].key));
  if (!isBack || !isSamePlayer()) return;
  const data = { ...change, onBadgeClose: () => undefined };
  navigation.navigate(routes.vnrTierChangeController, { data });
}
