/*
 * Holds the look and the words of the card for each feature in `newFeatures`. The record is keyed
 * by `NewFeature`, so a feature added there does not compile until it has a card here. The order
 * of the entries has no effect on which card comes first: `findNewFeature` goes by the order in
 * `newFeatures`. Texts are held as keys and not as translated words, because this table is built
 * once, when the module loads, and the language is known only while rendering.
 */
import type { ImageSourcePropType } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { homeImages } from '@/assets/images/home';
import { prepareImages } from '@/assets/images/prepare';
import { quizImages } from '@/assets/images/quiz';
import type { Colors } from '@/core/theme/themes';
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { NewFeature } from '../rules/whatsNew';

type Card = {
  /**
   * Either the name of a theme colour, looked up when the card is drawn, or a fixed hex colour
   * that stays the same in every theme.
   */
  fill: keyof Colors | `#${string}`;
  picture: ImageSourcePropType;
  /** Fills the panel instead of standing in it. */
  isGround?: boolean;
  /** Of the words on the picture, white unless given. */
  ink?: keyof Colors;
  /** The lines in large letters, and a small one below. */
  name: readonly TextKey[];
  /**
   * May be left out, as `arena` does, so whoever draws the card has to cope without it.
   */
  tagline?: TextKey;
  /** Each part of it in capitals. */
  title: readonly TextKey[];
  /**
   * Set on the two cards whose button is `play`; the others leave it undefined, which counts as
   * false.
   */
  isTitleKept?: boolean;
  description: TextKey;
  button: TextKey;
};

/**
 * Pulled out because several cards share them. `introducing` is the first of two title parts for
 * `arena` and `challenge`, while the other cards have a single key for the whole title.
 */
const { introducing, play, viewDetails } = textKeys;

/**
 * To add a feature, first give it a name and its own flag of `UserActions` in `newFeatures`; the
 * compiler then asks for the entry here.
 */
export const whatsNewCards: Record<NewFeature, Card> = {
  arena: {
    fill: 'shadesBlueViolet',
    picture: homeImages.bgArenaCard,
    isGround: true,
    name: [textKeys.quiz, textKeys.arena],
    title: [introducing, textKeys.arena],
    description: textKeys.learnMoreQuizArenaDescription,
    button: viewDetails,
  },
  challenge: {
    fill: '#FF494D',
    picture: homeImages.bgChallengeCard,
    isGround: true,
    name: [textKeys.challenge],
    tagline: textKeys.thinkFastScoreSmart,
    title: [introducing, textKeys.challenge],
    description: textKeys.introducingChallengeText,
    button: viewDetails,
  },
  kaun_banega_crorepati: {
    fill: 'shadesPurple',
    picture: prepareImages.icKbcLogo,
    name: [textKeys.kbcMocks],
    tagline: textKeys.practisePrepareLikeAKBCChamp,
    title: [textKeys.introducingKBC],
    isTitleKept: true,
    description: textKeys.feelTheKbcThrill,
    button: play,
  },
  fastest_finger_first: {
    fill: 'shadesDarkBlue',
    picture: prepareImages.icFffLogo,
    name: [textKeys.fastestFingersFirst],
    tagline: textKeys.speedAccuracyReflex,
    title: [textKeys.introducingFFF],
    isTitleKept: true,
    description: textKeys.ultimateKBCPrepToolText,
    button: play,
  },
  knockout: {
    fill: 'shadesBlueViolet',
    picture: homeImages.bgKoCard,
    isGround: true,
    name: [textKeys.knockoutMode],
    tagline: textKeys.onlyTheBestSurvive,
    title: [textKeys.introducingKnockout],
    description: textKeys.knockoutIntroductionShortDescription,
    button: viewDetails,
  },
  quizLeague: {
    fill: 'shadesOrange',
    picture: quizImages.quizLeaguesBanner,
    isGround: true,
    name: [textKeys.quizLeague],
    tagline: textKeys.competeClimbConqueror,
    title: [textKeys.introducingQuizLeague],
    description: textKeys.learnMoreQuizLeagueDescription,
    button: viewDetails,
  },
  lifeline: {
    fill: 'shadesGoldYellow',
    picture: generalImages.icLifeline,
    ink: 'nonAdaptableDarkText',
    name: [textKeys.lifelinePacks],
    tagline: textKeys.forPrizedQuizzes,
    title: [textKeys.lifelineIntroductionTitle],
    description: textKeys.lifelineIntroductionShortDescription,
    button: viewDetails,
  },
};
