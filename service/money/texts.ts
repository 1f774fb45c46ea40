/*
 * Holds the messages that the money calls show to a player, each in English and Hindi. The calls
 * pick them by key, mostly to go with a refusal, and some tell where the money is now.
 */
import type { Text } from '../core/records';

/**
 * `satisfies` checks that each entry is a Text but keeps the exact keys, so a misspelt key fails
 * to compile. The ₹50 in `payoutTooSmall` is written out in both languages and has to change
 * together with `leastRupees` in the payout routes. `noLongerThere` says that nothing was charged,
 * while `paymentReturned` is for money that did arrive and now lies in the wallet, so the two
 * cannot stand in for each other.
 */
export const moneyTexts = {
  zelks: { en: 'Zelks', hi: 'ज़ेल्क्स' },
  walletTooLow: {
    en: 'There is not enough money in your wallet.',
    hi: 'आपके वॉलेट में पैसे कम हैं।',
  },
  walletCovers: {
    en: 'Your wallet now covers the price. Please choose the wallet.',
    hi: 'अब आपके वॉलेट में पूरी कीमत है। कृपया वॉलेट चुनें।',
  },
  noLongerThere: {
    en: 'This is no longer available. Nothing was charged.',
    hi: 'यह अब नहीं मिल सकता। आपके पैसे नहीं कटे।',
  },
  paymentUnknown: {
    en: 'We could not confirm this payment.',
    hi: 'यह पेमेंट कन्फर्म नहीं हो पाया।',
  },
  paidTwice: {
    en: 'You are already registered. This payment is in your wallet.',
    hi: 'आप पहले से रजिस्टर्ड हैं। यह पेमेंट आपके वॉलेट में है।',
  },
  paymentReturned: {
    en: 'This is no longer available. Your money is in your wallet.',
    hi: 'यह अब नहीं मिल सकता। आपके पैसे आपके वॉलेट में हैं।',
  },
  transferToSelf: {
    en: 'You cannot transfer Zelks to yourself.',
    hi: 'आप खुद को ज़ेल्क्स ट्रांसफर नहीं कर सकते।',
  },
  unknownReceiver: {
    en: 'This player is no longer here.',
    hi: 'यह खिलाड़ी अब यहां नहीं है।',
  },
  verifyEmailFirst: {
    en: 'Please verify your email first.',
    hi: 'कृपया पहले अपना ईमेल वेरिफाई करें।',
  },
  verifyMobileFirst: {
    en: 'Please verify your mobile number first.',
    hi: 'कृपया पहले अपना मोबाइल नंबर वेरिफाई करें।',
  },
  payoutTooSmall: {
    en: 'You can withdraw ₹50 or more.',
    hi: 'आप ₹50 या उससे ज़्यादा निकाल सकते हैं।',
  },
  payoutCancelled: {
    en: 'The payout link is cancelled. The money is back in your wallet.',
    hi: 'पैसे निकालने का लिंक कैंसल हो गया। पैसे आपके वॉलेट में वापस आ गए हैं।',
  },
  payoutClosed: {
    en: 'This payout link is no longer active.',
    hi: 'पैसे निकालने का यह लिंक अब चालू नहीं है।',
  },
} satisfies Record<string, Text>;
