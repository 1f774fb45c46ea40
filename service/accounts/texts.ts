/*
 * Holds what players read when an accounts call is refused, in English and in Hindi. Routes pass
 * an entry to `refuse` beside the status meant for the app: `emailTaken`, for example, goes with
 * `email_taken`.
 */
import type { Text } from '../core/records';

/**
 * `satisfies` checks that each entry is a full `Text` and still keeps the exact keys, so a
 * misspelt name such as `accountTexts.emailTake` does not compile.
 */
export const accountTexts = {
  wrongSignIn: {
    en: 'Username or password is not correct',
    hi: 'मोबाइल नंबर या पासवर्ड सही नहीं है',
  },
  wrongCode: {
    en: 'This code is wrong or has expired.',
    hi: 'यह कोड गलत है या एक्सपायर हो चुका है।',
  },
  googleUnavailable: {
    en: 'Sign-in with Google is not available here.',
    hi: 'यहां Google से लॉगिन नहीं हो सकता।',
  },
  googleUnreadable: {
    en: 'Google did not tell us who you are. Please try again.',
    hi: 'Google से आपकी जानकारी नहीं मिली। कृपया फिर से कोशिश करें।',
  },
  unknownReferral: {
    en: 'No player has this referral code.',
    hi: 'यह रेफरल कोड किसी खिलाड़ी का नहीं है।',
  },
  ownReferral: {
    en: 'You cannot use your own referral code.',
    hi: 'आप अपना ही रेफरल कोड इस्तेमाल नहीं कर सकते।',
  },
  secondReferral: {
    en: 'You have already used a referral code.',
    hi: 'आप पहले ही एक रेफरल कोड इस्तेमाल कर चुके हैं।',
  },
  mutualReferral: {
    en: 'This player joined with your code.',
    hi: 'यह खिलाड़ी आपके कोड से जुड़ा है।',
  },
  emailTaken: {
    en: 'Another account uses this email.',
    hi: 'यह ईमेल किसी दूसरे अकाउंट में इस्तेमाल हो रहा है।',
  },
  emailVerified: {
    en: 'This email is already verified.',
    hi: 'यह ईमेल पहले से वेरिफाइड है।',
  },
  mobileTaken: {
    en: 'Another account uses this mobile number.',
    hi: 'यह मोबाइल नंबर किसी दूसरे अकाउंट में इस्तेमाल हो रहा है।',
  },
} satisfies Record<string, Text>;
