/*
 * Describes the papers that can be practised and holds the numbers they all share: marks,
 * questions per level and duration. The level builder cuts each sheet by these numbers, and the
 * routes mark with them. `showPaper` turns a paper into what the player is told, deriving the
 * total from the same constants, 25 * 2 = 50 marks, so that the announcement and the marking
 * cannot drift apart.
 */
import type { Text } from '../core/records';
import type { SetType } from './sets';

export type Paper = {
  /**
   * Key of the paper: levels are stored under it and requests name it. It must be unique, as a
   * second paper with the same type would replace the levels of the first.
   */
  type: SetType;
  /** Its questions, in `questions`. */
  file: string;
  name: Text;
  description: Text;
  /**
   * Both lists name the same topics in the same order, so a topic added to one belongs in the
   * other too.
   */
  topics: { en: string[]; hi: string[] };
};

/** In marks; a question that is left out costs nothing. */
export const RIGHT = 2;
/**
 * Kept positive and subtracted where marks are counted: three right and one wrong give 3 * 2 - 0.5
 * = 5.5.
 */
export const WRONG = 0.5;

/** As in the exam. */
export const QUESTIONS = 25;
/** Seconds. */
export const DURATION = 900;

/**
 * A new entry is enough to add a paper, since levels and accepted types are built from this list.
 * It must not be empty: the first entry is the fallback when a type is looked up.
 */
export const papers: Paper[] = [
  {
    type: 'ssc_cgl_tier_one_general_awareness',
    file: 'general-awareness.txt',
    name: { en: 'General Awareness', hi: 'जनरल अवेयरनेस' },
    description: {
      en: 'What an informed citizen knows about India and the world.',
      hi: 'भारत और दुनिया के बारे में वह सब, जो एक जागरूक नागरिक जानता है।',
    },
    topics: {
      en: ['History', 'Geography', 'Polity', 'Economy', 'Science', 'Art, culture and sports'],
      hi: ['इतिहास', 'भूगोल', 'राजव्यवस्था', 'अर्थव्यवस्था', 'विज्ञान', 'कला, संस्कृति और खेल'],
    },
  },
  {
    type: 'ssc_cgl_tier_one_english_comprehension',
    file: 'english-comprehension.txt',
    name: { en: 'English Comprehension', hi: 'इंग्लिश कॉम्प्रिहेंशन' },
    description: {
      en: 'How well you understand and write English.',
      hi: 'आप अंग्रेज़ी कितनी अच्छी समझते और लिखते हैं।',
    },
    topics: {
      en: ['Synonyms and antonyms', 'Idioms', 'One-word substitution', 'Spelling', 'Grammar'],
      hi: ['पर्यायवाची और विलोम', 'मुहावरे', 'अनेक शब्दों के लिए एक शब्द', 'वर्तनी', 'व्याकरण'],
    },
  },
  {
    type: 'ssc_cgl_tier_one_quantitative_aptitude',
    file: 'quantitative-aptitude.txt',
    name: { en: 'Quantitative Aptitude', hi: 'क्वांटिटेटिव एप्टीट्यूड' },
    description: {
      en: 'Arithmetic, algebra and geometry, quickly and without a calculator.',
      hi: 'अंकगणित, बीजगणित और ज्यामिति, तेज़ी से और बिना कैलकुलेटर के।',
    },
    topics: {
      en: [
        'Percentage, profit and interest',
        'Ratio and average',
        'Time, work and distance',
        'Algebra and trigonometry',
        'Geometry and mensuration',
        'Data',
      ],
      hi: [
        'प्रतिशत, लाभ और ब्याज',
        'अनुपात और औसत',
        'समय, काम और दूरी',
        'बीजगणित और त्रिकोणमिति',
        'ज्यामिति और क्षेत्रमिति',
        'आंकड़े',
      ],
    },
  },
];

/** What is told before the test. */
export const showPaper = ({ name, description, topics }: Paper) => ({
  name,
  description,
  questionCount: QUESTIONS,
  durationInSeconds: DURATION,
  marksPerQuestion: RIGHT,
  negativeMarking: WRONG,
  topics: { values: topics },
  totalMarks: QUESTIONS * RIGHT,
});
