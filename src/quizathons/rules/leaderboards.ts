import { imageUrls } from '@/core/config/imageUrls';
import type { OrganiserRow, QuizathonRow } from '@/core/services/records/quizathon';
import { textKeys, type TextKey } from '@/texts/textKeys';

/** What organisers are ranked by. */
export type OrganiserBoardType = 'participantCount' | 'avgRating' | 'registrationCount';
export type LeaderboardType = 'user' | OrganiserBoardType;
/** Of somebody who has deleted their account the service may send the figure only. */
export type LeaderboardRow = Partial<QuizathonRow & OrganiserRow>;

type Info = { title: TextKey; subtitle: TextKey; imageUrl: string };

const infos: Record<LeaderboardType, Info> = {
  user: {
    title: textKeys.overallLeaderboard,
    subtitle: textKeys.forParticipants,
    imageUrl: imageUrls.userQuizathonLeaderboard,
  },
  participantCount: {
    title: textKeys.championOrganiserLeaderboard,
    subtitle: textKeys.byUniqueParticipations,
    imageUrl: imageUrls.championOrganiserLeaderboard,
  },
  avgRating: {
    title: textKeys.starOrganiserLeaderboard,
    subtitle: textKeys.byQuizRating,
    imageUrl: imageUrls.starOrganiserLeaderboard,
  },
  registrationCount: {
    title: textKeys.crowdPullerLeaderboard,
    subtitle: textKeys.byUniqueRegistrations,
    imageUrl: imageUrls.crowdPullerLeaderboard,
  },
};

export const getOrganiserLeaderboardInfo = (type: LeaderboardType): Info => infos[type];

/** The figure that a row is ranked by; empty where the service gives none. */
export function getScore(row: LeaderboardRow, type: LeaderboardType): string {
  if (type === 'avgRating') {
    // An average may come as text.
    return row.avgRating === undefined ? '' : Number(row.avgRating).toFixed(2);
  }
  return row[type === 'user' ? 'originalMcqTotalScore' : type]?.toLocaleString('en-IN') ?? '';
}
