import type { League } from '@/core/services/records/mcq';

/** A daily series: played once for each category, and open all day. */
export const isLeague = (quiz: { mcqType?: string }): quiz is League =>
  quiz.mcqType === 'daily_prized_quiz_series';
