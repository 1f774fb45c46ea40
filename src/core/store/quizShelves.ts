/*
 * Gives each shared quiz list a shelf with `show` and `clear`, on top of the one store in
 * `quizzesSlice`. `show` merges what a screen hands in with the records already stored, and writes
 * the list anew if something differs. Since records are shared by id, a quiz changed through one
 * list is seen in the others.
 */
import type { Shelf } from '@/core/kit/createPages';
import { isShallowEqual } from '@/core/kit/isShallowEqual';
import { keepSame } from '@/core/kit/keepSame';
import { normalizeArrayData, type NormalizedList } from '@/core/kit/lists';
import { quizOf, quizzesOf, quizzesSlice, type QuizLists } from './quizzes';

const shelfOf = <Name extends keyof QuizLists>(
  name: Name,
  store: (quizzes: NormalizedList<QuizLists[Name]>) => void,
  clear: () => void,
): Shelf<QuizLists[Name]> => ({
  clear,
  // `quizzes` is the whole list to be shown, `came` the part that has just arrived; without `came`
  // all of it counts as new. With a and b stored, `show([a, b, c], [c])` takes a and b from the
  // store and c as it came.
  show(quizzes, came = quizzes) {
    const state = quizzesSlice.get();
    // Membership goes by object identity, so `came` must hold the very objects that stand in
    // `quizzes`, not copies.
    const isNew = new Set(came);
    const current = quizzes.map((quiz) => {
      const stored = quizOf<QuizLists[Name]>(quiz._id)(state);
      // An older quiz may have been changed in the store since its page came, so the stored record
      // goes before the one handed in.
      return isNew.has(quiz) ? keepSame(stored, quiz) : (stored ?? quiz);
    });
    // Without a write subscribers have nothing to react to.
    if (isShallowEqual(current, quizzesOf(name)(state))) return;
    // Several setters append, so without clearing first the ids would stand in the list twice.
    // Records that go here come back with the next line, as `current` was built before.
    clear();
    store(normalizeArrayData(current));
  },
});

/**
 * The setters of Home's lists replace the ids themselves, so nothing has to be emptied first.
 */
const keep = () => undefined;

type Shelved =
  | 'homeSuggested'
  | 'homeLeague'
  | 'homePrized'
  | 'prizedQuizzesList'
  | 'practiceQuizzesList'
  | 'leagueList'
  | 'activityList'
  | 'arenasList'
  | 'challengeList'
  | 'prizedQuizDetail'
  | 'practiceQuizDetail'
  | 'leagueDetail'
  | 'quizathonQuizzes'
  | 'prizedQuizRegistration';

/** Lists that one screen fills and empties, while all others see and change their quizzes. */
export const quizShelves: { [Name in Shelved]: Shelf<QuizLists[Name]> } = {
  homeSuggested: shelfOf('homeSuggested', quizzesSlice.setHomeSuggested, keep),
  homeLeague: shelfOf('homeLeague', quizzesSlice.setHomeLeague, keep),
  homePrized: shelfOf('homePrized', quizzesSlice.setHomePrized, keep),
  prizedQuizzesList: shelfOf(
    'prizedQuizzesList',
    quizzesSlice.setPrizedQuizzesList,
    quizzesSlice.clearPrizedQuizzesList,
  ),
  practiceQuizzesList: shelfOf(
    'practiceQuizzesList',
    quizzesSlice.setPracticeQuizzesList,
    quizzesSlice.clearPracticeQuizzesList,
  ),
  leagueList: shelfOf('leagueList', quizzesSlice.setLeagueList, quizzesSlice.clearLeagueList),
  activityList: shelfOf(
    'activityList',
    quizzesSlice.setActivityList,
    quizzesSlice.clearActivityList,
  ),
  arenasList: shelfOf('arenasList', quizzesSlice.setArenasList, quizzesSlice.clearArenasList),
  challengeList: shelfOf(
    'challengeList',
    quizzesSlice.setChallengesList,
    quizzesSlice.clearChallengesList,
  ),
  prizedQuizDetail: shelfOf(
    'prizedQuizDetail',
    quizzesSlice.setPrizedQuizDetail,
    quizzesSlice.clearPrizedQuizDetail,
  ),
  practiceQuizDetail: shelfOf(
    'practiceQuizDetail',
    quizzesSlice.setPracticeQuizDetail,
    quizzesSlice.clearPracticeQuizDetail,
  ),
  leagueDetail: shelfOf(
    'leagueDetail',
    quizzesSlice.setLeagueDetail,
    quizzesSlice.clearLeagueDetail,
  ),
  quizathonQuizzes: shelfOf(
    'quizathonQuizzes',
    quizzesSlice.setQuizathonQuizzesList,
    quizzesSlice.clearQuizathonQuizzesList,
  ),
  prizedQuizRegistration: shelfOf(
    'prizedQuizRegistration',
    quizzesSlice.setPrizedQuizRegistration,
    quizzesSlice.clearPrizedQuizRegistration,
  ),
};
