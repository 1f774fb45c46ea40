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
  quizathonRegistration: ['setQuizathonRegistration', 'clearQuizathonRegistration'],
} as const;

export type ShelfName = keyof typeof actions;

/** What each list speaks of: one request fills it. */
const subjects: { [Name in ShelfName]?: Set<string> } = {};

/**
 * A list says less of a quiz than its own page, and that less than its play. What a list never speaks of it does not
 * know: that stays. What it speaks of and leaves out now is not there.
 */
function renew<Quiz extends AnyQuiz>(name: ShelfName, known: Quiz | undefined, came: Quiz): Quiz {
  const spoken = (subjects[name] ??= new Set());
  Object.keys(came).forEach((subject) => spoken.add(subject));
  const nothing = Object.fromEntries([...spoken].map((subject) => [subject, undefined]));
  return keepSame(known, { ...known, ...nothing, ...came });
}

/** A list that one screen fills and empties, while all others see and change its quizzes. */
export function quizShelf<Name extends ShelfName>(name: Name): Shelf<QuizLists[Name]> {
  const [set, remove] = actions[name];
  const clear = () => remove && quizzesSlice[remove]();
  return {
    clear,
    show(quizzes, came = quizzes) {
      const state = quizzesSlice.get();
      const isNew = new Set(came);
      const current = quizzes.map((quiz) => {
        const stored = quizOf<QuizLists[Name]>(quiz._id)(state);
        return isNew.has(quiz) ? renew(name, stored, quiz) : (stored ?? quiz);
      });
      if (isShallowEqual(current, quizzesOf(name)(state))) return;
      clear();
      quizzesSlice[set](normalizeArrayData(current) as NormalizedList<never>);
    },
  };
}
