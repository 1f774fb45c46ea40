import type { Id, Person } from './records';

// An area adds the events of its own to these two.

/** What the service sends on the main socket. The app drops payloads that are empty. */
export interface MainEvents {
  new_notifications_count: { count: number };
  registered_prized_mcq_is_live: {
    mcqId: Id;
    mcqTitle: string;
    mcqOverallPrizePoolInInr: number;
    allowedPaymentPlatforms: string[];
  };
}

/** What the service sends on the socket of a live quiz. */
export interface QuizEvents {
  /** The whole list, not only the new member. */
  mcq_lobby_new_member_added: { totalUserCount: number; profiles: Person[] };
  mcq_lobby_member_left: { userInfo: { userId: Id }; totalUserCount: number };
  new_sticker_received: { stickerUrl: string };
  vornelle_another_session_active: { activeSocketId: string };
  vornelle_end_active_session: { reason: 'another_device' };
  ongoing_mcq_question_participation_metrics_updated: { questionId: Id; answeredCount: number };
}
