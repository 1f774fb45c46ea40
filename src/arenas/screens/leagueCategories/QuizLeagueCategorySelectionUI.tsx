import { ScrollView, StyleSheet, View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import { serverClock } from '@/core/kit/serverClock';
import type { League } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { CategoryTiles } from '@/quiz/parts/CategoryTiles';
import { useCategoryName } from '@/quiz/parts/useCategories';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import type { CategoryOption } from '@/quiz/rules/categoryOptions';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { useFoot } from '@/widgets/layers/useFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TopBar } from '@/widgets/TopBar';

type Props = {
  quizLeagueDetail?: League;
  categories: readonly CategoryOption[];
  phase: LoadedPhase;
  onRetry: () => void;
  isStarting: boolean;
  selectedCategory?: string;
  setSelectedCategory: (category: string) => void;
  onBackPress: () => void;
  createUserParticipationForSelectedCategory: () => void;
};

export function QuizLeagueCategorySelectionUI(props: Props) {
  const { quizLeagueDetail: league, categories, phase, onRetry } = props;
  const colors = useColors();
  const styles = categorySelectionStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { top } = useInsets();
  const { quizLeague, score, selectQuizCategory } = textKeys;
  const title = translationFn(quizLeague);
  const scoreOf = (category: string) =>
    (league?.categoryWiseScoreBreakup?.[category] ?? 0).toLocaleString('en-IN');
  return (
    <View testID="leagueCategories" style={styles.screen}>
      <TopBar
        title={league ? `${title} - ${league.title}` : title}
        onBackPress={props.onBackPress}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: 76 + top }]}
      >
        {league ? (
          <AppText role="heading" style={textStyles(colors).subHeadlineBold}>
            {`${translationFn(selectQuizCategory)}:`}
          </AppText>
        ) : null}
        {league ? (
          <CategoryTiles
            categories={categories}
            selected={props.selectedCategory}
            onSelect={props.setSelectedCategory}
            done={league.participatedCategories}
            getNote={(category) => `(${translationFn(score)}: ${scoreOf(category)})`}
          />
        ) : (
          <AbsentState phase={phase} onRetry={onRetry} />
        )}
        {league ? <Attempts league={league} /> : null}
      </ScrollView>
      {league ? <PlayBar {...props} league={league} /> : null}
    </View>
  );
}

/** What the plays so far have brought. */
function Attempts({ league }: { league: League }) {
  const colors = useColors();
  const styles = categorySelectionStyles(colors);
  const { bodyBold, bodyMedium } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const nameOf = useCategoryName();
  const { categoriesParticipatedScores: scores = [], overallScore = 0 } = league;
  if (scores.length === 0) return null;
  const row = (name: string, score: string, look = bodyBold) => (
    <View key={name} style={styles.row}>
      <AppText style={look}>{name}</AppText>
      <AppText style={look}>{score}</AppText>
    </View>
  );
  return (
    <View testID="leagueCategories.attempts" style={styles.table}>
      {row(translationFn(textKeys.attempts), translationFn(textKeys.score))}
      {scores.map(({ category, score }, at) =>
        row(`${at + 1} ${nameOf(category)}`, score.toLocaleString('en-IN'), bodyMedium),
      )}
      {row(translationFn(textKeys.totalScore), overallScore.toLocaleString('en-IN'))}
    </View>
  );
}

/** There while the league runs, for those who are in. */
function PlayBar(props: Props & { league: League }) {
  const { league, isStarting, selectedCategory } = props;
  const styles = categorySelectionStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { bottom } = useInsets();
  const foot = useFoot();
  useQuizMoments(league);
  const now = serverClock.now();
  const isRunning = Date.parse(league.startDate) < now && now <= Date.parse(league.endDate);
  if (!isRunning || !league.hasUserRegistered) return null;
  const { mcqParticipatedCount: played = 0, maxParticipationPerUserCount: total } = league;
  const next = Math.min(played + 1, total);
  return (
    <View onLayout={foot} style={[styles.foot, { paddingBottom: Math.max(16, bottom) }]}>
      <PrimaryButton
        testID="leagueCategories.play"
        title={`${translationFn(textKeys.playQuiz)} (${next}/${total})`}
        isBusy={isStarting}
        disabled={!selectedCategory || played >= total}
        onPress={props.createUserParticipationForSelectedCategory}
      />
    </View>
  );
}

const categorySelectionStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    content: { ...column, flexGrow: 1, gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
    table: {
      paddingHorizontal: 16,
      paddingVertical: 6,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    row: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      gap: 12,
      paddingVertical: 10,
    },
    foot: {
      ...column,
      paddingTop: 12,
      paddingHorizontal: 16,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorNonOpaque,
    },
  }),
);
