/*
 * Presses two passed levels in quick succession and checks that only the later one decides which
 * result opens. The ladder's view is replaced by a stub that hands out its press handler, and the
 * services answer from memory, so the real controller and navigation do the work in between.
 */
import { act, render } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { generalSlice } from '@/core/store/general';
import { sscService } from '../../../services/exam/sscService';
import * as ladder from '../../../services/levels';
import type { PrepareLevel } from '../../../services/levelInfo';
import { SscLevelSelectionController } from './SscLevelSelectionController';

/**
 * Set anew at each render of the stub below, so the test calls the handler of the latest render.
 */
let press: (level: PrepareLevel, place: number) => void;
jest.mock('../../levels/LevelsUI', () => ({
  LevelsUI: ({ onLevelPress }: { onLevelPress: typeof press }) => {
    press = onLevelPress;
    return null;
  },
}));
jest.mock('../../../parts/PrepareSetPurchaseBottomSheet', () => ({
  PrepareSetPurchaseBottomSheet: () => null,
}));

test('of two tests that are pressed, the result of the last one opens', async () => {
  const levels = [1, 2, 3].map((quizLevel) => ({
    _id: `level ${quizLevel}`,
    quizLevel,
    questionCount: 25,
  }));
  const success = { code: 200, status: 'success' };
  jest.spyOn(ladder, 'loadLevels').mockResolvedValue({ ...success, data: levels });
  const detail = jest.spyOn(sscService, 'getLevelDetail');
  // Echoes what was asked for, so that the opened result tells which request it came from.
  detail.mockImplementation(async ({ quizId, quizLevel, quizType }) => {
    const userParticipationInfo = { quizId, quizLevel, quizType };
    return { ...success, data: { quiz: { userParticipationInfo } } };
  });
  const { lastSetAllowedToParticipate, userCurrentLevelInfo } = generalSlice.get().sscInfoGA;
  // With level 3 as the current one, places 1 and 2 count as passed and ask for a result.
  generalSlice.updateSscInfoGA({
    ...{ lastSetAllowedToParticipate, userCurrentLevelInfo },
    currentQuizLevel: 3,
  });
  navigation.reset([{ name: routes.sscLevelSelection, params: { data: { flow: 'GA' } } }]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <SscLevelSelectionController />
    </RouteContext>,
  );
  // Both presses happen before either reply can arrive, which makes the requests overlap; awaiting
  // act lets the replies through.
  await act(async () => {
    press(levels[0], 1);
    press(levels[1], 2);
  });
  const { name, params } = navigation.getCurrentRoute();
  expect(name).toBe(routes.sscScoreInsights);
  expect(params).toMatchObject({ data: { quizData: { quizLevel: 2 } } });
});
