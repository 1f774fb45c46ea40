import { useMemo, useState } from 'react';
import { usePages } from '@/core/kit/usePages';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { withData } from '@/core/services/http';
import type { Board } from '@/core/services/records/board';
import type { Mcq } from '@/core/services/records/mcq';
import { useUser } from '@/core/services/useUser';
import { prizedQuizManager } from '@/quiz/rules/prizedQuizManager';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { quizLeaguesService } from '@/quiz/services/quizLeaguesService';
import { getOwnRow } from '../../rules/leaderboardRow';
import { PrizedQuizLeaderboardUI } from './PrizedQuizLeaderboardUI';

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

/** How the players of a quiz stand, and what their places win. */
export function PrizeQuizLeaderboardController() {
  const quiz = useScreenData<Mcq>();
  // Another quiz on this screen starts anew.
  return <Leaderboard key={quiz._id} quiz={quiz} />;
}

function Leaderboard({ quiz }: { quiz: Partial<Mcq> }) {
  const [participation, setParticipation] = useState<Board['userParticipationInfo']>();
  const [isSharing, setIsSharing] = useState(false);
  const pages = usePages({
    key: quiz._id ?? '',
    async load(page) {
      const reply = await askForPage(quiz, page);
      if (reply.data?.userParticipationInfo) setParticipation(reply.data.userParticipationInfo);
      return withData(reply, (data) => data.leaderboard ?? []);
    },
  });
  const user = useUser();
  const ownRow = useMemo(() => getOwnRow(participation, user), [participation, user]);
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
