/*
 * Holds the wording of quizzes in English and Hindi, partly fixed and partly put together from a
 * quiz's own data. Each text carries both languages, so a change to one needs the same change in
 * the other.
 */
import type { Text } from '../core/records';
import type { Prizes } from './state';

export const describeQuiz = (questionCount: number, subject: Text): Text => ({
  en: `${questionCount} questions about ${subject.en}, from easy to tricky. Quick answers score more.`,
  hi: `${subject.hi} पर ${questionCount} सवाल, आसान से मुश्किल तक। जितना जल्दी सही जवाब, उतना ज़्यादा स्कोर।`,
});

export const describePrizes = ({ zelks }: Prizes, isLimited: boolean): Text => {
  const paid = {
    en: 'Prizes reach the winners within seconds of the last question.',
    hi: 'आखिरी सवाल के कुछ ही सेकंड बाद इनाम विजेताओं तक पहुंच जाते हैं।',
  };
  // The optional sentences begin with a space because the parts are joined without a separator.
  const grows = {
    en: ' The pool grows with every place taken.',
    hi: ' जितने स्लॉट भरेंगे, प्राइज़ पूल उतना बढ़ेगा।',
  };
  const mixed = {
    en: ' Part of each larger prize is paid in Zelks.',
    hi: ' बड़े इनामों का एक हिस्सा ज़ेल्क्स में मिलता है।',
  };
  // The first sentence is always there. A limited quiz with Zelks gets all three, in this order,
  // and the same list serves both languages so that they cannot differ in what they promise.
  const parts = [paid, ...(isLimited ? [grows] : []), ...(zelks ? [mixed] : [])];
  return { en: parts.map(({ en }) => en).join(''), hi: parts.map(({ hi }) => hi).join('') };
};

/**
 * `satisfies` checks that each entry has both languages and still lets the compiler know the exact
 * keys.
 */
export const quizTexts = {
  terms: {
    en: 'One player, one device. An answer cannot be changed. If scores are equal, whoever finished answering first wins. The fee comes back only when the quiz is called off.',
    hi: 'एक खिलाड़ी, एक डिवाइस। दिया हुआ जवाब बदला नहीं जा सकता। स्कोर बराबर होने पर जिसका आखिरी जवाब पहले आया, वह आगे रहता है। फीस सिर्फ क्विज़ कैंसल होने पर वापस मिलती है।',
  },
  questions: { en: 'Questions', hi: 'सवाल' },
  difficulty: { en: 'Difficulty', hi: 'मुश्किल का स्तर' },
  prizes: { en: 'Prizes', hi: 'इनाम' },
  won: { en: 'You won! Your prize is in your account.', hi: 'आप जीत गए! इनाम आपके अकाउंट में है।' },
  goesLive: { en: 'Your quiz is about to start', hi: 'आपका क्विज़ शुरू होने वाला है' },
} satisfies Record<string, Text>;
