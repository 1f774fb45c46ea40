import { statusString } from '@/core/config/statusString';
import { createSlice } from '@/core/store/createSlice';
import { isUserLoggedIn, withData, type ApiResponse } from '@/core/services/http';
import { storageService } from '@/core/services/storage';
import type { Family } from './families';
import type { CurrentLevel, GameQuestion, Level } from './gameService';

export type Ladder = { levels: Level[]; current?: CurrentLevel };

/** What is open to a visitor begins at level 1 and ends before level 2; the rest shows what is to come. */
const VISITOR_LEVELS = 20;

async function loadVisitorLadder({ visitorLevel }: Family): Promise<Ladder> {
  const { questionCount } = visitorLevel;
  const questions = await readVisitorQuestions(visitorLevel);
  const right = questions?.filter(({ userResponse }) => userResponse?.isAnswerCorrect).length ?? 0;
  const isPassed = right === questionCount;
  return {
    levels: Array.from({ length: VISITOR_LEVELS }, (_, index) => ({
      _id: `visitor${index + 1}`,
      quizLevel: index + 1,
      questionCount,
    })),
    current: {
      quizLevel: isPassed ? 2 : 1,
      correctAnswerCount: isPassed ? 0 : right,
      responseLength: 0,
      questionCount,
    },
  };
}

const success = <Data>(data: Data): ApiResponse<Data> => ({
  code: 200,
  status: statusString.success,
  data,
});

/** The levels of a game, and how far the player has come. */
export async function loadLadder(family: Family): Promise<ApiResponse<Ladder>> {
  if (!isUserLoggedIn()) return success(await loadVisitorLadder(family));
  return withData(await family.service.getAllLevels(), (data) => ({
    levels: data.quizzes,
    current: data.userCurrentLevelInfo,
  }));
}

async function readVisitorQuestions({ read }: Family['visitorLevel']) {
  const stored = await read();
  return Array.isArray(stored) && stored.length > 0 ? (stored as GameQuestion[]) : undefined;
}

const inOwnLanguage = (question: GameQuestion): GameQuestion => {
  if (storageService.getLanguage() !== 'hi') return question;
  const { questionString, questionTranslation, hint, hintTranslation } = question;
  return {
    ...question,
    questionString: questionTranslation?.hi || questionString,
    hint: hintTranslation?.hi || hint,
  };
};

export type OpenLevel = {
  questions: readonly GameQuestion[];
  /** Of a player; a visitor's progress is not counted. */
  progress?: { correctAnswerCount: number; questionCount: number };
};

async function loadVisitorLevel(family: Family): Promise<ApiResponse<OpenLevel>> {
  const { visitorLevel, service } = family;
  const stored = await readVisitorQuestions(visitorLevel);
  if (stored) return success({ questions: stored });
  return withData(await service.getLevelDetailPrelogin(1), ({ quiz }) => {
    const questions = quiz.questions.map((question) => ({
      ...inOwnLanguage(question),
      userResponse: { isAnswerCorrect: false },
    }));
    void visitorLevel.write(questions);
    return { questions };
  });
}

/** The questions of a level, which begins when a player first opens it. A visitor always plays the first. */
export async function loadLevel(
  family: Family,
  { quizLevel, _id }: Pick<Level, 'quizLevel' | '_id'>,
): Promise<ApiResponse<OpenLevel>> {
  if (!isUserLoggedIn()) return loadVisitorLevel(family);
  const { service } = family;
  return withData(await service.getLevelDetail(quizLevel, _id), ({ quiz }) => {
    if (!quiz.userParticipationInfo) void service.initiateLevel({ quizId: _id, quizLevel });
    return { questions: quiz.questions.map(inOwnLanguage), progress: quiz.userParticipationInfo };
  });
}

const closed: OpenLevel = { questions: [] };

/** The level that is open: its grid and its quiz show the same questions. */
export const openLevelSlice = createSlice(closed, {
  add: (_, [level]: readonly OpenLevel[]) => level,
  clear: () => closed,
  markSolved: (level, questionId: string): OpenLevel => ({
    ...level,
    questions: level.questions.map((question) =>
      question.questionId === questionId
        ? { ...question, userResponse: { ...question.userResponse, isAnswerCorrect: true } }
        : question,
    ),
  }),
});
