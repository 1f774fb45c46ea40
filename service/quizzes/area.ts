/*
 * Puts the parts of live quizzes together into one area object: state, calls, background jobs,
 * upkeep, deliveries and seeds. It has no logic of its own; each part comes from the module that
 * does the work. Two type declarations tell the core and the money area which happenings and money
 * flows quizzes add.
 */
import type { AreaWith } from '../core/area';
import type { Id } from '../core/records';
import { detailCalls } from './details';
import { dealAtStart } from './dealSheet';
import { listCalls, promoteNextQuiz } from './lists';
import { madeQuizCalls } from './madeQuiz/routes';
import { callPlayer } from './play/callPlayer';
import { playCalls } from './play/routes';
import { quizSocket } from './play/socket';
import { forgetEntries, leaveDuringPause, quizDeliveries } from './registration/enrolment';
import { registrationCalls } from './registration/routes';
import { boardCalls } from './results/boardRoutes';
import { feedbackCalls } from './results/feedback';
import { responseDetail } from './results/responseDetail';
import { settleQuiz } from './results/settling';
import { winnerCalls } from './results/winners';
import { prizedKinds } from './prizedKinds';
import { seedQuizzes } from './seeds';
import { emptyQuizzes } from './state';
import { prizedSeries } from './timetable/series';
import { keepTimetable } from './timetable/timetable';

/**
 * Interfaces of the same name merge, so this adds one happening to the core's list without the
 * core having to import anything from quizzes.
 */
declare module '../core/area' {
  interface Happenings {
    quizJoined: { userId: Id; quizId: Id };
  }
}

/**
 * The flows stand under the key quizzes, so other areas can add theirs under their own keys. Only
 * the wallet has a refund flow, and only zelk pays for lifelines.
 */
declare module '../money/state' {
  interface WalletFlows {
    quizzes: 'mcq_registration' | 'mcq_registration_refund' | 'mcq_winner_prize';
  }
  interface ZelkFlows {
    quizzes: 'mcq_registration' | 'mcq_winner_prize' | 'mcq_lifeline_redeem';
  }
}

/** Live quizzes with prizes: from the timetable over registration and play to the results. */
export const quizArea: AreaWith<typeof emptyQuizzes> = {
  state: emptyQuizzes,
  calls: [
    ...listCalls,
    ...detailCalls,
    ...madeQuizCalls,
    ...registrationCalls,
    ...playCalls,
    ...boardCalls,
    responseDetail,
    ...feedbackCalls,
    ...winnerCalls,
  ],
  jobs: { callPlayer, dealAtStart, settleQuiz },
  upkeep: keepTimetable,
  deliveries: quizDeliveries,
  quizKinds: prizedKinds,
  series: prizedSeries,
  quizSocket,
  promotions: promoteNextQuiz,
  hears: { passPaused: leaveDuringPause, accountDeleted: forgetEntries },
  seed: seedQuizzes,
};
