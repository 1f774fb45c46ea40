/*
 * Shows the prepare page and sends the player from a pressed card to its game. The banners come
 * from the remote config in each render, but whether there is a place for them is settled in the
 * first render and kept while the component stays mounted. A press hands the card's id to `open`,
 * which turns it into a route and leaves the rest to the navigation with login check.
 */
import { useState } from 'react';
import { routes } from '@/core/config/routes';
import type { PlainRoute } from '@/core/navigation/screens';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { remoteConfig, useRemoteConfig } from '@/core/services/remoteConfig';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { Promotion } from '../../services/promotionService';
import type { PrepareId } from './prepareCards';
import { PrepareUI } from './PrepareUI';

type Banner = Omit<Promotion, 'thumbnailImage'> & { url: string };

/** As the operators have set them. */
function readPromotions(): readonly Promotion[] {
  // An answer without a `data` array counts as no banners, so the page needs no error phase.
  const { data } = remoteConfig.getObject<{ data: Banner[] }>('prepareSegmentBanners');
  if (!Array.isArray(data)) return [];
  // Only the picture changes shape: `{ flowType: 'x', url: 'a.png' }` becomes `{ flowType: 'x',
  // thumbnailImage: { cfUrl: 'a.png' } }`.
  return data.map(({ url, ...banner }) => ({ ...banner, thumbnailImage: { cfUrl: url } }));
}

/**
 * The type demands a route for each card id but `currentAffairs`, which needs params and is
 * handled in `open`.
 */
const games: Record<Exclude<PrepareId, 'currentAffairs'>, PlainRoute> = {
  fastestFinger: routes.fastestFingersFirstLevelSelection,
  kbc: routes.kbcLevelSelection,
  ssc: routes.sscCategorySelection,
};

/** The third page of the landing. */
export function PrepareController() {
  // The result is dropped, as `readPromotions` reads the banners itself.
  useRemoteConfig(() => remoteConfig.getString('prepareSegmentBanners'));
  // A place that was empty at first stays so until the next visit: below it lies what can be pressed.
  const [isLeftOut] = useState(() => readPromotions().length === 0);
  // A list that had banners at first is read anew, so it may still change or become empty.
  const promotions = isLeftOut ? [] : readPromotions();
  const { translationFn } = useCustomTranslation();
  const { navigateWithLoginCheck } = navigateWithLoginCheckService;

  function open(id: PrepareId) {
    if (id !== 'currentAffairs') return navigateWithLoginCheck(games[id]);
    const heading = translationFn(textKeys.currentAffairs);
    navigateWithLoginCheck(routes.practiceQuizListing, { category: 'trivia', heading });
  }

  return (
    <PrepareUI promotions={{ phase: 'ready', value: promotions }} onFeaturesCardPress={open} />
  );
}
