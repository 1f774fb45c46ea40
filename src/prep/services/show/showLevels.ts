import { withData, type ApiResponse } from '@/core/services/http';
import { samePlayer } from '@/core/services/samePlayer';
import { storageService } from '@/core/services/storage';
import { restartIfOver } from '../../rules/levelRun';
import { isAnswered } from '../../rules/showQuestion';
import { translateQuestion } from '../../rules/translateQuestion';
import { kbcService, type LevelRef, type KbcLevel } from '../kbcService';
import { changeLevelInfo, loadPrepareLadder, type PrepareLevel } from '../levelInfo';

const SHOW = 'kaun_banega_crorepati';

/** The levels of the show. How far the player has come is in the store when it resolves. */
export async function getActiveLevels(): Promise<ApiResponse<readonly PrepareLevel[]>> {
  const isSamePlayer = samePlayer();
  const reply = await loadPrepareLadder(SHOW);
  return withData(reply, ({ quizzes, userCurrentLevelInfo: run }) => {
    if (run?.quizLevel && isSamePlayer()) {
      const level = quizzes?.[run.quizLevel - 1];
      changeLevelInfo(SHOW, {
        currentQuizLevel: run.quizLevel,
        userCurrentLevelInfo: {
          ...restartIfOver(run, level?.questionCount),
          participantCount: level?.participantCount ?? 0,
        },
      });
    }
    return quizzes?.length ? quizzes : undefined;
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
  return withData(reply, ({ quiz }) =>
    quiz?.questions?.length
      ? {
          ...quiz,
          questions: quiz.questions.map(translate),
          flipQuestion: quiz.flipQuestion?.questionId ? translate(quiz.flipQuestion) : undefined,
        }
      : undefined,
  );
}

/**
 * The service may go on showing the answers of an earlier run. In this one only so many questions have been
 * answered, and all others are still to come.
 */
export const keepThisRun = (level: KbcLevel, attempted: number): KbcLevel => {
  const isNew = attempted === 0 && level.questions.some(isAnswered);
  return {
    ...level,
    questions: level.questions.map((question, place) =>
      place < attempted ? question : { ...question, userResponse: undefined },
    ),
    userParticipationInfo: isNew ? undefined : level.userParticipationInfo,
  };
};
