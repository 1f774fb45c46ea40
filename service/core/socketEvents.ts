import type { Id, Iso, Person } from './records';

/** What the service sends on the main socket. The app drops payloads that are empty. */
export type MainEvents = {
  new_notifications_count: { count: number };
  registered_prized_mcq_is_live: {
    mcqId: Id;
    mcqTitle: string;
    mcqOverallPrizePoolInInr: number;
  };
  duel_opponent_request_received: object;
  /** The duel stands inside `data`; in the two events around this one the record comes bare. */
  duel_mcq_created: { data: object };
  duel_vnr_updated: object;
};

/** What the service sends on the socket of a live quiz. */
export type QuizEvents = {
  /** The whole list, not only the new member. */
  mcq_lobby_new_member_added: { totalUserCount: number; profiles: Person[] };
  mcq_lobby_member_left: { userInfo: { userId: Id }; totalUserCount: number };
  new_sticker_received: { stickerUrl: string };
  arena_mcq_registrants_updated: { registrantCount: number; profiles: Person[] };
  arena_mcq_about_to_start: { startDate: Iso; endDate: Iso };
  arena_registration_slot_increased: { newMaxAllowedRegistrations: number };
  vornelle_another_session_active: { activeSocketId: string };
  vornelle_end_active_session: { reason: 'another_device' };
  ongoing_mcq_question_participation_metrics_updated: { questionId: Id; answeredCount: number };
  duel_opponent_question_answered: {
    userId: Id;
    questionId: Id;
    selectedOptions: { optionId: Id }[];
    redeemedLifeLine?: string;
    score: number;
  };
};
