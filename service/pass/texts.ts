/*
 * Holds the pass's messages in English and Hindi, and joins the pass's name to a quiz title in
 * both languages.
 */
import type { Text } from '../core/records';

/**
 * `satisfies` checks each entry against `Text` but keeps the exact keys, so a misspelt name such
 * as `passTexts.proPas` does not compile.
 */
export const passTexts = {
  proPass: { en: 'Pro Pass', hi: 'प्रो पास' },
  noPausing: {
    en: 'Your membership cannot be paused for these days.',
    hi: 'आपकी मेंबरशिप इतने दिनों के लिए पॉज़ नहीं हो सकती।',
  },
  trialUsed: {
    en: 'The free week has already been used.',
    hi: 'फ्री वाला हफ्ता आप पहले ही ले चुके हैं।',
  },
  wrongReferral: {
    en: 'This referral code cannot be used.',
    hi: 'यह रेफरल कोड इस्तेमाल नहीं किया जा सकता।',
  },
  wrongOffer: {
    en: 'This offer is no longer valid.',
    hi: 'यह ऑफर अब नहीं चलेगा।',
  },
} satisfies Record<string, Text>;

/** A quiz that is bought together with the pass. */
export const withPass = (title: Text): Text => ({
  en: `${title.en} + ${passTexts.proPass.en}`,
  hi: `${title.hi} + ${passTexts.proPass.hi}`,
});
