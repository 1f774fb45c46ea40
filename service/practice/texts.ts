import type { Text } from '../core/records';
import type { Level } from '../questions/item';
import type { PracticeCategory } from './categories';

export const categoryTexts: Record<PracticeCategory, Text> = {
  aptitude: { en: 'Aptitude', hi: 'एप्टीट्यूड' },
  business: { en: 'Business', hi: 'बिज़नेस' },
  coding: { en: 'Coding', hi: 'कोडिंग' },
  culture: { en: 'Culture', hi: 'संस्कृति' },
  entertainment: { en: 'Entertainment', hi: 'मनोरंजन' },
  'movies and series': { en: 'Movies', hi: 'फिल्में' },
  puzzle: { en: 'Puzzles', hi: 'पहेलियां' },
  sports: { en: 'Sports', hi: 'खेल' },
  tech: { en: 'Technology', hi: 'टेक्नोलॉजी' },
  travel: { en: 'Travel', hi: 'यात्रा' },
  trivia: { en: 'Trivia', hi: 'सामान्य ज्ञान' },
};

export const levelTexts: Record<Level, { title: Text; description: Text }> = {
  beginner: {
    title: { en: 'Warm-up', hi: 'वार्म-अप' },
    description: {
      en: 'Things that many people know. A good start for everybody.',
      hi: 'वे बातें जो बहुत से लोग जानते हैं। सबके लिए अच्छी शुरुआत।',
    },
  },
  intermediate: {
    title: { en: 'Step up', hi: 'एक कदम आगे' },
    description: {
      en: 'You have half heard it somewhere. Can you pick it out?',
      hi: 'कहीं न कहीं सुना तो है। क्या आप सही जवाब चुन पाएंगे?',
    },
  },
  advance: {
    title: { en: 'Expert round', hi: 'उस्तादों का राउंड' },
    description: {
      en: 'Hard questions for those who want to surprise their friends.',
      hi: 'कठिन सवाल, उनके लिए जो दोस्तों को चौंकाना चाहते हैं।',
    },
  },
};

export const practiceTexts = {
  tooFew: {
    en: 'A quiz needs at least 3 questions, each with a right answer.',
    hi: 'क्विज़ में कम से कम 3 सवाल चाहिए, हर एक का सही जवाब चुना हुआ।',
  },
  notOwn: {
    en: 'A picture or a sound is missing. Please add it again.',
    hi: 'कोई तस्वीर या आवाज़ नहीं मिली। उसे फिर से जोड़ें।',
  },
} satisfies Record<string, Text>;
