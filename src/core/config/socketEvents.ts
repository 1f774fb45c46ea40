/** Events of the two connections to the service, and of the channels inside the app. */
export const socketEvents = {
  mainEvent: 'mainEvent',
  mcqEvent: 'mcqEvent',
  connect: 'connect',
  connect_error: 'connect_error',
  disconnect: 'disconnect',
  error: 'error',
  prized: {
    mcq_lobby_new_member_added: 'mcq_lobby_new_member_added',
    mcq_lobby_member_left: 'mcq_lobby_member_left',
    registered_prized_mcq_is_live: 'registered_prized_mcq_is_live',
    vornelle_another_session_active: 'vornelle_another_session_active',
    vornelle_end_active_session: 'vornelle_end_active_session',
  },
  arena: {
    arena_mcq_registrants_updated: 'arena_mcq_registrants_updated',
    arena_mcq_about_to_start: 'arena_mcq_about_to_start',
    arena_registration_slot_increased: 'arena_registration_slot_increased',
  },
  prized_arena_common: {
    new_sticker_received: 'new_sticker_received',
    send_new_sticker: 'send_new_sticker',
    get_mcq_ongoing_question: 'get_mcq_ongoing_question',
    add_mcq_question_response: 'add_mcq_question_response',
    mcq_info_updated: 'mcq_info_updated',
    ongoing_mcq_question_participation_metrics_updated:
      'ongoing_mcq_question_participation_metrics_updated',
  },
  dailySeries: {
    get_daily_series_mcq_ongoing_question: 'get_daily_series_mcq_ongoing_question',
    add_daily_series_mcq_question_response: 'add_daily_series_mcq_question_response',
  },
  knockout: { add_knockout_mcq_question_response: 'add_knockout_mcq_question_response' },
  bellNotification: { new_notifications_count: 'new_notifications_count' },
  duel: {
    duel_opponent_request_received: 'duel_opponent_request_received',
    duel_mcq_created: 'duel_mcq_created',
    duel_opponent_question_answered: 'duel_opponent_question_answered',
    duel_vnr_updated: 'duel_vnr_updated',
  },
} as const;
