/*
 * Holds as plain data what the explaining page shows for each flow: text keys, a picture, steps
 * and questions. Where entries differ only by a number, they are built by mapping over numbers
 * that complete the names of text keys and pictures. The record at the end is looked up by flow,
 * and its keys give the type of a flow.
 */
import type { ImageSourcePropType } from 'react-native';
import { homeImages } from '@/assets/images/home';
import { environment } from '@/platform/environment';
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { Faq } from '@/widgets/FaqList';

type Point = { title: TextKey; description: TextKey };

/** What the page tells about a feature. */
export type LearnMoreDetails = {
  header: TextKey;
  title: TextKey;
  description: TextKey;
  image: ImageSourcePropType;
  /**
   * The page uses imageUrl as the key of a step too, so it has to be unique within the list.
   */
  howItWorks: { header: TextKey; steps: readonly (Point & { imageUrl: string })[] };
  benefits: { header: TextKey; steps: readonly Point[] };
  joinText: TextKey;
  joinTextDescription: TextKey;
  buttonText: TextKey;
  /**
   * Faqs remembers the open question by its position in this list.
   */
  faqs: readonly Faq[];
};

/**
 * Only the beginning of an address: each step adds its number and the extension, so that the first
 * one ends in learn_more_league1.webp.
 */
const league = `${environment.CONTENT_URL}/vornelle/league/learn_more_league`;
/**
 * Completed in the same way, but with png: the second step ends in learn_more_arena2.png.
 */
const arena = `${environment.CONTENT_URL}/vornelle/arena/learnmore/learn_more_arena`;

/**
 * The numbers stay literal types, so each name built from them can be checked against textKeys
 * when compiling. With a plain list of numbers that check would be lost.
 */
const leagueFaqs = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const;
/**
 * Repeats the league's numbers and adds one. A number added to leagueFaqs therefore needs a
 * question and an answer among the texts of both features.
 */
const arenaFaqs = [...leagueFaqs, 13] as const;

/**
 * Steps and benefits are written out, since their text keys follow no pattern that a number alone
 * could fill. The questions do: number 1 takes learnMoreQuizLeagueFaqs1Question and
 * learnMoreQuizLeagueFaqs1Answer.
 */
const quizLeague: LearnMoreDetails = {
  header: textKeys.quizLeague,
  title: textKeys.introducingDailyQuizLeague,
  description: textKeys.learnMoreQuizLeagueDescription,
  image: homeImages.bgQuizLeagueCard,
  howItWorks: {
    header: textKeys.howDailyQuizLeagueWork,
    steps: [
      {
        imageUrl: `${league}1.webp`,
        title: textKeys.register,
        description: textKeys.signUpForTheLeagueThatHappensDaily,
      },
      {
        imageUrl: `${league}2.webp`,
        title: textKeys.get5QuizChances,
        description: textKeys.get5QuizChancesDescription,
      },
      {
        imageUrl: `${league}3.webp`,
        title: textKeys.climbLeaderboard,
        description: textKeys.climbLeaderboardDescription,
      },
      {
        imageUrl: `${league}4.webp`,
        title: textKeys.winRealCash,
        description: textKeys.winRealCashDescription,
      },
    ],
  },
  benefits: {
    header: textKeys.whyParticipate,
    steps: [
      {
        title: textKeys.whyParticipateStep1Flexibility,
        description: textKeys.whyParticipateStep1FlexibilityDescription,
      },
      {
        title: textKeys.whyParticipateStep2DiverseCompetition,
        description: textKeys.whyParticipateStep2DiverseCompetitionDescription,
      },
      {
        title: textKeys.whyParticipateStep3Rewards,
        description: textKeys.whyParticipateStep3RewardsDescription,
      },
    ],
  },
  joinText: textKeys.learnMoreQuizLeagueJoinText,
  joinTextDescription: textKeys.learnMoreQuizLeagueJoinTextDescription,
  buttonText: textKeys.registerNow,
  faqs: leagueFaqs.map((number) => ({
    question: textKeys[`learnMoreQuizLeagueFaqs${number}Question`],
    answer: textKeys[`learnMoreQuizLeagueFaqs${number}Answer`],
  })),
};

/**
 * Question 2 alone has bullet points, from three keys that end in 1 to 3; for the other twelve the
 * field is undefined.
 */
const quizArena: LearnMoreDetails = {
  header: textKeys.quizArena,
  title: textKeys.introducingQuizArena,
  description: textKeys.learnMoreQuizArenaDescription,
  image: homeImages.bgArenaCard,
  howItWorks: {
    header: textKeys.whatCanYouDoInQuizArena,
    steps: ([1, 2, 3] as const).map((number) => ({
      imageUrl: `${arena}${number}.png`,
      title: textKeys[`learnMoreArenaStepTitle${number}`],
      description: textKeys[`learnMoreArenaStepDescription${number}`],
    })),
  },
  benefits: {
    header: textKeys.howToInviteFriendsToQuizArena,
    steps: ([1, 2] as const).map((number) => ({
      title: textKeys[`howToInviteFriendsToQuizArenaTitleStep${number}`],
      description: textKeys[`howToInviteFriendsToQuizArenaDescriptionStep${number}`],
    })),
  },
  joinText: textKeys.readyToPlay,
  joinTextDescription: textKeys.readyToPlayDescription,
  buttonText: textKeys.createQuizArena,
  faqs: arenaFaqs.map((number) => ({
    question: textKeys[`learnMoreQuizArenaFaqs${number}Question`],
    answer: textKeys[`learnMoreQuizArenaFaqs${number}Answer`],
    answerInBulletPoints:
      number === 2
        ? ([1, 2, 3] as const).map(
            (point) => textKeys[`learnMoreQuizArenaFaqs2AnswerInBulletPoints${point}`],
          )
        : undefined,
  })),
};

/**
 * The names here are the values of flow, which is why the constant quizArena stands under arena.
 */
export const learnMoreDetails = { quizLeague, arena: quizArena };

/**
 * A third entry in the record makes a third flow, whose button does nothing until
 * LearnMoreController has a case for it.
 */
export type LearnMoreFlow = keyof typeof learnMoreDetails;
