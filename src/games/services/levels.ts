/*
 * Loads a game's ladder and the questions of its levels, from the service for a player who is
 * signed in and from the phone for a visitor. The visitor's first level is fetched when the phone
 * has none, written there, and read back by the ladder, by later loads and by `saveVisitorAnswer`.
 * Texts are put into the player's language on the way out, so the stored copy keeps both.
 */
import { statusString } from '@/core/config/statusString';
import { inOrder } from '@/core/kit/inOrder';
import { isUserLoggedIn, withData, type ApiResponse } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { storageService } from '@/core/services/storage';
import type { Family } from './families';
import { isSolved, type CurrentLevel, type GameQuestion, type Level } from './gameService';
import { beginLevel, isForVisitors, nameVisitorLevel, type LevelQuestions } from './openLevel';

export type Ladder = { levels: Level[]; current?: CurrentLevel };

/** How many levels a visitor sees. They can play the first one. */
const VISITOR_LEVELS = 20;

async function loadVisitorLadder({ visitorLevel }: Family): Promise<Ladder> {
  const { questionCount } = visitorLevel;
  const questions = await readVisitorQuestions(visitorLevel);
  const right = questions?.filter(isSolved).length ?? 0;
  // Without stored questions, 0 right is compared with `questionCount`, so a level of 5 is still
  // open. With 5 stored, 5 right put the visitor on level 2 with 0 correct, and 3 right leave them
  // on level 1 with 3.
  const isPassed = right === (questions?.length ?? questionCount);
  return {
    levels: Array.from({ length: VISITOR_LEVELS }, (_, index) => ({
      _id: nameVisitorLevel(index + 1),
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
  return withData(await family.service.getAllLevels(), ({ quizzes, userCurrentLevelInfo }) =>
    quizzes?.length ? { levels: quizzes, current: userCurrentLevelInfo } : undefined,
  );
}

async function readVisitorQuestions({ read }: Family['visitorLevel']) {
  const stored = await read();
  // An empty list counts as nothing stored. Otherwise 0 right of 0 would pass the level on the
  // ladder.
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

/** The first level. The phone keeps it in both languages, as it came: the visitor may change theirs. */
async function loadVisitorLevel({ visitorLevel, service }: Family) {
  const stored = await readVisitorQuestions(visitorLevel);
  if (stored) return success<LevelQuestions>({ questions: stored.map(inOwnLanguage) });
  return withData(await service.getLevelDetailPrelogin(1), ({ quiz }) => {
    if (!quiz?.questions?.length) return undefined;
    const questions = quiz.questions.map((question) => ({
      ...question,
      userResponse: { isAnswerCorrect: false },
    }));
    // Not awaited, so the questions needn't wait for the phone. An answer saved before this write
    // would find no list and be dropped.
    void changeVisitorLevel(() => visitorLevel.write(questions));
    return { questions: questions.map(inOwnLanguage) };
  });
}

/**
 * Shared by both writers. An answer is saved by reading the whole list and writing it back, and
 * `beginAnew` starts one such change per question at once; if they overlapped, one would undo
 * another.
 */
const changeVisitorLevel = inOrder();

/** Keeps on the phone what a visitor has answered. */
export const saveVisitorAnswer = (
  { visitorLevel }: Family,
  questionId: Id,
  userResponse: GameQuestion['userResponse'],
) =>
  changeVisitorLevel(async () => {
    const stored = await readVisitorQuestions(visitorLevel);
    const answer = (question: GameQuestion) =>
      question.questionId === questionId ? { ...question, userResponse } : question;
    if (stored) await visitorLevel.write(stored.map(answer));
  });

/** The questions of a level, which begins when a player first opens it. A visitor always plays the first. */
export async function loadLevel(
  family: Family,
  { quizLevel, _id }: Pick<Level, 'quizLevel' | '_id'>,
): Promise<ApiResponse<LevelQuestions>> {
  if (isForVisitors(_id)) return loadVisitorLevel(family);
  return withData(await family.service.getLevelDetail(quizLevel, _id), ({ quiz }) => {
    if (!quiz?.questions?.length) return undefined;
    const hasBegun = quiz.userParticipationInfo !== undefined;
    // Not awaited either: `hasBegun` goes out as false, and `beginLevel` marks the open level once
    // the service has agreed.
    if (!hasBegun) void beginLevel(family, { quizId: _id, quizLevel });
    return { questions: quiz.questions.map(inOwnLanguage), hasBegun };
  });
}
