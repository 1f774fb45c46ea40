/*
 * Picks what the result screen shows and where back leads from it. The result arrives as screen
 * data together with the name of the screen before, and that name decides how many screens a step
 * back closes.
 */
import { routes } from '@/core/config/routes';
import { useBackKey } from '@/core/navigation/backGuards';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { AbsentState } from '@/widgets/AbsentState';
import { closeScreens } from '../../closeScreens';
import { SscScoreInsightsUI } from './SscScoreInsightsUI';

/** The result of a test. */
export function SscScoreInsightsController() {
  const { quizData, fromScreen } = useScreenData(routes.sscScoreInsights);

  // Right after a test, back leads to the choice of papers, not to the levels.
  const isAfterTest = fromScreen === 'SscQuizUI';
  function goBack() {
    // Closes both screens only while they lie together on top; with papers, levels and result
    // open, it pops two.
    if (isAfterTest) closeScreens(routes.sscScoreInsights, routes.sscLevelSelection);
    else navigation.pop();
    return true;
  }
  // Guards the route only after a test.
  useBackKey(goBack, isAfterTest);

  // Without a result, both ways out of the empty state go back too.
  return quizData ? (
    <SscScoreInsightsUI
      result={quizData}
      onBackPress={goBack}
      onReviewPress={() => navigateToComponent(routes.sscResponse, quizData)}
    />
  ) : (
    <AbsentState phase="gone" onRetry={goBack} onLeave={goBack} style={{ flex: 1 }} />
  );
}
