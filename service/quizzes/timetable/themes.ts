/*
 * Turns a turn number into the title, picture, subject and category of a quiz, with no state, so
 * the same turn gives the same theme each time. `themeAt` steps through the list of themes first
 * and through the titles of each theme second. With seven themes of four titles, a combination
 * comes back after 7 × 4 = 28 turns.
 */
import type { Text } from '../../core/records';
import type { Category } from '../../questions/bank';

type Theme = {
  category: Category;
  /** The first part of the names of its four pictures. */
  picture: string;
  /**
   * Goes to `describeQuiz` together with the number of questions, so it is a phrase and not a
   * heading like the titles.
   */
  subject: Text;
  /** One for each picture. */
  titles: Text[];
};

/**
 * The position in this list decides which turns a theme gets, and the length also sets the pace of
 * the question sheets in `quizAt`. Adding or moving a theme changes what later turns get, while
 * quizzes already made keep theirs.
 */
export const themes: Theme[] = [
  {
    category: 'sports',
    picture: 'sports',
    subject: { en: 'sport', hi: 'खेल' },
    titles: [
      { en: 'Hit It for Six', hi: 'छक्का मारो' },
      { en: 'Game On', hi: 'खेल शुरू' },
      { en: 'Match Point', hi: 'मैच पॉइंट' },
      { en: 'Going for Gold', hi: 'सोने पर निशाना' },
    ],
  },
  {
    category: 'movies and series',
    picture: 'moviesseries',
    subject: { en: 'movies and series', hi: 'फिल्मों और सीरीज़' },
    titles: [
      { en: 'Lights, Camera, Quiz', hi: 'लाइट, कैमरा, क्विज़' },
      { en: 'Popcorn Time', hi: 'पॉपकॉर्न टाइम' },
      { en: 'Reel Talk', hi: 'रील की बातें' },
      { en: 'Binge Night', hi: 'एक एपिसोड और' },
    ],
  },
  {
    category: 'travel',
    picture: 'travel',
    subject: { en: 'places near and far', hi: 'दूर-पास की जगहों' },
    titles: [
      { en: 'Window Seat', hi: 'खिड़की वाली सीट' },
      { en: 'Find Your Way', hi: 'रास्ता ढूंढो' },
      { en: 'Around the World', hi: 'दुनिया की सैर' },
      { en: 'Pack Your Bags', hi: 'बैग पैक करो' },
    ],
  },
  {
    category: 'trivia',
    picture: 'trivia',
    subject: { en: 'things you never knew you knew', hi: 'दिलचस्प बातों' },
    titles: [
      { en: 'Brain Food', hi: 'दिमाग की खुराक' },
      { en: 'Bright Ideas', hi: 'दिमाग की बत्ती' },
      { en: 'Who Knew?', hi: 'किसे पता था?' },
      { en: 'Crystal Clear', hi: 'आईने-सा साफ' },
    ],
  },
  {
    category: 'entertainment',
    picture: 'entertainment',
    subject: { en: 'music and the stage', hi: 'संगीत और रंगमंच' },
    titles: [
      { en: 'Curtain Up', hi: 'पर्दा उठा' },
      { en: 'Open Mic', hi: 'माइक आपका' },
      { en: 'In Tune', hi: 'सुर में सुर' },
      { en: 'All Ears', hi: 'कान लगाकर' },
    ],
  },
  {
    category: 'tech',
    picture: 'tech',
    subject: { en: 'technology', hi: 'टेक्नोलॉजी' },
    titles: [
      { en: 'Smarter Than a Robot', hi: 'रोबोट से तेज़' },
      { en: 'Lift-Off', hi: 'रॉकेट की उड़ान' },
      { en: 'Signal Received', hi: 'सिग्नल मिल गया' },
      { en: 'Point and Click', hi: 'एक क्लिक दूर' },
    ],
  },
  {
    category: 'culture',
    picture: 'culture',
    subject: { en: 'traditions and heritage', hi: 'परंपराओं और विरासत' },
    titles: [
      { en: 'Light the Lamp', hi: 'दीप जलाओ' },
      { en: 'Roots', hi: 'अपनी जड़ें' },
      { en: 'Heritage Hunt', hi: 'विरासत की खोज' },
      { en: 'Beat of the Drum', hi: 'ढोल की थाप' },
    ],
  },
];

/** Goes through all categories, and each time around through the next picture of each. */
export const themeAt = (turn: number) => {
  // Needs a whole turn from 0 up: -1 would find no theme here and throw.
  const { titles, picture, ...theme } = themes[turn % themes.length];
  // Turn 9 is in the second round: 9 % 7 = 2 is travel and floor(9 / 7) % 4 = 1 its second title,
  // so 'Find Your Way' comes with `travel_2`.
  const variant = Math.floor(turn / themes.length) % titles.length;
  return { ...theme, title: titles[variant], picture: `${picture}_${variant + 1}` };
};
