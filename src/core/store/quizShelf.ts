import type { Shelf } from '@/core/kit/createPages';
import { isShallowEqual } from '@/core/kit/isShallowEqual';
import { keepSame } from '@/core/kit/keepSame';
import { normalizeArrayData, type NormalizedList } from '@/core/kit/lists';
import { quizOf, quizzesOf, quizzesSlice, type AnyQuiz, type QuizLists } from './quizzes';

/** What fills and empties each list. Those of Home stay until others come. */
const actions = {
  homeSuggested: ['setHomeSuggested'],
  homeLeague: ['setHomeLeague'],
  homePrized: ['setHomePrized'],
  prizedQuizzesList: ['setPrizedQuizzesList', 'clearPrizedQuizzesList'],
  practiceQuizzesList: ['setPracticeQuizzesList', 'clearPracticeQuizzesList'],
  leagueList: ['setLeagueList', 'clearLeagueList'],
  activityList: ['setActivityList', 'clearActivityList'],
  arenasList: ['setArenasList', 'clearArenasList'],
  challengeList: ['setChallengesList', 'clearChallengesList'],
  prizedQuizDetail: ['setPrizedQuizDetail', 'clearPrizedQuizDetail'],
  practiceQuizDetail: ['setPracticeQuizDetail', 'clearPracticeQuizDetail'],
  leagueDetail: ['setLeagueDetail', 'clearLeagueDetail'],
  quizathonQuizzes: ['setQuizathonQuizzesList', 'clearQuizathonQuizzesList'],
  prizedQuizRegistration: ['setPrizedQuizRegistration', 'clearPrizedQuizRegistration'],
} as const;

export type ShelfName = keyof typeof actions;

const details: readonly ShelfName[] = [
  'prizedQuizDetail',
  'practiceQuizDetail',
  'leagueDetail',
  'prizedQuizRegistration',
];

/** A list that one screen fills and empties, while all others see and change its quizzes. */
export function quizShelf<Name extends ShelfName>(name: Name): Shelf<QuizLists[Name]> {
  const [set, remove] = actions[name];
  const clear = () => remove && quizzesSlice[remove]();
  return {
    clear,
    show(quizzes, came = quizzes) {
      const state = quizzesSlice.get();
      const isNew = new Set(came);
      /** Lists know less of a quiz than its own page, which may have opened since they were asked for. */
      const isOpen = ({ _id }: AnyQuiz) =>
        !details.includes(name) && details.some((detail) => state.quizIds[detail].includes(_id));
      const current = quizzes.map((quiz) => {
        const stored = quizOf<QuizLists[Name]>(quiz._id)(state);
        if (!isNew.has(quiz)) return stored ?? quiz;
        return keepSame(stored, isOpen(quiz) ? { ...stored, ...quiz } : quiz);
      });
      if (isShallowEqual(current, quizzesOf(name)(state))) return;
      clear();
      quizzesSlice[set](normalizeArrayData(current) as NormalizedList<never>);
    },
  };
}
