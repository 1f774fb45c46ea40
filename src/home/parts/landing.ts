import { createContext, useContext } from 'react';
import type { Promotion } from '../services/promotionService';

export type Landing = {
  /** Nothing until they are there. */
  promotions: readonly Promotion[] | undefined;
  /** The service has not answered: most likely there is no connection. */
  isSilent: boolean;
  /** Asks again for what the landing itself shows. */
  refresh: () => void;
  /** Whether all that belongs to a start has been begun. */
  initialLaunchDone: boolean;
  /** The video that is still to be introduced to the player; empty when there is none. */
  hintOfTheDayYouTubeVideoId: string;
  /** The player has closed it. */
  playerAnimationEnded: () => void;
};

export const LandingContext = createContext<Landing>({
  promotions: undefined,
  isSilent: false,
  refresh: () => undefined,
  initialLaunchDone: false,
  hintOfTheDayYouTubeVideoId: '',
  playerAnimationEnded: () => undefined,
});

/** What the landing has for the page that it shows. */
export const useLanding = () => useContext(LandingContext);
