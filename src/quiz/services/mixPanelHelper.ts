import type { Mcq } from '@/core/services/records/mcq';
import type { Quizathon } from '@/core/services/records/quizathon';

type Quiz = Pick<Mcq, '_id' | 'title' | 'isPrized'> & { mcqType?: string; quizathonId?: string };

/** What events say about a quiz. `flow` is the route that they are sent from. */
export const mixPanelHelper = {
  getQuizInfo: (flow: string, quiz?: Quiz | null) => ({
    flow,
    mcqId: quiz?._id,
    mcqTitle: quiz?.title,
    mcqType: quiz?.mcqType,
    isPrized: quiz?.isPrized,
    quizathonId: quiz?.quizathonId || '',
  }),

  getQuizathonInfo: (
    flow: string,
    quizathon?: Partial<Pick<Quizathon, '_id' | 'title' | 'isPrized'>> | null,
  ) => ({
    flow,
    quizathonId: quizathon?._id,
    quizathonTitle: quizathon?.title,
    isPrized: quizathon?.isPrized,
  }),
};
