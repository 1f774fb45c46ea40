import { statusString } from '@/core/config/statusString';
import { within } from '@/core/kit/within';
import { lapsed, withData, type ApiResponse } from '@/core/services/http';
import { storageService } from '@/core/services/storage';
import { restoreSheet } from '../../rules/answerSheet';
import type { ExamResult } from '../../rules/examRecords';
import { translateQuestion } from '../../rules/translateQuestion';
import type { Test } from './examRun';
import { openExamTimes } from './examTimes';
import { handIns } from './handIns';
import { sscService, type ExamLevel } from './sscService';

/** Where the player has left the test: on this phone, or on another one that the service knows of. */
const getStand = ({ status, responses = [], totalTimeTaken = 0 }: ExamResult, noted: number) =>
  status === statusString.over
    ? { isOver: true, sheet: {}, timeTaken: 0 }
    : {
        isOver: false,
        sheet: restoreSheet(responses),
        timeTaken: Math.max(noted, Math.floor(totalTimeTaken / 1000)),
      };

/** How long a test waits for its last sitting, which is being handed in: longer than the pause between two tries. */
const PATIENCE = 15_000;

/** A test with its questions in the player's language, and with what has been answered so far. */
export async function loadTest(level: ExamLevel): Promise<ApiResponse<Test>> {
  const handIn = handIns.find(level.quizId)?.then(() => true);
  // Whoever opens it may try again.
  if (handIn && !(await within(PATIENCE, handIn))) return lapsed;
  const [reply, noted] = await Promise.all([
    sscService.getLevelDetail(level),
    openExamTimes().get(level.quizId),
  ]);
  return withData(reply, ({ quiz: { questions, userParticipationInfo: known } = {} }) =>
    questions?.length
      ? {
          questions: questions.map((question) =>
            translateQuestion(question, storageService.getLanguage()),
          ),
          ...(known ? getStand(known, noted) : { isOver: false, sheet: {}, timeTaken: 0 }),
        }
      : undefined,
  );
}
