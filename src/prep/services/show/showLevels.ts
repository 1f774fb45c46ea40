import { withData, type ApiResponse } from '@/core/services/http';
import { samePlayer } from '@/core/services/samePlayer';
import { storageService } from '@/core/services/storage';
import { restartIfOver } from '../../rules/levelRun';
import { translateQuestion } from '../../rules/translateQuestion';
import { kbcService, type LevelRef, type KbcLevel } from '../kbcService';
import {
  changeLevelInfo,
  getLevelInfo as readLevelInfo,
  loadPrepareLadder,
  type PrepareLevel,
} from '../levelInfo';

const SHOW = 'kaun_banega_crorepati';

/** The levels of the show. How far the player has come is in the store when it resolves. */
export async function getActiveLevels(): Promise<ApiResponse<readonly PrepareLevel[]>> {
  const isSamePlayer = samePlayer();
  const reply = await loadPrepareLadder(SHOW);
  return withData(reply, ({ quizzes, userCurrentLevelInfo: run }) => {
    if (run?.quizLevel && isSamePlayer()) {
      const level = quizzes[run.quizLevel - 1] as PrepareLevel | undefined;
      changeLevelInfo(SHOW, {
        currentQuizLevel: run.quizLevel,
        userCurrentLevelInfo: {
          ...restartIfOver(run, level?.questionCount),
          participantCount: level?.participantCount ?? 0,
        },
      });
    }
    return quizzes.length > 0 ? quizzes : undefined;
  });
}

/** The questions of a level, in the player's language. */
export async function getLevelInfo({
  quizId,
  quizLevel,
}: LevelRef): Promise<ApiResponse<KbcLevel>> {
  const reply = await kbcService.getLevelDetail(quizId, quizLevel);
  const translate = (question: KbcLevel['questions'][number]) =>
    translateQuestion(question, storageService.getLanguage());
  return withData(reply, ({ quiz }) => ({
    ...quiz,
    questions: quiz.questions.map(translate),
    flipQuestion: quiz.flipQuestion?.questionId ? translate(quiz.flipQuestion) : undefined,
  }));
}

/** The service goes on showing the last run until the player opens the first question of the next one. */
export const forgetLastRun = (level: KbcLevel): KbcLevel => ({
  ...level,
  questions: level.questions.map((question) => ({ ...question, userResponse: undefined })),
  userParticipationInfo: undefined,
});

/** After a run that was lost on another phone, or whose last answer got no reply here. */
export const restartCount = () =>
  changeLevelInfo(SHOW, {
    userCurrentLevelInfo: {
      ...readLevelInfo(SHOW).userCurrentLevelInfo,
      responseLength: 0,
      correctAnswerCount: 0,
    },
  });
