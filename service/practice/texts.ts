/*
 * Holds the words of the practice quizzes in English and Hindi: names of categories, descriptions
 * by level, the title of the mixed quiz and the messages for a quiz that is refused. The tables
 * for categories and levels are typed as full records, so a new category or level does not compile
 * until it has its texts here. The name of the mixed quiz is more than a label, since the id of
 * that quiz is made of it in each category; its title can be reworded freely.
 */
import type { Text } from '../core/records';
import type { Level } from '../questions/item';
import type { PracticeCategory } from './categories';

/** As the app calls them. */
export const categoryTexts: Record<PracticeCategory, Text> = {
  aptitude: { en: 'Aptitude', hi: 'एप्टीट्यूड' },
  business: { en: 'Business', hi: 'बिज़नेस' },
  coding: { en: 'Coding', hi: 'कोडिंग' },
  culture: { en: 'Culture', hi: 'कल्चर' },
  entertainment: { en: 'Entertainment', hi: 'एंटरटेनमेंट' },
  'movies and series': { en: 'Movies & Series', hi: 'फिल्में और सीरीज़' },
  puzzle: { en: 'Puzzle', hi: 'पज़ल' },
  sports: { en: 'Sports', hi: 'स्पोर्ट्स' },
  tech: { en: 'Technology', hi: 'टेक्नोलॉजी' },
  travel: { en: 'Travel', hi: 'ट्रैवल' },
  trivia: { en: 'Trivia', hi: 'ट्रिविया' },
};

/** What a quiz says of itself, by how hard most of it is. */
export const levelTexts: Record<Level, Text> = {
  beginner: {
    en: 'Things that many people know. A good start for everybody.',
    hi: 'वे बातें जो बहुत से लोग जानते हैं। सबके लिए अच्छी शुरुआत।',
  },
  intermediate: {
    en: 'You have half heard it somewhere. Can you pick it out?',
    hi: 'कहीं न कहीं सुना तो है। क्या आप सही जवाब चुन पाएंगे?',
  },
  advance: {
    en: 'Hard questions for those who want to surprise their friends.',
    hi: 'कठिन सवाल, उनके लिए जो दोस्तों को चौंकाना चाहते हैं।',
  },
};

/** Of questions that belong to no topic. */
export const mixed = {
  name: 'mixed',
  title: { en: 'A bit of everything', hi: 'थोड़ा-थोड़ा सब कुछ' },
};

/**
 * What an author is told when a quiz is not taken. The numbers 3 and 100 are written out in both
 * languages, so they have to be changed by hand whenever the limits themselves change. With
 * satisfies each entry is checked to have both languages, while the keys stay known by name, so a
 * misspelt one is found by the compiler.
 */
export const practiceTexts = {
  tooFew: {
    en: 'A quiz needs at least 3 questions, each with a right answer.',
    hi: 'क्विज़ में कम से कम 3 सवाल चाहिए, हर एक का सही जवाब चुना हुआ।',
  },
  tooMany: {
    en: 'You have written 100 quizzes, and more do not fit here.',
    hi: 'आप 100 क्विज़ लिख चुके हैं, और यहां इससे ज़्यादा की जगह नहीं है।',
  },
  notOwn: {
    en: 'A picture or a sound is missing. Please add it again.',
    hi: 'कोई तस्वीर या आवाज़ नहीं मिली। उसे फिर से जोड़ें।',
  },
} satisfies Record<string, Text>;
