import type { Area } from '../core/area';
import { detailCalls } from './details';
import { listCalls } from './lists';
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
import { seedQuizzes } from './seeds';
import { madeQuizCalls } from './madeQuiz/routes';
import { keepTimetable } from './timetable/timetable';

/** Live quizzes with prizes: from the timetable over registration and play to the results. */
export const quizAreas: Area[] = [
  {
    calls: [...listCalls, ...detailCalls, ...madeQuizCalls],
    upkeep: keepTimetable,
    seed: seedQuizzes,
  },
  {
    calls: registrationCalls,
    deliveries: quizDeliveries,
    hears: { passPaused: leaveDuringPause, accountDeleted: forgetEntries },
  },
  { calls: playCalls, jobs: { callPlayer }, quizSocket },
  {
    calls: [...boardCalls, responseDetail, ...feedbackCalls, ...winnerCalls],
    jobs: { settleQuiz },
  },
];
