// What the hands of a player reach in the app: the services behind its screens, with no screen drawn.
export { start } from '@/app/start';
export { followPlayer } from '@/app/followPlayer';
export { navigation } from '@/core/navigation/navigation';
export { createLifetime } from '@/core/kit/createLifetime';
export { serverClock } from '@/core/kit/serverClock';
export { appState } from '@/core/services/appState';
export { logger } from '@/core/services/logger';
export { snackbarMessage } from '@/core/services/snackbarRef';
export { generalSlice } from '@/core/store/general';

// Accounts
export { completeSignIn } from '@/accounts/services/completeSignIn';
export { signIn } from '@/accounts/services/signIn';
export { authManager } from '@/accounts/services/authManager';
export { deleteAccount } from '@/accounts/services/accountDeletion';
export { createReferral } from '@/accounts/services/createReferral';
export { signUp } from '@/accounts/services/signUp';
export { useEntrance } from '@/accounts/parts/useEntrance';
export { useReferralCode } from '@/accounts/parts/useReferralCode';
export { passSlice } from '@/core/store/pass';
export { useTrialClaim } from '@/pass/screens/trial/useTrialClaim';

// The exam
export { createExamRun } from '@/prep/services/exam/examRun';
export { loadTest } from '@/prep/services/exam/loadTest';
export { loadLevels } from '@/prep/services/levels';

// Practice quizzes
export { createPracticeRun } from '@/practice/services/practiceRun';
export { loadPracticeQuiz } from '@/practice/services/loadPracticeQuiz';
export { practiceQuizService } from '@/practice/services/practiceQuizService';
export * as authoredQuestion from '@/practice/rules/authoredQuestion';
export { publishQuiz } from '@/practice/services/publishQuiz';
export { quizDesk } from '@/practice/services/quizDesk';

// Live quizzes
export { isCorrectResponse } from '@/live/rules/questionInPlay';
export { loadLiveQuiz } from '@/live/services/loadLiveQuiz';
export { mcqConnection } from '@/live/services/mcqConnection';
export { createLivePlay } from '@/live/services/play/livePlay';
export { prizedQuizService } from '@/quiz/services/prizedQuizService';
export { newRequestKey } from '@/core/services/requestKey';

// Games
export * from '@/games/services/families';
export * as letterBoard from '@/games/rules/letterBoard';
export { loadLadder, loadLevel } from '@/games/services/levels';
export { getPrice } from '@/games/services/helpCounter';
export { nameLevel, shelfOfLevel } from '@/games/services/openLevel';
export { createLetterQuiz } from '@/games/services/letters/letterQuiz';
export { loadStatements } from '@/games/services/statements/loadStatements';
export { createStatementQuiz } from '@/games/services/statements/statementQuiz';

// Leagues
export { startLeaguePlay } from '@/arenas/services/startLeaguePlay';
export { hasAnswered } from '@/core/services/http';
export { getAnsweredIds } from '@/live/rules/questionInPlay';
export { useOpenCategories } from '@/quiz/services/leaguePlays';

// Money
export { RouteContext } from '@/core/navigation/useRoute';
export { useArenaPayment } from '@/arenas/parts/useArenaPayment';
export { findPassOnSale } from '@/pass/services/loadPass';
export { usePassPurchase } from '@/pass/screens/purchase/usePassPurchase';
export { findOfferedSets, saleIdOfSet, sellQuizSet } from '@/prep/services/sellQuizSet';
export { useRegistration } from '@/prized/screens/registration/useRegistration';
export { quizathonService } from '@/quizathons/services/quizathonService';
export { useQuizathonRegistration } from '@/quizathons/screens/registration/useQuizathonRegistration';
export { usePayment } from '@/wallet/parts/usePayment';
export { useTransfer } from '@/wallet/parts/moneySheet/useTransfer';
export { lifelinePackService } from '@/wallet/services/lifelinePackService';
export { saleIdOfPack, sellLifelinePack } from '@/wallet/services/sellLifelinePack';
export { saleIdOfZelks, sellZelks } from '@/wallet/services/sellZelks';
export { transferZelks } from '@/wallet/services/transferZelks';
export { withdrawMoney } from '@/wallet/services/withdrawMoney';

// Duels
export { challengeRequests } from '@/app/challengeRequest/challengeRequests';
export { normalizeArrayData } from '@/core/kit/lists';
export { askAgain } from '@/core/services/askAgain';
export { quizzesSlice } from '@/core/store/quizzes';
export { challengeAgain } from '@/duels/services/challengeAgain';
export { createDuelResult } from '@/duels/services/duelResult';
export { leaveDuel, openResult } from '@/duels/services/duelRoads';
export { createOpponentSearch } from '@/duels/services/opponentSearch';

// The show and fastest finger
export { getLevelInfo } from '@/prep/services/levelInfo';
export { loadShowLevel, keepThisRun } from '@/prep/services/show/showLevels';
export { createShowQuestion } from '@/prep/services/show/showQuestion';
export { isRight, isCorrectOption } from '@/prep/rules/showQuestion';
export { loadFffLevel, markSolved } from '@/prep/services/finger/fingerLevel';
export { createFingerPlay } from '@/prep/services/finger/fingerPlay';
export { getRightPicks } from '@/prep/rules/fingerQuestion';

// Arenas
export { startArenaForm } from '@/arenas/rules/arenaForm';
export { ArenaForming } from '@/arenas/screens/arenaCreate/ArenaForming';
export { DraftPayment } from '@/arenas/screens/arenaCreate/DraftPayment';
export { useArenaHost } from '@/live/screens/lobby/arena/useArenaHost';
