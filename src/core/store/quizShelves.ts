import type { Shelf } from '@/core/kit/createPages';
import { normalizeArrayData, type NormalizedList } from '@/core/kit/lists';
import { quizzesSlice, type AnyQuiz, type QuizLists } from './quizzes';

const shelfOf = <Quiz extends AnyQuiz>(
  store: (quizzes: NormalizedList<Quiz>) => void,
  clear: () => void,
): Shelf<Quiz> => ({ add: (quizzes) => store(normalizeArrayData(quizzes)), clear });

type Shelved =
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
  prizedQuizzesList: shelfOf(
    quizzesSlice.setPrizedQuizzesList,
    quizzesSlice.clearPrizedQuizzesList,
  ),
  practiceQuizzesList: shelfOf(
    quizzesSlice.setPracticeQuizzesList,
    quizzesSlice.clearPracticeQuizzesList,
  ),
  leagueList: shelfOf(quizzesSlice.setLeagueList, quizzesSlice.clearLeagueList),
  activityList: shelfOf(quizzesSlice.setActivityList, quizzesSlice.clearActivityList),
  arenasList: shelfOf(quizzesSlice.setArenasList, quizzesSlice.clearArenasList),
  challengeList: shelfOf(quizzesSlice.setChallengesList, quizzesSlice.clearChallengesList),
  prizedQuizDetail: shelfOf(quizzesSlice.setPrizedQuizDetail, quizzesSlice.clearPrizedQuizDetail),
  practiceQuizDetail: shelfOf(
    quizzesSlice.setPracticeQuizDetail,
    quizzesSlice.clearPracticeQuizDetail,
  ),
  leagueDetail: shelfOf(quizzesSlice.setLeagueDetail, quizzesSlice.clearLeagueDetail),
  quizathonQuizzes: shelfOf(
    quizzesSlice.setQuizathonQuizzesList,
    quizzesSlice.clearQuizathonQuizzesList,
  ),
  prizedQuizRegistration: shelfOf(
    quizzesSlice.setPrizedQuizRegistration,
    quizzesSlice.clearPrizedQuizRegistration,
  ),
};
