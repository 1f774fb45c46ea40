import type { ImageSourcePropType } from 'react-native';
import { profileImages } from '@/assets/images/profile';
import { formatExactRupees } from '@/core/kit/money';
import { textKeys, type TextKey } from '@/texts/textKeys';

/** The service leaves out what it has none of. */
type Numbers = {
  totalParticipationCount?: number;
  totalWonCount?: number;
  totalLifelineUsedCount?: number;
  totalCashWon?: number;
  totalZelkWon?: number;
};

/** Figures for all quizzes, for those with prizes and for leagues. A kind never played is missing. */
export type QuizStatistics = {
  userAnalytics?: Numbers;
  prizedMcqUserAnalytics?: Numbers;
  dailySeriesUserAnalytics?: Numbers;
};

export type StatisticsRow = { title: TextKey; icon: ImageSourcePropType; value: string };

const rowsOf = (numbers: Numbers): StatisticsRow[] => [
  {
    title: textKeys.quizzesPlayed,
    icon: profileImages.imgStatPlayed,
    value: String(numbers.totalParticipationCount ?? 0),
  },
  {
    title: textKeys.quizzesWon,
    icon: profileImages.imgStatWon,
    value: String(numbers.totalWonCount ?? 0),
  },
  {
    title: textKeys.lifelinesUsed,
    icon: profileImages.imgStatLifelines,
    value: String(numbers.totalLifelineUsedCount ?? 0),
  },
  {
    title: textKeys.cashWon,
    icon: profileImages.imgStatCash,
    value: formatExactRupees(numbers.totalCashWon ?? 0),
  },
  {
    title: textKeys.zelksWon,
    icon: profileImages.imgStatZelks,
    value: String(numbers.totalZelkWon ?? 0),
  },
];

export type StatisticsTab = { label: TextKey; rows: StatisticsRow[] };

/** A tab for each group of quizzes that was ever played; undefined when there is none. */
export function getStatisticsTabs(statistics: QuizStatistics): StatisticsTab[] | undefined {
  const { userAnalytics, prizedMcqUserAnalytics, dailySeriesUserAnalytics } = statistics;
  const groups: [TextKey, Numbers | undefined][] = [
    [textKeys.overall, userAnalytics],
    [textKeys.prizedQuiz, prizedMcqUserAnalytics],
    [textKeys.quizLeague, dailySeriesUserAnalytics],
  ];
  const tabs = groups.flatMap(([label, numbers]) =>
    numbers ? [{ label, rows: rowsOf(numbers) }] : [],
  );
  return tabs.length > 0 ? tabs : undefined;
}
