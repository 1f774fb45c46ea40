/*
 * Holds the leagues' wording in English and Hindi: the description used by the timetable, and the
 * reasons given when a play is refused.
 */
import type { Text } from '../core/records';

/**
 * The description names five plays, seven categories and ten winners, so it has to change together
 * with the plan in `leagueSeries`.
 */
export const leagueTexts = {
  description: {
    en: 'Choose five of seven categories and play each of them once, whenever you like. Your scores add up, and the best ten share the pool.',
    hi: 'सात में से पांच कैटेगरी चुनें और हर एक को एक बार खेलें, जब मन हो। आपके स्कोर जुड़ते जाते हैं, और टॉप दस खिलाड़ियों में प्राइज़ पूल बंटता है।',
  },
  notOpen: {
    en: 'This league cannot be played now.',
    hi: 'यह लीग अभी नहीं खेली जा सकती।',
  },
  endsTooSoon: {
    en: 'This league ends before another quiz could be played to its end.',
    hi: 'यह लीग इतनी जल्दी खत्म हो रही है कि अब एक और क्विज़ पूरा नहीं हो पाएगा।',
  },
  noPlaysLeft: {
    en: 'You have played all your quizzes of this league.',
    hi: 'आप इस लीग के अपने सभी क्विज़ खेल चुके हैं।',
  },
  categoryPlayed: {
    en: 'You have already played this category.',
    hi: 'आप यह कैटेगरी पहले ही खेल चुके हैं।',
  },
} satisfies Record<string, Text>;
