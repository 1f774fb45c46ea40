import { statusString } from '@/core/config/statusString';
import { createSignal } from '@/core/kit/createSignal';
import { appState } from '@/core/services/appState';
import { withData, type ApiResponse } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { storageService } from '@/core/services/storage';
import { idempotentRequest } from '@/wallet/services/idempotentRequest';
import { isSolved, type FffQuestion } from '../../rules/fingerQuestion';
import { translateQuestion } from '../../rules/translateQuestion';
import type { About } from '../kbcService';
import { fffService, type FffAnswer, type FffLevel } from './fffService';

type Solved = Readonly<Record<string, FffQuestion['userResponse']>>;

/** What the service has taken in this run of the app: a list from before shows it, too. */
const solvedNow = createSignal<Solved>({});

const nameFor = (questionId: Id) => `${appState.getUser()?.userId} ${questionId}`;

export const markSolved = <Question extends FffQuestion>(question: Question): Question => ({
  ...question,
  userResponse: isSolved(question)
    ? question.userResponse
    : solvedNow.get()[nameFor(question.questionId)],
});

/** The questions of a level, in the player's language. Whoever comes for the first time begins it. */
export async function loadFffLevel(about: About): Promise<ApiResponse<FffLevel>> {
  let reply = await fffService.getLevelDetail(about);
  // Before that the record is absent, or empty.
  if (reply.data?.quiz && reply.data.quiz.userParticipationInfo?.questionCount === undefined) {
    const begun = await fffService.initiateLevel(about);
    if (begun.status === statusString.success) {
      const second = await fffService.getLevelDetail(about);
      if (second.data) reply = second;
    }
  }
  const language = storageService.getLanguage();
  return withData(reply, ({ quiz }) => ({
    ...quiz,
    questions: quiz.questions.map((question) => translateQuestion(question, language)),
  }));
}

/** Sent again after silence it is the same answer. */
export async function submitOrder(answer: Omit<FffAnswer, 'attemptedInLanguage'>) {
  const name = nameFor(answer.questionId);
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
