// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

/**
 * Keys are unique within one map only: imgArena exists for the arenas too, with another file
 * behind it. Spreading both maps into one object would let the later picture silently replace the
 * earlier. Some names lie close together and still mean different files, such as imgReferral,
 * imgReferralBonus, imgReferred and imgPassReferral.
 */
const images = {
  imgArena: require('./wallet/img_arena.png'),
  imgCashback: require('./wallet/img_cashback.png'),
  imgCompetition: require('./wallet/img_competition.png'),
  imgEmailReward: require('./wallet/img_email_reward.png'),
  imgKbc: require('./wallet/img_kbc.png'),
  imgLeague: require('./wallet/img_league.png'),
  imgLifelinePack: require('./wallet/img_lifeline_pack.png'),
  imgNotes: require('./wallet/img_notes.png'),
  imgPass: require('./wallet/img_pass.png'),
  imgPassReferral: require('./wallet/img_pass_referral.png'),
  imgPayoutCancelled: require('./wallet/img_payout_cancelled.png'),
  imgQuizLifeline: require('./wallet/img_quiz_lifeline.png'),
  imgQuizOfTheDay: require('./wallet/img_quiz_of_the_day.png'),
  imgQuizSet: require('./wallet/img_quiz_set.png'),
  imgReferral: require('./wallet/img_referral.png'),
  imgReferralBonus: require('./wallet/img_referral_bonus.png'),
  imgReferred: require('./wallet/img_referred.png'),
  imgRefund: require('./wallet/img_refund.png'),
  imgRegistration: require('./wallet/img_registration.png'),
  imgReward: require('./wallet/img_reward.png'),
  imgSsc: require('./wallet/img_ssc.png'),
  imgTransfer: require('./wallet/img_transfer.png'),
  imgWalletMoney: require('./wallet/img_wallet_money.png'),
  imgWheel: require('./wallet/img_wheel.png'),
  imgWinnerPrize: require('./wallet/img_winner_prize.png'),
  imgWithdraw: require('./wallet/img_withdraw.png'),
  imgZelkPurchase: require('./wallet/img_zelk_purchase.png'),
  imgZelks: require('./wallet/img_zelks.png'),
};

/**
 * The map has no default entry. Code that picks a picture by a value known only at run time must
 * handle a key that isn't here, as the lookup gives undefined and doesn't throw.
 */
export const walletImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;
