import { normalizeArrayData } from '@/core/kit/lists';
import { prizedQuizService } from '@/core/services/prizedQuizService';
import type { Id } from '@/core/services/records/common';
import type { Mcq } from '@/core/services/records/mcq';
import { quizzesSlice } from '@/core/store/quizzes';

/** Brings the quiz to register for into the store; nothing when it does not come. */
export async function findQuizToRegister(mcqId: Id): Promise<Mcq | undefined> {
  const { data } = await prizedQuizService.getQuizMinimalDetail(mcqId);
  if (!data?._id) return undefined;
  quizzesSlice.setPrizedQuizRegistration(normalizeArrayData([data]));
  return data;
}
