/*
 * Runs the ladder of one exam paper. A press on a level already passed fetches its result and
 * opens the insights, while any other goes on to the rules of that test. Fetching leaves the
 * ladder usable, so a reply may come after another press, after the screen was left or under an
 * open layer, and each of these is checked before navigating.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { practiceGamesImages } from '@/assets/images/practiceGames';
import { routes } from '@/core/config/routes';
import { useNewestRequest } from '@/core/kit/useNewestRequest';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { useScreenData } from '@/core/navigation/useRoute';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { getTopLayer } from '@/widgets/layers/topLayer';
import { LogoLoader } from '@/widgets/LogoLoader';
import { getPaper } from '../../../services/exam/papers';
import { sscService } from '../../../services/exam/sscService';
import { getLevelInfo, type PrepareLevel } from '../../../services/levelInfo';
import { LevelsUI } from '../../levels/LevelsUI';
import { useBanner } from '../../levels/useBanner';
import { useLevels } from '../../levels/useLevels';

/** The tests of one paper. */
export function SscLevelSelectionController() {
  const hasLeft = useHasLeft();
  // Screen data without a flow falls back to the GA paper.
  const { flow = 'GA' } = useScreenData(routes.sscLevelSelection);
  const { type, banner } = getPaper(flow);

  const [isAsking, setIsAsking] = useState(false);
  // Yields nothing for a request that a newer one has overtaken.
  const loadDetail = useNewestRequest(sscService.getLevelDetail);

  async function showResult({ _id: quizId, quizLevel }: PrepareLevel) {
    setIsAsking(true);
    const reply = await loadDetail({ quizId, quizLevel, quizType: type });
    // Another level has been pressed since.
    if (!reply) return;
    // Comes after the check above on purpose: an overtaken request must not hide the loader that
    // now belongs to the newer one.
    setIsAsking(false);
    // They may have opened the shop instead.
    if (hasLeft() || getTopLayer()) return;
    if (!reply.data) return tellFailure(reply, translationFn(textKeys.somethingWentWrong));
    const { userParticipationInfo, sscDetail } = reply.data.quiz ?? {};
    // Without a participation record there is no result to open, so the press ends here.
    if (!userParticipationInfo?.quizId) return;
    navigateToComponent(routes.sscScoreInsights, {
      quizData: { ...userParticipationInfo, sscDetail },
      fromScreen: 'SscLevelSelection',
    });
  }

  const { levels, shop } = useLevels(type, (quiz, place) => {
    // The current level is looked up at the press, not at the last render. If it is 3, places 1
    // and 2 show results and place 3 leads to the rules.
    if (place < getLevelInfo(type).currentQuizLevel) return void showResult(quiz);
    navigateToComponent(routes.sscCategoryInfo, { quiz, flow });
  });

  return (
    <>
      <LevelsUI
        {...levels}
        {...useBanner('hasUserSeenSscBanner')}
        // The exam's own name, short enough beside the button.
        header={{ gameName: `SSC-CGL: ${flow}` }}
        banner={{ uri: banner }}
        hasWords
        passedTile={practiceGamesImages.sscLevelCompleted}
      />
      {isAsking ? <LogoLoader size={70} style={styles.loader} /> : null}
      {shop}
    </>
  );
}

const styles = StyleSheet.create({
  // The ladder can be pressed meanwhile.
  loader: { position: 'absolute', top: '50%', pointerEvents: 'none' },
});
