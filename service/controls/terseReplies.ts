/**
 * The least that a quiz service promises. Paths stand without `/v1/api/`, and `*` is one part of a path.
 * Calls that are not named here are promised the word "success" for a yes; a refusal always says what it is.
 */

/** Nobody reads what these answer: whatever comes is a yes. */
export const unread = [
  'parent/logout',
  'parent/firebase/token/update',
  'parent/save-pp',
  'user/image/single/delete',
  'user/spinner/reward/credit',

  'user/zelk/purchase/payment/verify/*',
  'user/pass/payment/gateway/failure/verify',
  'user/mcq/payment/gateway/failure/verify',

  'user/mcq/lifeline/redeem',
  'user/mcq/daily_series/lifeline/redeem',
  'user/feedback/flow/add/new',
  'user/mcq/response/timetaken/update',

  'user/mcq/arena/quiz/starttime/update',
  'user/mcq/duel/online/mark',
  'user/mcq/duel/offline/mark',
  'user/mcq/duel/opponent/search',
  'user/mcq/duel/opponent/search/cancel',
  'user/mcq/duel/avatar/select',

  'user/*/level/lifeline/redeem',
  'user/*/level/participate/init',
  'user/*/level/participate/clear',
  'user/fff/level/participate/answer',
  'user/ssc/level/participate/answer',
];

/** These are asked for their data: with it the answer is a yes, whatever its status says. */
export const askedForData = [
  'jx/app/version/get',
  'home/com/currentdate/get',
  'parent',
  'parent/in/referral/info',
  'parent/profile/info',
  'user/image/single/upload',
  'user/audio/upload',
  'user/zelk/hub/rewards/achieved/get',
  'user/mcq/analytics/get',
  'user/profile/vnr/get',
  'user/notification/mcq/all/get',

  'wallet/transaction/amount/total',
  'wallet/transaction/history/*',
  'parent/referral/amount/detail',
  'user/payment/payout/link/all',
  'user/payment/payout/link/create',
  'user/zelk/transactions/get',
  'user/zelk/promotional/transactions/get',
  'user/zelk/purchase/payment/init',
  'user/zelk/referral/earned/all/get',
  'user/chat/recent/channels',
  'user/chat/recent/connections/search',
  'user/mcq/lifeline_pack/count/get',
  'user/mcq/lifeline_pack/all/get',

  'user/pass/active/all/get',
  'pl/pass/active/all/get',
  'user/pass/plan/recommended/get',
  'user/pass/membership/pause',
  'user/pass/membership/unpause',
  'user/pass/membership/free/claim',

  'user/mcq/suggested/all/get',
  'user/mcq/minimal/detail/get',
  'user/mcq/overall/amount/winner/all/get',
  'pl/mcq/overall/amount/winner/all/get',
  'user/mcq/registration/eligible/discount/get',
  'user/mcq/ongoing/question/get',
  'user/mcq/daily_series/ongoing/question/get',
  'user/feedback/flow/info/get',
  'user/feedback/flow/edetails/get',

  'user/skill/category/all/get',
  'pl/skill/category/all/get',
  'user/mcq/arena/quiz/create',
  'user/mcq/registered/users/all/get',
  'user/mcq/daily_series/create',
  'user/mcq/quizathon/detail/get',
  'home/mcq/quizathon/detail/get',
  'user/mcq/quizathon/overall/amount/winner/all/get',
  'pl/quizathon/overall/amount/winner/all/get',
  'user/mcq/quizathon/leaderboard/summary/get',
  'pl/quizathon/leaderboard/summary/get',
  'user/mcq/quizathon/organizer/leaderboard/detail/get',
  'home/mcq/quizathon/organizer/leaderboard/detail/get',
  'user/certificate/event/create',

  'user/mcq/duel/status/get',
  'user/mcq/duel/opponent/bot/assign',
  'user/mcq/duel/ongoing/all/get',
  'user/mcq/duel/challenge/requests/active/get',
  'user/mcq/duel/avatar/list/get',
  'user/mcq/duel/leaderboard/get',

  'user/mcq/create',
  'user/mcq/active',
  'user/*/level/active/all',
  'user/*/level/detail/get',
  'pl/user/*/level/detail/get',
  'user/*/level/lifeline/detail/get',
  'user/gtl/level/participate/answer',
  'user/taf/level/participate/answer',
  'user/gtc/level/participate/answer',
  'user/gtm/level/participate/answer',
  'user/syno/level/participate/answer',
  'user/anto/level/participate/answer',
  'user/ssc/level/participate/submit',
  'user/game/tic-tac-toe/fetch',
  'user/set/all/get',
  'user/ssc/detail/get',
];

/** Socket events that the app sends with an acknowledgement, though nobody reads it. */
export const acknowledgedUnread = [
  'send_new_sticker',
  'vornelle_end_active_session',
  'mcq_info_updated',
];

/** Every so many reads one fails, and only once: whoever depends on a single answer does not get it. */
export const READS_UNTIL_FAILURE = 8;

/** The app asks these once, and must see a failure; or each time sends another code. */
export const askedOnce = [
  'home/com/currentdate/get',
  'parent',
  'parent/in/up/init',
  'parent/in/recover/pwd/mobile/init',
  'parent/mobile/verification/init',
];

/** Every so many replies one is late: of the calls, and of the events of a live quiz. */
export const late = {
  calls: { each: 12, ms: 700 },
  // Longer than the app waits before it asks by the other road.
  events: { each: 5, ms: 2_600 },
};

type Json = { [member: string]: unknown };
type Sparse = {
  /** What a reader calls the record. */
  record: string;
  /** The member by which it is known, and what else is true of it. */
  has: string;
  when?: (record: Json, callerId: unknown) => boolean;
  /** What it may come without. */
  lacks?: string[];
  /** What may stand in it as an empty record when it is not there. */
  blanks?: string[];
};

/** Records name only what they must. */
export const sparseRecords: Sparse[] = [
  {
    record: 'a live quiz',
    has: 'mcqType',
    lacks: ['description', 'channelInfo', 'createdAt', 'level', 'prizeDescription'],
    blanks: [
      'channelInfo',
      'organiser',
      'thumbnailImage',
      'userMcqResponse',
      'lobbyInfo',
      'mutualConnectionsRegistrationInfo',
      'participationMetrics',
      'stickersUrls',
    ],
  },
  {
    // Of an arena it says who may start it, of a duel who plays, and a practice quiz is read with it.
    record: 'a live quiz that somebody else has made',
    has: 'mcqType',
    when: ({ mcqType, createdBy }, callerId) =>
      mcqType !== 'duel' && mcqType !== 'practice' && Object(createdBy).userId !== callerId,
    lacks: ['createdBy'],
  },
  {
    record: 'a question that was not flipped',
    has: 'classificationType',
    when: ({ classificationType }) => classificationType === 'basic',
    lacks: ['classificationType'],
  },
  {
    record: 'a statement that is true or false',
    has: 'hint',
    when: ({ answer }) => answer === 'TRUE' || answer === 'FALSE',
    lacks: ['hint', 'hintTranslation'],
  },
  { record: 'a question', has: 'questionString', blanks: ['audio', 'userResponse'] },
  {
    record: 'an option',
    has: 'optionId',
    blanks: ['optionAudio', 'optionSupportingMedia'],
  },
  { record: 'a level', has: 'questions', blanks: ['userParticipationInfo', 'flipQuestion'] },
  {
    record: 'a leaderboard',
    has: 'leaderboard',
    blanks: ['userParticipationInfo', 'participationMetricsInfo'],
  },
  { record: 'a supporter of an event', has: 'logo', blanks: ['video'] },
  { record: 'an event', has: 'totalPrizeAmount', blanks: ['certificateMedia'] },
  { record: 'a pass', has: 'plansInfo', blanks: ['savingsInfo'] },
  {
    record: 'a booking',
    has: 'transactionFlow',
    blanks: ['createdBy', 'createdFor', 'awardInfo', 'otherInfo', 'transactionDetail'],
  },
  { record: 'a request for a duel', has: 'requestId', lacks: ['endDate'] },
  { record: 'a booking for somebody else', has: 'createdFor', lacks: ['createdFor.userId'] },
  { record: 'a payout link', has: 'link', lacks: ['contactInfo'] },
  { record: 'a plan of the pass', has: 'benefitsWorthPrice', lacks: ['displayDuration'] },
  { record: 'a picture, sound or film', has: 'cfUrl', lacks: ['mediaId', 's3Url'] },
];
