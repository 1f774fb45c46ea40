import type { Text } from '../core/records';
import type { Prizes } from './state';

export const describeQuiz = (questionCount: number, subject: Text): Text => ({
  en: `${questionCount} questions about ${subject.en}, from easy to tricky. Quick answers score more.`,
  hi: `${subject.hi} पर ${questionCount} सवाल, आसान से मुश्किल तक। जितना जल्दी सही जवाब, उतने ज़्यादा अंक।`,
});

export const describePrizes = ({ zelks }: Prizes, isLimited: boolean): Text => {
  const paid = {
    en: 'Prizes reach the winners within seconds of the last question.',
    hi: 'आख़िरी सवाल के कुछ ही सेकंड बाद इनाम विजेताओं तक पहुँच जाते हैं।',
  };
  const grows = {
    en: ' The pool grows with every place taken.',
    hi: ' हर भरी हुई जगह के साथ इनामी राशि बढ़ती है।',
  };
  const mixed = {
    en: ' Part of the larger prizes comes in Zelks.',
    hi: ' बड़े इनामों का एक हिस्सा Zelks में मिलता है।',
  };
  const parts = [paid, ...(isLimited ? [grows] : []), ...(zelks ? [mixed] : [])];
  return { en: parts.map(({ en }) => en).join(''), hi: parts.map(({ hi }) => hi).join('') };
};

export const quizTexts = {
  terms: {
    en: 'One player, one device. An answer cannot be changed. Of equal scores, the earlier last answer wins. The fee comes back only when the quiz is called off.',
    hi: 'एक खिलाड़ी, एक डिवाइस। दिया हुआ जवाब बदला नहीं जा सकता। अंक बराबर होने पर जिसका आख़िरी जवाब पहले आया, वह आगे रहता है। फ़ीस केवल क्विज़ रद्द होने पर लौटाई जाती है।',
  },
  questions: { en: 'Questions', hi: 'सवाल' },
  difficulty: { en: 'Difficulty', hi: 'मुश्किल का स्तर' },
  prizes: { en: 'Prizes', hi: 'इनाम' },
  won: { en: 'You won! Your prize is in your account.', hi: 'आप जीत गए! इनाम आपके खाते में है।' },
  goesLive: { en: 'Your quiz is about to start', hi: 'आपका क्विज़ शुरू होने वाला है' },
} satisfies Record<string, Text>;
