/*
 * Words the notifications that the service sends as bare facts. The action picks a builder from
 * one table; the builder takes the notification and a translate function and returns the pieces of
 * the text, sometimes with a picture. The entry function then adds the notification's own title
 * and tidies the user's name, and it answers an unknown action with a standard text. Nothing is
 * stored between calls, so the same input and translations give the same text. Whether a
 * notification is recent is decided apart from its wording.
 */
import { findLevelImageUrl, type AchievementKind } from '@/core/config/achievementLevelImageUrls';
import { conditionalString } from '@/core/config/conditionalString';
import { formatString, sentenceCase } from '@/core/kit/text';
import type { Iso } from '@/core/services/records/common';
import { textKeys, type TextKey } from '@/texts/textKeys';

/** What has happened, as the service sends it: the app words it. */
export type BellNotification = {
  _id?: string;
  /**
   * Picks the builder, and a beginning of 'jx' also makes the notification count as recent.
   */
  action: string;
  /** What it is about: "mcq" for a quiz, "pass" and others. */
  flowType?: string;
  postId?: string;
  /**
   * When it is the quiz value, Zelks are explained as coming from a promotional quiz.
   */
  postType?: string;
  postTitle?: string;
  /** How many awards it sums up. */
  count?: number;
  createdBy?: { userName?: string };
  userInfo?: { _id: string; profilePhoto?: { imageUrl?: string } };
  channelInfo?: { channelId?: string };
  otherInfo?: {
    /** What a reward was for. */
    flowType?: string;
    level?: number;
    badgeKey?: string;
    mcqType?: string;
    /** Of an arena whose fees went back because nobody had answered anything. */
    isUnanswered?: boolean;
    zelkCount?: number;
    amount?: number;
    /**
     * Compared with zelkCount and amount to tell in which of the two a prize was paid.
     */
    prizeAmountInInr?: number;
    extensionInDays?: number;
    purchasedBy?: { userName?: string };
    referredBy?: { userName?: string };
    awardName?: string;
  };
  /** A picture's address, or the name of one of the app's own. */
  flowBasedImage?: string;
  updatedAt?: Iso;
};

/** What the player reads. `<b>` and `</b>` stand in all but the names. */
export type NotificationText = {
  appreciationMsg?: string;
  /** Who has caused the notification; stands before the message. */
  userName?: string;
  message?: string;
  encouragingMsg?: string;
  /**
   * The notification's own title, unless the builder sets this field, even to undefined.
   */
  postTitle?: string;
  /** A picture that takes the place of the notification's own. */
  flowBasedImage?: string;
  /** The app does not know this kind of notification. */
  isUnknown?: boolean;
};

/**
 * Takes undefined as well, because a badge that is not in the table has no name to translate.
 */
type Translate = (entry: TextKey | string | undefined) => string;
type Builder = (notification: BellNotification, translate: Translate) => NotificationText;

const greeted = (greeting: string, text: string) => `<b>${greeting}</b> ${text}`;

/**
 * One text for each way a prize can be paid; 'plain' is for a prize whose form cannot be told.
 */
type PrizeTexts = Record<'cashAndZelks' | 'zelks' | 'cash' | 'plain', TextKey>;

const prizeTexts: Record<string, PrizeTexts> = {
  mcq_winners_prize_credited: {
    cashAndZelks: textKeys.notificationTextPrizeAmountAndZelkCredited,
    zelks: textKeys.notificationTextPrizeMoneyZelkCredited,
    cash: textKeys.notificationTextPrizeMoneyCashCredited,
    plain: textKeys.notificationTextPrizeMoneyCredited,
  },
  daily_series_mcq_winners_prize_credited: {
    cashAndZelks: textKeys.notificationTextPrizeAmountAndZelkCreditedQuizLeague,
    zelks: textKeys.notificationTextPrizeMoneyZelkCreditedQuizLeague,
    cash: textKeys.notificationTextPrizeMoneyCashCreditedQuizLeague,
    plain: textKeys.notificationTextPrizeMoneyCreditedQuizLeague,
  },
  mcq_arena_winners_prize_credited: {
    cashAndZelks: textKeys.notificationTextPrizeAmountAndZelkCreditedQuizArena,
    zelks: textKeys.notificationTextPrizeMoneyZelkCreditedQuizArena,
    cash: textKeys.notificationTextPrizeMoneyCashCreditedQuizArena,
    plain: textKeys.notificationTextPrizeMoneyCreditedQuizArena,
  },
};

const describePrize: Builder = ({ action, otherInfo }, translate) => {
  const { amount, zelkCount, prizeAmountInInr } = otherInfo ?? {};
  // An action that uses this builder needs its own entry in prizeTexts; without one, taking
  // undefined apart would throw.
  const { cashAndZelks, zelks, cash, plain } = prizeTexts[action];
  // The check for undefined matters: with neither figure sent, undefined would equal undefined and
  // pass for a match.
  const isWorth = (prize: number | undefined) => prize !== undefined && prize === prizeAmountInInr;
  // An amount of 100 with 50 Zelks takes the text for both. 40 Zelks with a prizeAmountInInr of 40
  // take the Zelks text, and an amount of 100 with a prizeAmountInInr of 100 takes the cash text.
  // If nothing matches, the plain text is used under another greeting.
  const text =
    amount && zelkCount
      ? cashAndZelks
      : isWorth(zelkCount)
        ? zelks
        : isWorth(amount)
          ? cash
          : undefined;
  return {
    message: text
      ? greeted(translate(textKeys.congrats), formatString(translate(text), { amount, zelkCount }))
      : greeted(translate(textKeys.greatNews), translate(plain)),
  };
};

/** The badges that are won level by level. */
const badges: Record<string, { kind: AchievementKind; name: TextKey } | undefined> = {
  notes_published_milestone: { kind: 'notePublisher', name: textKeys.notePublisher },
  user_streak_milestone: { kind: 'dailyStreak', name: textKeys.dailyLoginStreak },
  mcq_creator_milestone: { kind: 'quizMaster', name: textKeys.quizMaster },
  mcq_participated_milestone: { kind: 'quizChamp', name: textKeys.quizChamp },
};

/** What the service rewards with Zelks, and whose picture shows it. */
const rewards: Record<string, { text: TextKey; kind?: AchievementKind; level?: 1 } | undefined> = {
  user_email_verified_reward: {
    text: textKeys.notificationTextReceivedPromotionalZelksVerifyEmail,
    kind: 'emailVerification',
    level: 1,
  },
  user_quiz_of_the_day_participation_reward: {
    text: textKeys.notificationTextReceivedWinningQuizOfTheDay,
  },
  user_connections_count_reward: {
    text: textKeys.notificationTextReceivedMilestoneConnectionExpert,
    kind: 'connectionExpert',
    level: 1,
  },
  user_posts_count_reward: {
    text: textKeys.notificationTextReceivedMilestoneContentCreator,
    kind: 'contentCreator',
    level: 1,
  },
  user_badge_level_reward: { text: textKeys.notificationTextReceivedBadgeLevelCompletion },
  user_practice_mcq_participation_streak_reward: {
    text: textKeys.notificationTextReceivedMilestoneDailyQuizStreak,
    kind: 'dailyQuizDynamo',
  },
};

/** Tells how many Zelks came and what for; undefined when the service has not said it. */
const tellZelks = (notification: BellNotification, translate: Translate): string | undefined => {
  // The order decides, since a notification may fit several cases: the promotional action first,
  // then a quiz post, then the table of rewards, and last the referral code. The first three need
  // a count above 0.
  const { action, postType, flowType, otherInfo = {} } = notification;
  const { zelkCount, level = '', badgeKey = '', referredBy } = otherInfo;
  // The extra values are spread last, so a caller can replace even zelkCount, as the text for the
  // referral code does.
  const fill = (text: TextKey, values = {}) =>
    formatString(translate(text), { zelkCount, level, ...values });
  if (zelkCount && action === 'promotional_zelks_credited') {
    return fill(textKeys.notificationTextReceivedZelksFromVornelle);
  }
  if (zelkCount && postType === conditionalString.mcq) {
    return fill(textKeys.notificationTextReceivedZelksFromVornelleForPromotionalMCQ);
  }
  const reward = rewards[otherInfo.flowType ?? ''];
  if (zelkCount && reward) {
    // The badge's name and the level fill separate places in the text: mcq_creator_milestone at
    // level 2 reads "Quiz Master 2".
    return fill(reward.text, { badgeKey: translate(badges[badgeKey]?.name) });
  }
  // From here on a missing count is accepted, but just for a pass; other notifications stay
  // without an explanation.
  if (flowType !== conditionalString.pass) return undefined;
  // Words stand in for what is missing, so the sentence still reads: "Some" for the count and
  // "User" for the friend.
  const thanks = fill(textKeys.notificationTextReceivedZelkForReferralCode, {
    zelkCount: zelkCount || translate(textKeys.some),
    userName: referredBy?.userName || translate(textKeys.user),
  });
  return greeted(translate(textKeys.congrats), thanks);
};

/**
 * The result may be a picture's address, the name of one of the app's own pictures, or undefined
 * when the reward has none.
 */
const getRewardPicture = ({
  flowType,
  badgeKey = '',
  level = 1,
}: BellNotification['otherInfo'] & {}) => {
  // Has to be asked here, because the entry in rewards for this type has no kind to find a picture
  // by.
  if (flowType === 'user_quiz_of_the_day_participation_reward') return 'qotd';
  if (flowType === 'user_badge_level_reward') {
    const badge = badges[badgeKey];
    // A badge that the app does not know still gets the general picture of Zelks.
    return badge ? findLevelImageUrl(badge.kind, level) : 'zelks';
  }
  const reward = rewards[flowType ?? ''];
  // A level fixed in the table wins over the one sent: a connections reward at level 3 still shows
  // picture 1. The quiz streak has no fixed level and follows the notification, or 1 if it names
  // none.
  return reward?.kind && findLevelImageUrl(reward.kind, reward.level ?? level);
};

const describeZelks: Builder = (notification, translate) => {
  const { flowType, otherInfo = {} } = notification;
  const text = tellZelks(notification, translate);
  const flowBasedImage = getRewardPicture(otherInfo);
  // For a pass the explanation is the message itself, and the notification keeps its own post
  // title.
  if (flowType === conditionalString.pass) return { message: text, flowBasedImage };
  const gift = translate(textKeys.notificationTextReceivedFreeGift);
  // Here the gift line is the message and the explanation moves into postTitle. If there is no
  // explanation, the undefined still replaces the notification's own title.
  return { message: `<b>${gift}</b>`, postTitle: text, flowBasedImage };
};

const describeAward: Builder = (notification, translate) => {
  const { createdBy, count = 0, flowType, otherInfo } = notification;
  const awardName = sentenceCase(otherInfo?.awardName ?? '');
  // Several awards are summed up without a name. A single one is named, or left with an empty name
  // if the service sent none.
  const award =
    count > 1
      ? translate(textKeys.awardedYouOnYour)
      : formatString(translate(textKeys.notificationTextAwardedYouSomeAward), { awardName });
  // A quiz gets its translated word; another flowType is shown just as the service sent it.
  const what = flowType === conditionalString.mcq ? translate(textKeys.quiz) : (flowType ?? '');
  return {
    appreciationMsg: `${translate(textKeys.woohooWithoutExclamation)} `,
    userName: createdBy?.userName,
    message: ` ${award} ${what}. `,
    encouragingMsg: `${translate(textKeys.keepCreatingValuable)} ${translate(textKeys.quizzes)}`,
  };
};

/**
 * A missing number of days becomes "Some", while a 0 would be kept; a missing friend leaves an
 * empty name.
 */
const describeLongerPass: Builder = ({ otherInfo }, translate) => ({
  message: greeted(
    translate(textKeys.congratulations),
    formatString(translate(textKeys.notificationTextPassExtendedForReferring), {
      friend: otherInfo?.purchasedBy?.userName ?? '',
      days: otherInfo?.extensionInDays ?? translate(textKeys.some),
    }),
  ),
  flowBasedImage: 'pass',
});

/**
 * A quiz from a channel is announced without a user's name, since the message does not continue a
 * sentence about a person. Otherwise the message begins with a space, to follow the name.
 */
const describeNewQuiz: Builder = ({ createdBy, channelInfo }, translate) =>
  channelInfo?.channelId
    ? { message: translate(textKeys.notificationTextNewPrizedQuizLive) }
    : {
        userName: createdBy?.userName,
        message: ` ${translate(textKeys.justMadeANewPrizedQuizLiveRegisterNow)}`,
      };

/** "Asha has …": what another player has done. */
const deed =
  (text: TextKey, end = ''): Builder =>
  ({ createdBy }, translate) => ({
    userName: createdBy?.userName,
    message: ` ${translate(text)}${end}`,
  });

/**
 * For texts that need nothing from the notification; the greeting, if there is one, goes in front
 * in bold.
 */
const news =
  (text: TextKey, greeting?: TextKey): Builder =>
  (_, translate) => ({
    message: greeting ? greeted(translate(greeting), translate(text)) : translate(text),
  });

const describeArenaRefund: Builder = ({ otherInfo }, translate) => {
  const { nobodyAnsweredInArena, notificationTextRegistrationAmountRefundedQuizArena } = textKeys;
  const message = otherInfo?.isUnanswered
    ? nobodyAnsweredInArena
    : notificationTextRegistrationAmountRefundedQuizArena;
  return { message: translate(message) };
};

/**
 * Keyed by the service's action. The entries made by deed and news are built once, when the module
 * loads, and translate at each call, so they follow the translate function they are given.
 */
const builders: Record<string, Builder | undefined> = {
  user_mcq_awarded: describeAward,
  mcq_response_added: deed(textKeys.participatedInYourQuiz, '.'),
  mcq_user_registered: deed(textKeys.registeredInYourQuiz, '.'),
  jx_quizathon_added: deed(textKeys.justMadeANewQuizathonLiveRegisterNow),
  jx_prized_mcq_registration_reminder: describeNewQuiz,
  mcq_winners_announced: news(textKeys.notificationTextWinnersAnnouncedQuizArena),
  mcq_winners_congratulate: news(textKeys.notificationTextConqueredQuiz, textKeys.congratulations),
  mcq_promotional_reimbursement_credited: news(
    textKeys.notificationTextAwardedCashbackForParticipatingInQuiz,
    textKeys.woohoo,
  ),
  mcq_winners_prize_credited: describePrize,
  mcq_arena_winners_prize_credited: describePrize,
  daily_series_mcq_winners_prize_credited: describePrize,
  mcq_arena_host_cancellation_refund_credited: news(
    textKeys.notificationTextRegistrationAmountRefundedAsCancelledQuizArena,
  ),
  mcq_arena_auto_cancelled_refund_credited: describeArenaRefund,
  jx_zelks_credited: describeZelks,
  promotional_zelks_credited: describeZelks,
  referral_pass_expiry_extended: describeLongerPass,
};

export function createNotificationMessage(
  notification: BellNotification,
  translate: Translate,
): NotificationText {
  // Asking for an own key keeps inherited names out: the action 'constructor' would otherwise find
  // a function and be called as a builder.
  const build = Object.hasOwn(builders, notification.action) && builders[notification.action];
  if (!build) {
    return { message: translate(textKeys.notificationMessageIsNotAvailable), isUnknown: true };
  }
  // Taken out of the rest so that the name is tidied in one place, whichever builder supplied it.
  const { userName, ...text } = build(notification, translate);
  // The builder's fields come after the notification's title and may replace it. The name comes
  // out in sentence case, "asha" as "Asha", and a missing one is passed on as an empty string.
  return { postTitle: notification.postTitle, ...text, userName: sentenceCase(userName ?? '') };
}

/** Whether it stands under "Recent": today's notifications do, and all that the makers send. */
export function isRecent({ action, updatedAt }: BellNotification, now: number): boolean {
  // toDateString works in the device's time zone, so the day changes at the player's own midnight.
  const today = new Date(now).toDateString();
  // The 'jx' actions pass whatever their age. For the others a missing updatedAt makes an invalid
  // date, whose text equals no real day, so they are not recent.
  return action.startsWith('jx') || new Date(updatedAt ?? '').toDateString() === today;
}
