import type { Text } from '../core/records';

export const passTexts = {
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
