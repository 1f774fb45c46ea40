import { withData, type ApiResponse } from '@/core/services/http';
import { storageService } from '@/core/services/storage';
import { isAnswered } from '../../rules/showQuestion';
import { translateQuestion } from '../../rules/translateQuestion';
import { kbcService, type LevelRef, type KbcLevel } from '../kbcService';

/** The questions of a level, in the player's language. */
export async function loadShowLevel({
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
