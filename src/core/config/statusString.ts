/** The `status` of the service's replies, and a few of our own that stand beside them. */
export const statusString = {
  success: 'success',
  failure: 'failure',
  // Also of the reply that the app makes up when none came.
  not_found: 'not_found',

  // Quizzes
  pending: 'pending',
  completed: 'completed',
  cancelled: 'cancelled',
  not_registered: 'not_registered',
  userAlreadyRegistered: 'user_already_registered',
  mcqRegistrationNotAllowed: 'mcq_registration_not_allowed',
  userAlreadyRegisteredForOverlappingQuizzes: 'user_already_registered_for_overlapping_quizzes',
  invalidPrizedMcqDiscount: 'invalid_prized_mcq_discount',
  cannot_edit_mcq_response: 'cannot_edit_mcq_response',
  quizathonMcqRegistrationNotAllowed: 'quizathon_mcqs_registration_not_allowed',
  userAlreadyRegisteredForQuizathon: 'user_already_registered_for_quizathon',
  duel_participation_not_allowed: 'duel_participation_not_allowed',
  question_not_ongoing: 'question_not_ongoing',
  lifeline_not_allowed: 'lifeline_not_allowed',
  not_participated: 'not_participated',

  // Games with levels
  level_not_begun: 'level_not_begun',
  level_not_reached: 'level_not_reached',
  /** Of a level that has ended. */
  over: 'over',
  question_not_open: 'question_not_open',
  question_already_answered: 'question_already_answered',

  // Arenas
  arena_start_not_allowed: 'arena_start_not_allowed',
  arena_cancelled: 'arena_cancelled',
  max_participation_allowed_reached: 'max_participation_allowed_reached',
  user_created_active_arena_exist: 'user_created_active_arena_exist',
  insufficient_questions_in_question_bank: 'insufficient_questions_in_question_bank',
  no_eligible_questions_in_question_bank: 'no_eligible_questions_in_question_bank',

  // Money
  walletInsufficientBalance: 'wallet_insufficient_balance',
  insufficient_balance: 'insufficient_balance',
  // The order is settled: as good as success.
  transactionAlreadyCompleted: 'transaction_already_completed',
  // The gateway took the money, but the thing could no longer be had.
  payment_returned_to_wallet: 'payment_returned_to_wallet',
  zelk_transaction_success_debit_failed: 'zelk_transaction_success_debit_failed',
  alreadySpunTheWheel: 'already_spun_the_wheel',
  invalid_option: 'invalid_option',

  // Pass and account
  pass_membership_already_unpaused: 'pass_membership_already_unpaused',
  pass_membership_pausing_not_allowed: 'pass_membership_pausing_not_allowed',
  already_registered: 'already_registered',
  user_mobile_already_verified: 'user_mobile_already_verified',
  mobile_already_verified_with_other_user: 'mobile_already_verified_with_other_user',
} as const;
