/*
 * Holds the organisers and sponsors, and puts them into the answer about an event in one language.
 * Sponsors are only shown, but the organisers also steer other code: the timetable gives quiz
 * number turn to organisers[turn % organisers.length], and the organiser board finds their quizzes
 * by name. Reordering, adding or renaming organisers therefore changes more than what is
 * displayed.
 */
import { here } from '../core/addresses';
import type { Language, Text } from '../core/records';
import { showOrganiser } from '../quizzes/quizRecord';

/**
 * Four organisers and three sets of terms share no divisor, so in twelve quizzes each organiser
 * has three, one with each set. With three organisers, each would be tied to a single fee.
 */
export type Organiser = {
  /**
   * Has to be unique, because the organiser board counts quizzes by it.
   */
  name: string;
  /** Names a picture of `vornelle/organisers`. */
  logo: string;
  type: Text;
  description: Text;
};

/** Quizzes are theirs by turns. */
export const organisers: Organiser[] = [
  {
    name: 'Lift-Off Science Club',
    logo: 'organiser_1',
    type: { en: 'club', hi: 'क्लब' },
    description: {
      en: 'School friends who build model rockets on Sundays and ask each other hard questions on the way home.',
      hi: 'स्कूल के दोस्त, जो रविवार को मॉडल रॉकेट बनाते हैं और घर लौटते हुए एक-दूसरे से मुश्किल सवाल पूछते हैं।',
    },
  },
  {
    name: 'The Page Turners',
    logo: 'organiser_2',
    type: { en: 'library', hi: 'लाइब्रेरी' },
    description: {
      en: 'A reading room with three thousand books, strong tea and a quiz on the first Friday of the month.',
      hi: 'तीन हज़ार किताबों वाला एक वाचनालय, जहां कड़क चाय मिलती है और महीने के पहले शुक्रवार को क्विज़ होता है।',
    },
  },
  {
    name: 'Green Sprouts School',
    logo: 'organiser_3',
    type: { en: 'school', hi: 'स्कूल' },
    description: {
      en: 'Half of the lessons take place in the garden. The pupils have written some of the questions themselves.',
      hi: 'यहां आधी कक्षाएं बगीचे में लगती हैं। कुछ सवाल विद्यार्थियों ने खुद लिखे हैं।',
    },
  },
  {
    name: 'Hilltop College Quiz Society',
    logo: 'organiser_5',
    type: { en: 'college', hi: 'कॉलेज' },
    description: {
      en: 'Unbeaten at home since its first evening, and still looking for somebody to change that.',
      hi: 'पहली शाम से अपने मैदान पर अजेय, और अब भी उसकी तलाश में जो इसे बदल दे।',
    },
  },
];

/**
 * The logos share one numbering with those of the organisers: 4 and 6 stand here, 1, 2, 3 and 5
 * above.
 */
const sponsors = [
  {
    name: 'Sunny Side Snacks',
    logo: 'organiser_4',
    film: 'sponsor_sunny_side',
    description: {
      en: 'Roasted, never fried: for long evenings with many questions.',
      hi: 'भुने हुए, तले हुए नहीं: ढेर सारे सवालों वाली लंबी शामों के लिए।',
    },
  },
  {
    name: 'Far & Near Travels',
    logo: 'organiser_6',
    film: 'sponsor_far_and_near',
    description: {
      en: 'Small groups, slow trains and guides who know the stories.',
      hi: 'छोटे समूह, इत्मीनान वाली रेलगाड़ियां और ऐसे गाइड जिन्हें कहानियां पता हैं।',
    },
  },
];

/**
 * Names are encoded because they become part of a path: in "Far & Near Travels" the spaces turn
 * into %20 and the sign into %26.
 */
export const showSupporters = (language: Language) => ({
  organisers: organisers.map((organiser) => ({
    ...showOrganiser(organiser),
    organiserType: organiser.type[language],
    description: organiser.description[language],
  })),
  sponsors: sponsors.map(({ name, logo, film, description }) => ({
    ...showOrganiser({ name, logo }),
    description: description[language],
    video: { cfUrl: here(`/media/films/${film}.mp4`) },
    websiteUrl: here(`/dev/website/${encodeURIComponent(name)}`),
  })),
});
