/*
 * Loads the leaderboard of the quiz given with the route and hands it to the UI. The quiz type
 * decides which service is asked, readPage marks the rows of the reply, and useBoard turns the
 * pages into a list and the player's own row. The sharing state lives here too, while the UI only
 * reports changes to it.
 */
import { useMemo, useState } from 'react';
import { routes } from '@/core/config/routes';
import { serverClock } from '@/core/kit/serverClock';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import type { Mcq } from '@/core/services/records/mcq';
import { useBoard } from '@/quiz/parts/useBoard';
import { prizedQuizManager } from '@/quiz/rules/prizedQuizManager';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { quizLeaguesService } from '@/quiz/services/quizLeaguesService';
import { isPreliminary } from '../../rules/leaderboardRow';
import { PrizedQuizLeaderboardUI } from './PrizedQuizLeaderboardUI';

/**
 * Any type without a case of its own, a missing one included, is asked for as an ordinary prized
 * quiz.
 */
function askForPage({ _id: mcqId = '', mcqType }: Partial<Mcq>, page: number) {
  switch (mcqType) {
    case 'daily_prized_quiz_series':
      return quizLeaguesService.getQuizLeagueLeaderboard({ mcqId, page });
    case 'knockout':
      return prizedQuizService.getKnockoutPrizedMcqV2Leaderboard({ mcqId, page });
    default:
      return prizedQuizService.getPrizedQuizLeaderboard({ mcqId, page });
  }
}

/** Each row notes whether its place may still change. */
async function readPage(quiz: Partial<Mcq>, page: number) {
  // The clock is read before the request goes out. A page asked for just before the end therefore
  // keeps the note of that moment, even if its reply comes after the end; a new reading is needed
  // to change it.
  const note = { isPreliminary: isPreliminary(quiz, serverClock.now()) };
  const reply = await askForPage(quiz, page);
  // A reply without data goes on untouched, so that the caller still sees the rest of it.
  if (!reply.data) return reply;
  // A missing list becomes an empty one, but a missing own row stays missing: the UI takes that as
  // a player who did not take part.
  const { leaderboard = [], userParticipationInfo: own } = reply.data;
  const data = {
    leaderboard: leaderboard.map((row) => ({ ...row, ...note })),
    userParticipationInfo: own && { ...own, ...note },
  };
  // Only data is replaced; the other fields of the reply are kept for useBoard.
  return { ...reply, data };
}

/** How the players of a quiz stand, and what their places win. */
export function PrizeQuizLeaderboardController() {
  const quiz = useScreenData(routes.prizedQuizLeaderboard);
  // Another quiz on this screen starts anew.
  return <Leaderboard key={quiz._id} quiz={quiz} />;
}

function Leaderboard({ quiz }: { quiz: Partial<Mcq> }) {
  const [isSharing, setIsSharing] = useState(false);
  // The callback closes over the quiz, since useBoard is given no more than its id and asks by
  // page number.
  const { pages, ownRow } = useBoard(quiz._id ?? '', (page) => readPage(quiz, page));
  // Worked out again when the quiz is another object, even one with the same id, for which the key
  // above keeps this component mounted.
  const prizes = useMemo(() => prizedQuizManager.getRankBasedPrizeDistribution(quiz), [quiz]);
  return (
    <PrizedQuizLeaderboardUI
      quiz={quiz}
      prizes={prizes}
      pages={pages}
      ownRow={ownRow}
      isSharing={isSharing}
      onShare={setIsSharing}
      onBackPress={() => navigation.pop()}
    />
  );
}
