import { statusString } from '@/core/config/statusString';
import { askAgain } from '@/core/services/askAgain';
import { saysHowItStands } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import type { Mcq } from '@/core/services/records/mcq';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';

/** In a knockout whoever misses the first question is out; others join until the end. */
function getLastEntry({ mcqType, startDate, endDate, ...quiz }: Mcq) {
  if (quiz.hasUserResponded || quiz.status === statusString.cancelled) return -Infinity;
  const firstQuestion = (quiz.allottedTimeInSeconds / quiz.questionCount) * 1000;
  return mcqType === 'knockout' ? Date.parse(startDate) + firstQuestion : Date.parse(endDate);
}

/** Until when a quiz that has been called out can be joined; nothing when nobody wants to know any more. */
export async function findLastEntry(
  mcqId: Id,
  isWanted: () => boolean,
): Promise<number | undefined> {
  const reply = await askAgain(() => prizedQuizService.getQuizMinimalDetail<Mcq>(mcqId), {
    isWanted,
    isAnswer: saysHowItStands,
  });
  if (!reply || !saysHowItStands(reply)) return undefined;
  return reply.data ? getLastEntry(reply.data) || Infinity : -Infinity;
}
