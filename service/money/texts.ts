import type { Text } from '../core/records';

export const moneyTexts = {
  walletTooLow: {
    en: 'There is not enough money in your wallet.',
    hi: 'आपके वॉलेट में पर्याप्त पैसे नहीं हैं।',
  },
  walletCovers: {
    en: 'Your wallet now covers the price. Please choose the wallet.',
    hi: 'अब आपके वॉलेट में पूरी कीमत है। कृपया वॉलेट चुनें।',
  },
  noLongerThere: {
    en: 'This is no longer available. Nothing was charged.',
    hi: 'यह अब उपलब्ध नहीं है। कोई शुल्क नहीं लिया गया।',
  },
  paymentUnknown: {
    en: 'We could not confirm this payment.',
    hi: 'हम इस भुगतान की पुष्टि नहीं कर सके।',
  },
  paymentReturned: {
    en: 'This is no longer available. Your money is in your wallet.',
    hi: 'यह अब उपलब्ध नहीं है। आपके पैसे आपके वॉलेट में हैं।',
  },
  transferToSelf: {
    en: 'You cannot transfer Zelks to yourself.',
    hi: 'आप खुद को Zelks ट्रांसफर नहीं कर सकते।',
  },
  unknownReceiver: {
    en: 'This player is no longer here.',
    hi: 'यह खिलाड़ी अब यहाँ नहीं है।',
  },
  verifyEmailFirst: {
    en: 'Please verify your email first.',
    hi: 'कृपया पहले अपना ईमेल सत्यापित करें।',
  },
  verifyMobileFirst: {
    en: 'Please verify your mobile number first.',
    hi: 'कृपया पहले अपना मोबाइल नंबर सत्यापित करें।',
  },
  payoutTooSmall: {
    en: 'You can withdraw ₹50 or more.',
    hi: 'आप ₹50 या उससे अधिक निकाल सकते हैं।',
  },
  payoutCancelled: {
    en: 'The payout link is cancelled. The money is back in your wallet.',
    hi: 'पेआउट लिंक रद्द कर दिया गया है। पैसे आपके वॉलेट में वापस आ गए हैं।',
  },
  payoutClosed: {
    en: 'This payout link is no longer active.',
    hi: 'यह पेआउट लिंक अब सक्रिय नहीं है।',
  },
} satisfies Record<string, Text>;
