/*
 * Holds the wording of duels in English and Hindi, checked entry by entry.
 */
import type { Text } from '../core/records';

export const duelTexts = {
  title: { en: 'Challenge', hi: 'चैलेंज' },
  alreadyInDuel: {
    en: 'You are still in a challenge. Finish it first.',
    hi: 'आपका एक चैलेंज अभी चल रहा है। पहले उसे पूरा करें।',
  },
} satisfies Record<string, Text>;
