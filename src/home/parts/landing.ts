import { createContext, useContext } from 'react';
import type { Loaded } from '@/core/kit/useLoaded';
import type { Promotion } from '../services/promotionService';

export type Landing = {
  promotions: Loaded<readonly Promotion[]>;
  /** Whether all that belongs to a start has been begun. */
  initialLaunchDone: boolean;
  /** The video that is still to be introduced to the player; empty when there is none. */
  hintOfTheDayYouTubeVideoId: string;
  /** The player has closed it. */
  playerAnimationEnded: () => void;
};

export const LandingContext = createContext<Landing>({
  promotions: { phase: 'loading', reload: async () => undefined },
  initialLaunchDone: false,
  hintOfTheDayYouTubeVideoId: '',
  playerAnimationEnded: () => undefined,
});

/** What the landing has for the page that it shows. */
export const useLanding = () => useContext(LandingContext);
