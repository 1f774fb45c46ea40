import { personWithId } from '../accounts/players';
import type { Viewer } from '../core/area';
import { fingerprint } from '../core/ids';
import { entryOf } from '../quizzes/entries';
import { statusOf, thumbnail } from '../quizzes/quizRecord';
import { prizeAt, standingsOf } from '../quizzes/results/standings';
import type { Entry, Quiz } from '../quizzes/state';
import { isLeague, playsIn } from './league';

/** What a player has scored in each category, in the order in which they were played. */
export const categoryScores = (entry: Entry) =>
  playsIn(entry).map(({ category, answers }) => ({
    category,
    score: answers.reduce((sum, { marks }) => sum + marks, 0),
  }));

const shownWinners = 3;

const winnersOf = (viewer: Viewer, league: Quiz) =>
  standingsOf(viewer, league)
    .slice(0, shownWinners)
    .map((standing, index) => ({
      prizeAmount: prizeAt(viewer, league, index + 1, standing).total,
      userInfo: personWithId(viewer.world, standing.userId),
    }));

const playerFields = ({ now }: Viewer, league: Quiz, entry: Entry) => {
  const scores = categoryScores(entry);
  return {
    // While it runs there may be plays left, and a player who has responded gets no more.
    hasUserResponded: now > league.endsAt && scores.length > 0,
    mcqParticipatedCount: scores.length,
    participatedCategories: scores.map(({ category }) => category),
    categoriesParticipatedScores: scores,
    categoryWiseScoreBreakup: Object.fromEntries(
      scores.map(({ category, score }) => [category, score]),
    ),
    overallScore: scores.reduce((sum, { score }) => sum + score, 0),
    participationToken: fingerprint(`plays ${league._id} ${entry.userId}`).slice(0, 32),
  };
};

/** What a league's record has besides the fields of every quiz, or in their place. */
export const leagueFields = (viewer: Viewer, quiz: Quiz) => {
  const { world, now, user, language } = viewer;
  if (!isLeague(quiz)) return {};
  const { league, secondsPerQuestion } = quiz;
  const entry = entryOf(world, quiz._id, user?._id);
  return {
    // Its cards show no title of their own, so it stands in the picture.
    thumbnailImage: thumbnail(`${language}/${quiz.picture}`),
    // Of one play.
    questionCount: league.questions,
    allottedTimeInSeconds: league.questions * secondsPerQuestion,
    allowedCategories: league.categories,
    maxParticipationPerUserCount: league.playsAllowed,
    winners: statusOf(quiz, now) === 'completed' ? winnersOf(viewer, quiz) : undefined,
    ...(entry && playerFields(viewer, quiz, entry)),
  };
};
