import { statusString } from '@/core/config/statusString';
import { createSignal } from '@/core/kit/createSignal';
import { appState } from '@/core/services/appState';
import { withData, type ApiResponse } from '@/core/services/http';
import { idempotentRequest } from '@/core/services/idempotentRequest';
import type { Id } from '@/core/services/records/common';
import { storageService } from '@/core/services/storage';
import { createBeginning } from '@/quiz/services/createBeginning';
import { isSolved, type FffQuestion } from '../../rules/fingerQuestion';
import { translateQuestion } from '../../rules/translateQuestion';
import type { LevelRef } from '../kbcService';
import { fffService, type FffAnswer, type FffLevel } from './fffService';

type Solved = Readonly<Record<string, FffQuestion['userResponse']>>;

/** Solved since the app started: a list of questions that was loaded earlier shows them as solved, too. */
const solvedNow = createSignal<Solved>({});

const nameFor = (id: Id) => `${appState.getUser()?.userId} ${id}`;

export const markSolved = <Question extends FffQuestion>(question: Question): Question => ({
  ...question,
  userResponse: isSolved(question)
    ? question.userResponse
    : solvedNow.get()[nameFor(question.questionId)],
});

/** Of the levels that were opened since the app started. */
const beginnings = new Map<string, ReturnType<typeof createBeginning>>();

/** The questions of a level, in the player's language. Whoever comes for the first time begins it. */
export async function loadFffLevel(about: LevelRef): Promise<ApiResponse<FffLevel>> {
  const language = storageService.getLanguage();
  return withData(await fffService.getLevelDetail(about), ({ quiz }) => {
    if (!quiz?.questions?.length) return undefined;
    const request = () =>
      idempotentRequest('finger', about).send((key) => fffService.initiateLevel(about, key));
    // Until a level has begun, this record is absent or empty.
    const begin = createBeginning(request, quiz.userParticipationInfo?.questionCount !== undefined);
    beginnings.set(nameFor(about.quizId), begin);
    void begin();
    return {
      ...quiz,
      questions: quiz.questions.map((question) => translateQuestion(question, language)),
    };
  });
}

/** Sends an order. If no reply comes it may be sent again, and still counts once. */
export async function submitOrder(answer: Omit<FffAnswer, 'attemptedInLanguage'>) {
  const name = nameFor(answer.questionId);
  const silence = await beginnings.get(nameFor(answer.quizId))?.();
  if (silence) return silence;
  const attemptedInLanguage = storageService.getLanguage();
  const reply = await idempotentRequest('fastest finger', answer).send((key) =>
    fffService.submitAnswer({ ...answer, attemptedInLanguage }, key),
  );
  if (reply.status === statusString.success) {
    const timeTaken = Number(answer.timeTaken ?? 0);
    solvedNow.set({ ...solvedNow.get(), [name]: { isAnswerCorrect: true, timeTaken } });
  }
  return reply;
}
