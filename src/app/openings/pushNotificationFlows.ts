import { routes } from '@/core/config/routes';
import type { DeepLinkTarget } from './deepLinkTarget';

/** The data of a push message. */
export type PushPayload = {
  title?: string;
  body?: string;
  /** What the message is about: chooses its channel and the screen that it opens. */
  flow?: string;
  clickAction?: string;
  /** A prized quiz. */
  postId?: string;
  /** A practice quiz. */
  mcqId?: string;
  notificationPreviewUrl?: string;
  bannerImageUrl?: string;
};

type Channel = {
  channelId: string;
  channelName: string;
  /** Messages of minimum priority are not shown. */
  priority: 'high' | 'default' | 'min';
};

type Flow = { channel: Channel; open: (payload: PushPayload) => DeepLinkTarget };

const channel = (
  channelId: string,
  channelName: string,
  priority: Channel['priority'] = 'default',
): Channel => ({ channelId, channelName, priority });

const started = channel('mcq_started', 'Quiz Started', 'high');
const winners = channel('mcq_winners', 'Quiz Winners');

const openLobby = ({ postId = '' }: PushPayload) => ({
  screenName: routes.prizedQuizLobby,
  data: { mcqId: postId },
});
const openQuiz = ({ postId = '' }: PushPayload) => ({
  screenName: routes.prizedQuizDetail,
  data: { mcqId: postId },
});
const openPracticeQuiz = ({ mcqId = '' }: PushPayload) => ({
  screenName: routes.practiceQuizDetail,
  data: { mcqId },
});
const openBalances = (flow: 'wallet' | 'zelks') => () => ({
  screenName: routes.balancesAndHistory,
  data: { flow },
});

/** A quiz that the player has registered for begins. */
export const quizIsLive = 'mcq_live';

/** The service spells the names, "assciated" included. */
const flows = new Map<string | undefined, Flow>([
  [quizIsLive, { channel: started, open: openLobby }],
  ['mcq_for_assciated_flow_status_changed_to_live', { channel: started, open: openQuiz }],
  [
    'mcq_registration_reminder',
    { channel: channel('mcq_promotion', 'Quiz Promotions'), open: openQuiz },
  ],
  [
    'mcq_participation_reminder',
    { channel: channel('mcq_reminder', 'Quiz Reminders'), open: openQuiz },
  ],
  ['mcq_winners_announced', { channel: winners, open: openQuiz }],
  ['mcq_winners_congratulate', { channel: winners, open: openQuiz }],
  ['mcq_winners_prize_credited', { channel: winners, open: openBalances('wallet') }],
  [
    'mcq_promotional_reimbursement_credited',
    { channel: channel('zelks', 'Zelks'), open: openBalances('zelks') },
  ],
  [
    'new_practice_mcq_verified',
    { channel: channel('practice_mcq_verified', 'Practice Quiz Verified'), open: openPracticeQuiz },
  ],
  [
    'pass',
    { channel: channel('pro_pass', 'Pro Pass'), open: () => ({ screenName: routes.passDetail }) },
  ],
]);

const missed = channel('missed', 'Missed', 'min');

export const getNotificationChannel = (flow: string | undefined): Channel =>
  flows.get(flow)?.channel ?? missed;

export const isSupportedNotification = ({ clickAction }: PushPayload): boolean =>
  clickAction === 'mcq' || clickAction === 'pass';

/** The screen that a message opens; the empty record when its flow names none. */
export const screensForPushNotificationFlows = (payload?: PushPayload | null): DeepLinkTarget =>
  (payload && flows.get(payload.flow)?.open(payload)) ?? {};
