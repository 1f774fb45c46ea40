import { ownOf, type NormalizedList } from '@/core/kit/lists';
import type { Arena, Duel, League, Mcq } from '@/core/services/records/mcq';
import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { createSlice } from './createSlice';

/** The lists that screens share, with the kind of record that each holds. */
export type QuizLists = {
  homeSuggested: Mcq;
  homePrized: Mcq;
  homeLeague: League;
  prizedQuizzesList: Mcq;
  practiceQuizzesList: PracticeQuiz;
  quizathonQuizzes: Mcq;
  prizedQuizDetail: Mcq;
  practiceQuizDetail: PracticeQuiz;
  prizedQuizRegistration: Mcq;
  quizathonRegistration: Mcq;
  leagueList: League;
  leagueDetail: League;
  activityList: Mcq;
  arenasList: Arena;
  challengeList: Duel;
};
type ListName = keyof QuizLists;
export type AnyQuiz = { _id: string };

type Quizzes = {
  quizById: Readonly<Record<string, AnyQuiz>>;
  quizIds: Readonly<Record<ListName, readonly string[]>>;
  /** How many times an id stands in lists: the record goes when the last one is cleared. */
  quizUsageCountById: Readonly<Record<string, number>>;
};

const first: Quizzes = {
  quizById: {},
  quizIds: {
    homeSuggested: [],
    homePrized: [],
    homeLeague: [],
    prizedQuizzesList: [],
    practiceQuizzesList: [],
    quizathonQuizzes: [],
    prizedQuizDetail: [],
    practiceQuizDetail: [],
    prizedQuizRegistration: [],
    quizathonRegistration: [],
    leagueList: [],
    leagueDetail: [],
    activityList: [],
    arenasList: [],
    challengeList: [],
  },
  quizUsageCountById: {},
};

function store(
  state: Quizzes,
  name: ListName,
  ids: readonly string[],
  page: NormalizedList<AnyQuiz>,
): Quizzes {
  const counts = { ...state.quizUsageCountById };
  page.itemIds.forEach((id) => {
    counts[id] = (ownOf(counts, id) ?? 0) + 1;
  });
  return {
    quizById: { ...state.quizById, ...page.itemById },
    quizIds: { ...state.quizIds, [name]: ids },
    quizUsageCountById: counts,
  };
}

/** The ids that stood in the list before stay counted: their records may be shown elsewhere. */
const replace =
  <Name extends ListName>(name: Name) =>
  (state: Quizzes, page: NormalizedList<QuizLists[Name]>) =>
    store(state, name, page.itemIds, page);

const append =
  <Name extends ListName>(name: Name) =>
  (state: Quizzes, page: NormalizedList<QuizLists[Name]>) =>
    store(state, name, [...state.quizIds[name], ...page.itemIds], page);

const clear = (name: ListName) => (state: Quizzes) => {
  const quizById = { ...state.quizById };
  const counts = { ...state.quizUsageCountById };
  state.quizIds[name].forEach((id) => {
    if (counts[id] > 1) {
      counts[id] -= 1;
    } else {
      delete counts[id];
      delete quizById[id];
    }
  });
  return { quizById, quizIds: { ...state.quizIds, [name]: [] }, quizUsageCountById: counts };
};

/** The detail of a league may come without the winners that its list has brought. */
function setLeagueDetail(state: Quizzes, page: NormalizedList<League>) {
  const [id] = page.itemIds;
  const { winners } = (ownOf(state.quizById, id) ?? {}) as Partial<League>;
  if (!winners?.length) return replace('leagueDetail')(state, page);
  const league = { ...page.itemById[id], winners };
  return replace('leagueDetail')(state, { ...page, itemById: { ...page.itemById, [id]: league } });
}

export const quizzesSlice = createSlice(first, {
  setHomeSuggested: replace('homeSuggested'),
  setHomePrized: replace('homePrized'),
  setHomeLeague: replace('homeLeague'),
  setPrizedQuizzesList: append('prizedQuizzesList'),
  setPracticeQuizzesList: append('practiceQuizzesList'),
  setQuizathonQuizzesList: replace('quizathonQuizzes'),
  setPrizedQuizDetail: replace('prizedQuizDetail'),
  setPracticeQuizDetail: replace('practiceQuizDetail'),
  setPrizedQuizRegistration: replace('prizedQuizRegistration'),
  setQuizathonRegistration: replace('quizathonRegistration'),
  setLeagueList: append('leagueList'),
  setLeagueDetail,
  setActivityList: append('activityList'),
  setArenasList: append('arenasList'),
  setChallengesList: append('challengeList'),

  clearPrizedQuizzesList: clear('prizedQuizzesList'),
  clearPracticeQuizzesList: clear('practiceQuizzesList'),
  clearQuizathonQuizzesList: clear('quizathonQuizzes'),
  clearPrizedQuizDetail: clear('prizedQuizDetail'),
  clearPracticeQuizDetail: clear('practiceQuizDetail'),
  clearPrizedQuizRegistration: clear('prizedQuizRegistration'),
  clearQuizathonRegistration: clear('quizathonRegistration'),
  clearLeagueList: clear('leagueList'),
  clearLeagueDetail: clear('leagueDetail'),
  clearActivityList: clear('activityList'),
  clearArenasList: clear('arenasList'),
  clearChallengesList: clear('challengeList'),

  /** What the record leaves out stays as it is known. A quiz that no list holds is not taken in. */
  updateQuizInfo(state: Quizzes, quiz: AnyQuiz): Quizzes {
    const known = ownOf(state.quizById, quiz._id);
    if (!known) return state;
    return { ...state, quizById: { ...state.quizById, [quiz._id]: { ...known, ...quiz } } };
  },

  clearAllQuizzesData: () => first,
});

/** The records of a list in order, for `useSlice`. One that two pages have brought comes once. */
export const quizzesOf =
  <Name extends ListName>(name: Name) =>
  (state: Quizzes) =>
    [...new Set(state.quizIds[name])].map((id) => state.quizById[id] as QuizLists[Name]);

/** One record by its id, for `useSlice`. */
export const quizOf =
  <Quiz extends AnyQuiz = Mcq>(id: string | undefined) =>
  (state: Quizzes) =>
    (id ? ownOf(state.quizById, id) : undefined) as Quiz | undefined;
