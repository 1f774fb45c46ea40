import { textKeys, type TextKey } from '@/texts/textKeys';

/** What a banner is about, for players who hear the screen: its own words are in its picture. */
export const promotionNames: Readonly<Record<string, TextKey | undefined>> = {
  quizathon: textKeys.quizathon,
  mcq: textKeys.prizedQuizzes,
  pass: textKeys.proPass,
  spinner: textKeys.luckyWheel,
  refer: textKeys.referAndEarn,
  fastest_finger_first: textKeys.fastestFingersFirst,
  kaun_banega_crorepati: textKeys.kbc,
  ssc_cgl_tier_one_general_awareness: textKeys.ssc_cgl_tier1_ga,
  ssc_cgl_tier_one_english_comprehension: textKeys.ssc_cgl_tier1_ec,
  ssc_cgl_tier_one_quantitative_aptitude: textKeys.ssc_cgl_tier1_qa,
};
