/*
 * Fetches the promotions from one of two addresses, depending on whether the user is logged in.
 */
import { doGet, isUserLoggedIn } from '@/core/services/http';
import type { Id, Media } from '@/core/services/records/common';
import { environment } from '@/platform/environment';

const { SOCIAL_URL, SOCIAL_URL_V2 } = environment;

/** A banner, and what it leads to. */
export type Promotion = {
  flowType: string;
  flowId?: Id;
  clickLink?: string;
  thumbnailImage: Media;
};

export const promotionService = {
  // The login state is read at each call, so a call after sign-in goes to the other address.
  getPromotions: () =>
    doGet<{ features?: Promotion[] }>(
      isUserLoggedIn()
        ? `${SOCIAL_URL_V2}user/feature/trait/all`
        : `${SOCIAL_URL}pl/feature/trait/all`,
    ),
};
