// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

/**
 * The bg pictures are webp and the img pictures png, so a new path needs the right ending. The
 * tour pictures count from 1 to 4: an index that starts at 0 needs one added.
 */
const images = {
  bgArenaCard: require('./home/bg_arena_card.webp'),
  bgChallengeCard: require('./home/bg_challenge_card.webp'),
  bgKoCard: require('./home/bg_ko_card.webp'),
  bgPrizedQuizCard: require('./home/bg_prized_quiz_card.webp'),
  bgQuizLeagueCard: require('./home/bg_quiz_league_card.webp'),
  bgQuizathonCard: require('./home/bg_quizathon_card.webp'),
  imgKnockoutChip: require('./home/img_knockout_chip.png'),
  imgProExclusiveChip: require('./home/img_pro_exclusive_chip.png'),
  imgRenewPass: require('./home/img_renew_pass.png'),
  imgTour1: require('./home/img_tour_1.png'),
  imgTour2: require('./home/img_tour_2.png'),
  imgTour3: require('./home/img_tour_3.png'),
  imgTour4: require('./home/img_tour_4.png'),
  imgTourPointer: require('./home/img_tour_pointer.png'),
};

/**
 * A key put together from a number has the type string and must be narrowed before it fits this
 * record.
 */
export const homeImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;
