import { within } from '@/core/kit/within';
import { lapsed, withData, type ApiResponse } from '@/core/services/http';
import { storageService } from '@/core/services/storage';
import { restoreSheet } from '../../rules/answerSheet';
import { translateQuestion } from '../../rules/translateQuestion';
import type { Test } from './examRun';
import { getExamTalk } from './examTalk';
import { openExamTimes } from './examTimes';
import { findResult } from './loadResult';
import { sscService, type ExamLevel, type ExamLevelDetail } from './sscService';

/** Where the player has left the test: on this phone, or on another one that the service knows of. */
function getStand(quiz: Partial<ExamLevelDetail>, noted: number, isHandedIn: boolean) {
  const { userParticipationInfo: known } = quiz;
  const result = findResult(quiz);
  // One that was handed in some time ago may be sat again.
  const handedIn = isHandedIn ? result : undefined;
  if (!known || result) {
    return { isOver: Boolean(result), sheet: {}, timeTaken: 0, result: handedIn };
  }
  const { responses = [], totalTimeTaken = 0 } = known;
  return {
    isOver: false,
    sheet: restoreSheet(responses),
    timeTaken: Math.max(noted, Math.floor(totalTimeTaken / 1000)),
  };
}

/** How long a test waits for what was done before in it: longer than the pause between two tries to hand it in. */
const PATIENCE = 15_000;

/** A test with its questions in the player's language, and with what has been answered so far. */
export async function loadTest(level: ExamLevel): Promise<ApiResponse<Test>> {
  const talk = getExamTalk(level.quizId);
  const isQuiet = talk.queue(async () => undefined).then(() => true);
  // Whoever opens it may try again.
  if (!(await within(PATIENCE, isQuiet))) return lapsed;
  const [reply, noted] = await Promise.all([
    sscService.getLevelDetail(level),
    openExamTimes().get(level.quizId),
  ]);
  return withData(reply, ({ quiz = {} }) =>
    quiz.questions?.length
      ? {
          questions: quiz.questions.map((question) =>
            translateQuestion(question, storageService.getLanguage()),
          ),
          ...getStand(quiz, noted, talk.isHandedIn),
        }
      : undefined,
  );
}
