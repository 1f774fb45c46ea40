/*
 * Maps the service's words to the titles and pictures that a transaction row shows.
 * handleTransactions picks one of the two flow tables by currency and looks the flow up there, and
 * tellFlow uses the smaller tables for awards, lifelines and badges. The helpers at the top build
 * the entries and are called while the module loads, so the const ones must stay above the tables
 * that use them. Everything is a plain object read with lookUp, which accepts own keys only;
 * indexing a table directly would find inherited names such as "constructor".
 */
import type { ImageSourcePropType } from 'react-native';
import { practiceGamesImages as games } from '@/assets/images/practiceGames';
import { walletImages as drawings } from '@/assets/images/wallet';
import { findLevelImageUrl, type AchievementKind } from '@/core/config/achievementLevelImageUrls';
import { textKeys, type TextKey } from '@/texts/textKeys';

/** What stands in the circle of a row. */
export type FlowPicture = {
  /**
   * Either an image bundled with the app or an object with a uri, as for the badge levels, which
   * are loaded from the network.
   */
  source: ImageSourcePropType;
  /** A drawing stands on a ground; anything else fills the circle. */
  ground?: 'plain' | 'yellow';
};

/**
 * The fixed part of a row, which a teller may still replace for a single record. The title is a
 * key and not a text: the tables are built once, while handleTransactions translates at the time a
 * row is made. Without a picture the row has none, unless a teller brings one. A flow missing from
 * its table is no error either: its raw name becomes the title.
 */
export type Flow = { title: TextKey; picture?: FlowPicture };

/**
 * For the wallet's own drawings, which need a ground behind them. Choosing between this and
 * pictured decides how the circle is filled, not only which image it holds, so a new entry has to
 * be matched to the kind of its image.
 */
const drawn = (title: TextKey, source: ImageSourcePropType): Flow => ({
  title,
  picture: { source, ground: 'plain' },
});

/**
 * For the images of the practice games, which fill the circle. The ground is left out altogether,
 * and that absence is what marks such a picture. When a record names a lifeline, gameLifeline puts
 * the lifeline's own picture in place of this one.
 */
const pictured = (title: TextKey, source: ImageSourcePropType): Flow => ({
  title,
  picture: { source },
});

/** Nothing for a level that has no picture. */
export function getBadgePicture(kind: AchievementKind, level?: number): FlowPicture | undefined {
  // Returning undefined rather than a picture with an empty source lets the row tell that there is
  // nothing to show. Badge records rely on it: quizMaster has a picture for level 2 and none for
  // level 5, and the latter gives a row without a picture.
  const uri = findLevelImageUrl(kind, level);
  return uri ? { source: { uri } } : undefined;
}

/**
 * Asks for the picture without a level, because the tables are built before any record is known.
 * For the flows that are milestones, the badge teller reads the title from here and asks
 * getBadgePicture again with the level of the record. The other badge flows have no teller, so
 * what is found here is what their rows show.
 */
const badge = (title: TextKey, kind: AchievementKind): Flow => ({
  title,
  picture: getBadgePicture(kind),
});

/** What moves Zelks, in the service's words. */
export const zelksTransactionsFlows: Record<string, Flow> = {
  purchase: drawn(textKeys.zelksBought, drawings.imgZelkPurchase),
  user_zelk_transfer: drawn(textKeys.transferred, drawings.imgTransfer),
  jorvaxen_reward: drawn(textKeys.zelksRewarded, drawings.imgReward),
  promotion_expired: drawn(textKeys.promotionalZelksExpired, drawings.imgReward),
  mcq_winner_prize: drawn(textKeys.quizWinnerPrize, drawings.imgWinnerPrize),
  mcq_registration: drawn(textKeys.quizRegistration, drawings.imgRegistration),
  mcq_registration_reimbursement: drawn(textKeys.quizCashback, drawings.imgCashback),
  quizathon_registration: drawn(textKeys.quizathonRegistration, drawings.imgRegistration),
  referral_mcq_participation_reward: drawn(textKeys.referralBonus, drawings.imgReferralBonus),
  referral_mcq_registration_reward: drawn(textKeys.referralBonus, drawings.imgReferralBonus),
  referral_talent_hunt_participation_reward: drawn(
    textKeys.referralBonus,
    drawings.imgReferralBonus,
  ),
  referral_talent_hunt_registration_reward: drawn(
    textKeys.referralBonus,
    drawings.imgReferralBonus,
  ),
  talent_hunt_registration: drawn(textKeys.talentHuntRegistrationFor, drawings.imgCompetition),
  user_email_verified_reward: drawn(textKeys.emailVerificationReward, drawings.imgEmailReward),
  user_connections_count_reward: badge(textKeys.userConnectionsCountReward, 'connectionExpert'),
  user_posts_count_reward: badge(textKeys.userPostsCountReward, 'contentCreator'),
  user_profile_mandatory_info_updated_reward: badge(
    textKeys.profilePerfectionist,
    'profilePerfectionist',
  ),
  user_badge_level_reward: drawn(textKeys.userBadgeLevelReward, drawings.imgReward),
  user_practice_mcq_participation_streak_reward: badge(
    textKeys.userPracticeMcqParticipationStreakReward,
    'dailyQuizDynamo',
  ),
  user_quiz_of_the_day_participation_reward: drawn(textKeys.quizOfTheDay, drawings.imgQuizOfTheDay),
  spin_the_wheel_reward: drawn(textKeys.spinTheWheelReward, drawings.imgWheel),
  notes_published_milestone: badge(textKeys.notesPublishedMilestone, 'notePublisher'),
  user_streak_milestone: badge(textKeys.userStreakMilestone, 'dailyStreak'),
  mcq_creator_milestone: badge(textKeys.mcqCreatorMilestone, 'quizMaster'),
  mcq_participated_milestone: badge(textKeys.mcqParticipatedMilestone, 'quizChamp'),
  mcq_lifeline_redeem: drawn(textKeys.quizLifeline, drawings.imgQuizLifeline),
  arena_mcq_auto_cancelled_refund: drawn(textKeys.quizArenaRefund, drawings.imgArena),
  arena_host_cancellation_refund: drawn(textKeys.quizArenaRefund, drawings.imgArena),
  arena_winner_prize: drawn(textKeys.quizArenaWinningPrize, drawings.imgArena),
  pass_purchase: drawn(textKeys.proPassPurchased, drawings.imgPass),
  pass_referral_reward: drawn(textKeys.passReferralReward, drawings.imgPassReferral),
  syno_correct_answer_reward: pictured(
    textKeys.guessTheSynonymsCorrectAnswerReward,
    games.synonyms,
  ),
  anto_correct_answer_reward: pictured(
    textKeys.guessTheAntonymsCorrectAnswerReward,
    games.antonyms,
  ),
  gtl_correct_answer_reward: pictured(textKeys.guessTheLogoCorrectAnswerReward, games.guessTheLogo),
  taf_level_completed_reward: pictured(textKeys.trueAndFalseCorrectAnswerReward, games.trueOrFalse),
  gtc_correct_answer_reward: pictured(
    textKeys.guessTheCountryCorrectAnswerReward,
    games.guessTheCountry,
  ),
  gtm_correct_answer_reward: pictured(
    textKeys.guessTheMovieCorrectAnswerReward,
    games.guessTheMovie,
  ),
  gtl_lifeline_redeemed: pictured(textKeys.guessTheLogoLifelineRedeemed, games.guessTheLogo),
  gtc_lifeline_redeemed: pictured(textKeys.guessTheCountryLifelineRedeemed, games.guessTheCountry),
  gtm_lifeline_redeemed: pictured(textKeys.guessTheMovieLifelineRedeemed, games.guessTheMovie),
  taf_lifeline_redeemed: pictured(textKeys.trueAndFalseLifelineRedeemed, games.trueOrFalse),
  syno_lifeline_redeemed: pictured(textKeys.guessTheSynonymsLifelineRedeemed, games.synonyms),
  anto_lifeline_redeemed: pictured(textKeys.guessTheAntonymsLifelineRedeemed, games.antonyms),
  daily_series_mcq_winner_prize: drawn(textKeys.quizLeague, drawings.imgLeague),
  kbc_lifeline_redeemed: drawn(textKeys.kbcLifelineRedeemed, drawings.imgKbc),
};

/** What moves rupees. The service spells some of them differently here. */
export const walletTransactionFlows: Record<string, Flow> = {
  mcq_registration: drawn(textKeys.quizRegistration, drawings.imgRegistration),
  mcq_registration_refund: drawn(textKeys.quizRefund, drawings.imgRefund),
  mcq_winner_prize: drawn(textKeys.quizWinnerPrize, drawings.imgWinnerPrize),
  mcq_registration_reimbursement: drawn(textKeys.quizCashback, drawings.imgCashback),
  referral: drawn(textKeys.referral, drawings.imgReferral),
  zelk_purchase: drawn(textKeys.zelksBought, drawings.imgWalletMoney),
  solution_buy: drawn(textKeys.solutionBuy, drawings.imgNotes),
  session_enrollment: drawn(textKeys.sessionEnrollment, drawings.imgWalletMoney),
  payout_initiated: drawn(textKeys.payoutInitiated, drawings.imgWalletMoney),
  payout_canceled: drawn(textKeys.payoutCanceled, drawings.imgPayoutCancelled),
  notes: drawn(textKeys.noteBought, drawings.imgNotes),
  note_sell: drawn(textKeys.noteBought, drawings.imgNotes),
  note_buy: drawn(textKeys.noteBought, drawings.imgNotes),
  quizathon_registration: drawn(textKeys.quizathonRegistration, drawings.imgRegistration),
  refund: drawn(textKeys.refund, drawings.imgRefund),
  refund_referral: drawn(textKeys.referralRefund, drawings.imgRefund),
  refund_note_buy: drawn(textKeys.noteRefund, drawings.imgRefund),
  refund_note_sell: drawn(textKeys.noteRefund, drawings.imgRefund),
  talent_hunt_registration: drawn(textKeys.talentHuntRegistrationFor, drawings.imgCompetition),
  arena_mcq_auto_cancellation_refund: drawn(textKeys.quizArenaRefund, drawings.imgArena),
  arena_host_cancellation_refund: drawn(textKeys.quizArenaRefund, drawings.imgArena),
  arena_winner_prize: drawn(textKeys.quizArenaWinningPrize, drawings.imgArena),
  pass_purchase: drawn(textKeys.proPassPurchased, drawings.imgPass),
  pass_referral_reward: drawn(textKeys.passReferralReward, drawings.imgPassReferral),
  lifeline_pack_purchase: drawn(textKeys.lifelinePackPurchased, drawings.imgLifelinePack),
  daily_series_mcq_winner_prize: drawn(textKeys.quizLeague, drawings.imgLeague),
  quiz_set_purchase: drawn(textKeys.newQuizSetPurchased, drawings.imgQuizSet),
};

/** What an award was given for. */
export const awardedForFlowTypeObject: Record<string, TextKey> = {
  appreciation: textKeys.profile,
  root_answer: textKeys.rootAnswer,
  reply_answer: textKeys.replyAnswer,
  poll: textKeys.poll,
  note: textKeys.note,
  collection: textKeys.collection,
  mcq: textKeys.quiz,
  user_project: textKeys.project,
  user_certificate: textKeys.certificate,
  generic_post_work_experience: textKeys.post,
  generic_post_vtag: textKeys.post,
  generic_post: textKeys.post,
  talent_entry: textKeys.talentHuntEntry,
  generic_promotion: textKeys.promotionalZelks,
};

/** The first three help in quizzes, the others in games of words and pictures. */
export const lifelineDisplayTextMap: Record<string, TextKey | string> = {
  fifty_fifty: textKeys.fiftyFifty,
  flip_the_question: textKeys.flip,
  bonus_shot: textKeys.bonus,
  hint: textKeys.hint,
  reveal_letter: textKeys.revealLetter,
  remove_letters: textKeys.removeLetters,
  reveal_answer: textKeys.revealAnswer,
};

/**
 * Lifelines are the only pictures on yellow; the ground here is what sets them apart from the
 * picture of the game they were used in.
 */
const onYellow = (source: ImageSourcePropType): FlowPicture => ({ source, ground: 'yellow' });

/**
 * Pictures for the lifelines of the games only; those of the quizzes have a text above but no
 * entry here, and their rows keep the drawing of the flow. The keys must be spelled as in
 * lifelineDisplayTextMap, because gameLifeline looks the same name up in both. A new game lifeline
 * needs an entry in each: a missing text leaves only the title of the flow, and a missing picture
 * leaves the circle without one.
 */
export const lifelineDisplayImagesMap: Record<string, FlowPicture> = {
  hint: onYellow(games.icHint),
  reveal_letter: onYellow(games.icCharacter),
  remove_letters: onYellow(games.icDelete),
  reveal_answer: onYellow(games.icReveal),
};
