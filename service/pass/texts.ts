import type { Text } from '../core/records';

export const passTexts = {
  noPausing: {
    en: 'Your membership cannot be paused for these days.',
    hi: 'आपकी सदस्यता इन दिनों के लिए रोकी नहीं जा सकती।',
  },
  trialUsed: {
    en: 'The free week has already been used.',
    hi: 'मुफ़्त सप्ताह का उपयोग पहले ही हो चुका है।',
  },
  wrongReferral: {
    en: 'This referral code cannot be used.',
    hi: 'यह रेफ़रल कोड इस्तेमाल नहीं किया जा सकता।',
  },
  wrongOffer: {
    en: 'This offer is no longer valid.',
    hi: 'यह ऑफ़र अब मान्य नहीं है।',
  },
} satisfies Record<string, Text>;
