import { createContext, useContext } from 'react';
import type { Loaded } from '@/core/kit/useLoaded';
import type { Promotion } from '../services/promotionService';

export type Landing = {
  promotions: Loaded<readonly Promotion[]>;
  /** False while the start, or a festival over the whole screen, is still going on. */
  initialLaunchDone: boolean;
  /** The video that is still to be introduced to the player; empty when there is none. */
  hintOfTheDayYouTubeVideoId: string;
  /** To be called when the player has closed that video. */
  playerAnimationEnded: () => void;
};

export const LandingContext = createContext<Landing>({
  promotions: { phase: 'loading', reload: () => undefined },
  initialLaunchDone: false,
  hintOfTheDayYouTubeVideoId: '',
  playerAnimationEnded: () => undefined,
});

/** What the landing has for the page that it shows. */
export const useLanding = () => useContext(LandingContext);
