/*
 * Lists the feature cards of Home as constant data: an id, the label as one or more text keys, a
 * picture and, for some, a mark that it is new. The union of ids is derived from the list, so code
 * that maps ids to targets is checked against it.
 */
import { homeImages } from '@/assets/images/home';
import { textKeys } from '@/texts/textKeys';

/** The ways to play, in the order in which they stand on the page. */
export const featureCards = [
  {
    id: 'prizedQuizzes',
    label: [textKeys.prizedQuizzesMultiline],
    picture: homeImages.bgPrizedQuizCard,
  },
  {
    id: 'quizLeague',
    label: [textKeys.quizLeagueMultiline],
    picture: homeImages.bgQuizLeagueCard,
  },
  { id: 'quizathon', label: [textKeys.quizathon], picture: homeImages.bgQuizathonCard },
  { id: 'knockout', label: [textKeys.knockout], picture: homeImages.bgKoCard },
  {
    id: 'challenge',
    label: [textKeys.challenge],
    picture: homeImages.bgChallengeCard,
    isNew: true,
  },
  {
    id: 'arena',
    label: [textKeys.quiz, textKeys.arena],
    picture: homeImages.bgArenaCard,
    isNew: true,
  },
] as const;

/**
 * Works because of the constant assertion above; without it each id would widen to string and the
 * check would be lost.
 */
export type FeatureCardId = (typeof featureCards)[number]['id'];
