/*
 * Draws the page on which a player picks the category of the next league play, with the score in
 * each category, a table of earlier attempts and a play button. It keeps no state: the choice and
 * the start go back to the caller through the props. Until a league is there, `AbsentState` shows
 * the loading phase and offers a retry. `canPlay` decides whether there is a foot at all, and
 * `PlayFoot` whether its button can be pressed.
 */
import { StyleSheet, View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import { serverClock } from '@/core/kit/serverClock';
import type { League } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { CategoryTiles } from '@/quiz/parts/CategoryTiles';
import { useCategoryName } from '@/quiz/parts/useCategories';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import type { CategoryOption } from '@/quiz/rules/categoryOptions';
import { getLastPlayStart } from '@/quiz/rules/getLastPlayStart';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = {
  /**
   * Absent until the league has loaded. The title then lacks the league's name, and the foot is
   * left out.
   */
  quizLeagueDetail?: League;
  categories: readonly CategoryOption[];
  phase: LoadedPhase;
  onRetry: () => void;
  isStarting: boolean;
  /**
   * The categories that can still be picked, while `categories` holds all the tiles to draw.
   */
  openCategories: readonly string[];
  /**
   * While this is undefined the play button stays disabled.
   */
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
  // `canPlay` reads the clock during rendering, so the foot can appear or go away only when this
  // component renders again.
  useQuizMoments(league);
  const { quizLeague, score, selectQuizCategory } = textKeys;
  const title = translationFn(quizLeague);
  // A category without a score counts as 0. The Indian grouping writes 1234567 as 12,34,567.
  const scoreOf = (category: string) =>
    (league?.categoryWiseScoreBreakup?.[category] ?? 0).toLocaleString('en-IN');
  return (
    <Page
      testID="leagueCategories"
      bar={{
        title: league ? `${title} - ${league.title}` : title,
        onBackPress: props.onBackPress,
      }}
      foot={league && canPlay(league) ? <PlayFoot {...props} league={league} /> : null}
    >
      {league ? (
        <PageScroll contentContainerStyle={styles.content}>
          <AppText role="heading" style={textStyles(colors).subHeadlineBold}>
            {`${translationFn(selectQuizCategory)}:`}
          </AppText>
          <CategoryTiles
            categories={categories}
            selected={props.selectedCategory}
            onSelect={props.setSelectedCategory}
            open={props.openCategories}
            done={league.participatedCategories}
            getNote={(category) => `(${translationFn(score)}: ${scoreOf(category)})`}
          />
          <Attempts league={league} />
        </PageScroll>
      ) : (
        <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
      )}
    </Page>
  );
}

/** The scores of the player's plays so far. */
function Attempts({ league }: { league: League }) {
  const colors = useColors();
  const styles = categorySelectionStyles(colors);
  const { bodyBold, bodyMedium } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const nameOf = useCategoryName();
  // Both fields may be missing from the league, and then count as no plays and a total of 0.
  const { categoriesParticipatedScores: scores = [], overallScore = 0 } = league;
  // Without a play there is no table at all, rather than a heading over a total of 0.
  if (scores.length === 0) return null;
  // The name is also the React key. A category played twice still gets two keys, because the rows
  // carry their number in front, as in "1 Cricket" and "2 Cricket".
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

/** A league can be played while it runs and there is time for a play, by players who have registered. */
function canPlay(league: League) {
  // Uses the app's `serverClock` instead of reading the phone's time directly.
  const now = serverClock.now();
  // The start itself does not count as started yet, whereas the last moment to begin a play still
  // counts. A date that cannot be parsed gives NaN, which fails the comparison and hides the foot.
  const hasStarted = Date.parse(league.startDate) < now;
  return league.hasUserRegistered && hasStarted && now <= getLastPlayStart(league);
}

function PlayFoot(props: Props & { league: League }) {
  const { league, isStarting, selectedCategory } = props;
  const { translationFn } = useCustomTranslation();
  // A league without a limit gets Infinity, so the check `played >= total` never disables the
  // button.
  const { mcqParticipatedCount: played = 0, maxParticipationPerUserCount: total = Infinity } =
    league;
  // The number of the play about to begin, held at the limit: after 2 of 5 it is 3, and after 5 of
  // 5 it stays 5 instead of becoming 6.
  const next = Math.min(played + 1, total);
  // With a limit the button shows "3/5", without one just "3", since Infinity is nothing to show a
  // player.
  const count = Number.isFinite(total) ? `${next}/${total}` : next;
  return (
    <PageFoot>
      <PrimaryButton
        testID="leagueCategories.play"
        title={`${translationFn(textKeys.playQuiz)} (${count})`}
        isBusy={isStarting}
        disabled={!selectedCategory || played >= total}
        onPress={props.createUserParticipationForSelectedCategory}
      />
    </PageFoot>
  );
}

const categorySelectionStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 16 },
    absent: { flex: 1 },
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
  }),
);
