/*
 * Declares what input the screens for the show, the finger game and the exams take, and registers
 * how each is loaded. The inputs are merged into the navigation's own interface, so they are
 * checked by type wherever that interface is used. The imports of rules and services are types
 * only and vanish at build time, so they load no code. Both halves use the same route constants as
 * keys.
 */
import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';
import type { Id } from '@/core/services/records/common';
import type { ExamResult } from './rules/examRecords';
import type { FffQuestion } from './rules/fingerQuestion';
import type { QuestionInput } from './screens/show/quiz/questionInput';
import type { Flow } from './services/exam/papers';
import type { LevelRef } from './services/kbcService';
import type { PrepareLevel } from './services/levelInfo';

/**
 * Just enough to name a level, so that a caller need not hold the whole record.
 */
type LevelName = Pick<PrepareLevel, '_id' | 'quizLevel'>;

/**
 * Interface merging adds these entries to the ones declared elsewhere. The level selections of the
 * show and the finger game, and the exam category selection, have no entry here although they are
 * registered below.
 */
declare module '@/core/navigation/screens' {
  interface ScreenInputs {
    [routes.kbcPrizeLevel]: LevelRef & {
      /** In this try at the level. */
      attemptedQuestionCount: number;
      /** A rung has just been won. */
      nextRound?: boolean;
    };
    [routes.kbcParticipation]: QuestionInput;
    /**
     * The three fields are picked from the question's input, so their types follow any change made
     * there.
     */
    [routes.kbcLevelResult]: LevelRef &
      Pick<QuestionInput, 'questionCount' | 'prizeAmount' | 'questionIndex'> & {
        isCorrectAnswered: boolean;
      };
    [routes.fastestFingersFirstQuestionGrid]: { quiz: LevelName };
    [routes.fastestFingersFirstQuiz]: {
      questions: FffQuestion[];
      questionIndex: number;
      qlevel: number;
      qid: Id;
    };
    [routes.sscLevelSelection]: { flow: Flow };
    [routes.sscCategoryInfo]: { quiz: LevelName; flow: Flow };
    [routes.sscQuiz]: { quiz: LevelName; flow: Flow };
    /**
     * Takes the result under `quizData`, next to the screen it was opened from, whereas the
     * response screen further down takes the result itself as its whole input.
     */
    [routes.sscScoreInsights]: {
      quizData: ExamResult;
      fromScreen: 'SscLevelSelection' | 'SscQuizUI';
    };
    [routes.sscResponse]: ExamResult;
  }
}

/**
 * A new screen needs an entry here and, if it takes input, one in the interface above.
 */
export const prepScreens: Screens = {
  [routes.kbcLevelSelection]: {
    // The dynamic import runs when `load` is called and not when this table is built, so a
    // screen's code is not needed before that. The `then` picks the named export out of the
    // module; renaming a controller means changing it here as well.
    load: () =>
      import('./screens/show/ladder/KbcLevelSelectionController').then(
        (module) => module.KbcLevelSelectionController,
      ),
  },
  [routes.kbcPrizeLevel]: {
    load: () =>
      import('./screens/show/prizes/KbcPrizeLevelController').then(
        (module) => module.KbcPrizeLevelController,
      ),
  },
  [routes.kbcParticipation]: {
    load: () =>
      import('./screens/show/quiz/KbcParticipationController').then(
        (module) => module.KbcParticipationController,
      ),
    isGame: true,
  },
  [routes.kbcLevelResult]: {
    load: () =>
      import('./screens/show/result/KbcLevelResultController').then(
        (module) => module.KbcLevelResultController,
      ),
    isGame: true,
  },
  [routes.fastestFingersFirstLevelSelection]: {
    load: () =>
      import('./screens/finger/ladder/FffLevelSelectionController').then(
        (module) => module.FffLevelSelectionController,
      ),
  },
  [routes.fastestFingersFirstQuestionGrid]: {
    load: () =>
      import('./screens/finger/grid/FffQuestionGridController').then(
        (module) => module.FffQuestionGridController,
      ),
  },
  [routes.fastestFingersFirstQuiz]: {
    load: () =>
      import('./screens/finger/quiz/FffQuizController').then((module) => module.FffQuizController),
    isGame: true,
  },
  [routes.sscCategorySelection]: {
    load: () =>
      import('./screens/exam/papers/SscCategorySelectionController').then(
        (module) => module.SscCategorySelectionController,
      ),
  },
  [routes.sscCategoryInfo]: {
    load: () =>
      import('./screens/exam/papers/SscCategoryInfoController').then(
        (module) => module.SscCategoryInfoController,
      ),
  },
  [routes.sscLevelSelection]: {
    load: () =>
      import('./screens/exam/ladder/SscLevelSelectionController').then(
        (module) => module.SscLevelSelectionController,
      ),
  },
  [routes.sscQuiz]: {
    load: () =>
      import('./screens/exam/quiz/SscQuizController').then((module) => module.SscQuizController),
    isGame: true,
  },
  [routes.sscScoreInsights]: {
    load: () =>
      import('./screens/exam/insights/SscScoreInsightsController').then(
        (module) => module.SscScoreInsightsController,
      ),
  },
  [routes.sscResponse]: {
    load: () =>
      import('./screens/exam/responses/SscQuizResponseController').then(
        (module) => module.SscQuizResponseController,
      ),
  },
};
