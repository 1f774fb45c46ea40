/*
 * Decides what a quiz's button says, how it looks and what a press does, and which icon stands
 * before its label. `getQuizAction` settles cancelled and unprized quizzes itself, then parts
 * registered players from the others. In both branches the first rule that applies returns, so the
 * order of the checks is their rank. Nothing is kept between calls: the moment comes in as `now`
 * in milliseconds, and what depends on the pass or the rating is asked of the `PlayerRules` handed
 * in.
 */
import { appConfig } from '@/core/config/appConfig';
import { hasCurrentTimePassedUTC } from '@/core/kit/dates';
import type { Iso } from '@/core/services/records/common';
import type { League } from '@/core/services/records/mcq';
import type { PassPurchasedInfo } from '@/core/services/records/pass';
import type { Price } from '@/pass/rules/calculateApplicableDiscountedPrice';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { getLastPlayStart } from './getLastPlayStart';
import { getMcqRunningStatus } from './getMcqRunningStatus';
import { isLeague } from './isLeague';

/** Whether the player's pass and rating let them in, and at what price. */
export type PlayerRules = {
  passPurchasedInfo?: Partial<PassPurchasedInfo>;
  /**
   * Asked with the start of the quiz for the price, but with the present moment for the icon.
   */
  isFlowEligibleForPassBenefit: (date?: Iso) => boolean;
  calculateApplicableDiscountedPrice: (
    info: Partial<PassPurchasedInfo> | undefined,
    request: { flow: string; actualPrice: number },
  ) => Price;
  isVnrInRange: (minimum: number, maximum: number) => boolean;
};

/** A text with the values of its placeholders, or a price to register for. */
export type ButtonLabel = { text: TextKey; values?: Record<string, string | number> } | Price;
/**
 * Grey alone does not mean that a press does nothing: the button of a quiz outside the player's
 * rating range is grey and has the action `lockedVnrQuiz`.
 */
export type ButtonLook = 'grey' | 'green' | 'gold' | 'violet' | 'plain' | 'bare';
export type QuizIcon = 'closed' | 'comingSoon' | 'pass';

/** Empty: there is nothing to do, and the button takes no press. */
export type ButtonAction =
  'resume' | 'play' | 'joinLobby' | 'register' | 'pass_exclusive' | 'lockedVnrQuiz' | 'custom' | '';

export type QuizAction = { label?: ButtonLabel; look: ButtonLook; action: ButtonAction };

/** What the button of a quiz says and does at this moment. */
export function getQuizAction(
  mcq: Partial<League> | undefined,
  player: PlayerRules,
  now: number,
): QuizAction {
  if (mcq?.status === 'cancelled') return nothing(textKeys.cancelled);
  if (!mcq?.isPrized)
    return { label: { text: textKeys.participate }, look: 'plain', action: 'custom' };
  return mcq.hasUserRegistered
    ? getActionOfRegistered(mcq, now)
    : getActionOfOthers(mcq, player, now);
}

function getActionOfRegistered(mcq: Partial<League>, now: number): QuizAction {
  const { mcqType, hasUserResponded, userMcqResponse } = mcq;
  if (mcqType === 'knockout' && userMcqResponse?.isUserKnockedOut)
    return nothing(textKeys.knockedOut);
  // A missing response counts as one that cannot be edited. Standing before the clock, this check
  // also holds after the end, where the button would otherwise say completed.
  if (hasUserResponded && !userMcqResponse?.isEditable) return nothing(textKeys.participated);
  switch (getMcqRunningStatus(mcq, now)) {
    case 'active':
      if (now > getLastPlayStart(mcq)) return nothing(textKeys.endingSoon);
      return isLeague(mcq)
        ? getNextPlay(mcq)
        : { label: { text: textKeys.joinNow }, look: 'green', action: 'resume' };
    case 'inactive':
      return nothing(textKeys.registered);
    case 'lobbyActive':
      return { label: { text: textKeys.joinLobby }, look: 'green', action: 'joinLobby' };
    case 'completed':
      return nothing(textKeys.completed);
    // Reached when the status is none of these, such as `submitted` in a quiz without times: the
    // button then has no label.
    default:
      return { look: 'bare', action: '' };
  }
}

function getActionOfOthers(mcq: Partial<League>, player: PlayerRules, now: number): QuizAction {
  const running = getMcqRunningStatus(mcq, now);
  if (mcq.status === 'submitted') return nothing(textKeys.openSoon);
  if (running === 'completed') return nothing(textKeys.completed);
  // Other quizzes close to newcomers at the start; a league takes them while it runs, until the
  // last moment at which a play may begin.
  if (running === 'active' && !isLeague(mcq)) return nothing(textKeys.quizStarted);
  if (now > getLastPlayStart(mcq)) return nothing(textKeys.endingSoon);

  const { minAllowedVnr: minimum, maxAllowedVnr: maximum } = mcq;
  // A limit that is missing or 0 switches the check off, so a range of 0 to 1000 lets in a player
  // rated 1200.
  const isRatingRight = !minimum || !maximum || player.isVnrInRange(minimum, maximum);
  const values = { rating: `${minimum}-${maximum}` };
  const locked: QuizAction = {
    label: { text: textKeys.vnrRequired, values },
    look: 'grey',
    action: 'lockedVnrQuiz',
  };
  const isExclusive = mcq.mcqType === 'pass_exclusive';
  // Must stand before the check for places: without a pass, the way to one is shown even when the
  // quiz is full. A wrong rating outranks the offer, since a pass would not change it.
  if (isExclusive && !player.isFlowEligibleForPassBenefit(mcq.startDate)) {
    const label = { text: textKeys.unlockWithProPass };
    return isRatingRight ? { label, look: 'gold', action: 'pass_exclusive' } : locked;
  }
  if (isFull(mcq)) return nothing(textKeys.slotsFilled);
  if (!isRatingRight) return locked;
  const hasBenefit = hasPassBenefit(mcq, player, now);
  return {
    label: getPrice(mcq, player, hasBenefit),
    look: hasBenefit || isExclusive ? 'gold' : 'violet',
    action: 'register',
  };
}

/** The drawing before the label, if there is one. */
export function getQuizIcon(
  mcq: Partial<League> | undefined,
  player: PlayerRules,
  now: number,
): QuizIcon | undefined {
  if (mcq?.mcqType === 'closed') return 'closed';
  if (!mcq?.isPrized || mcq.status === 'cancelled') return undefined;
  if (mcq.status === 'submitted') return 'comingSoon';
  const isPassValid = player.isFlowEligibleForPassBenefit(new Date(now).toISOString());
  // Without a pass only an exclusive quiz has the icon, whether or not the player is registered or
  // the quiz has begun.
  if (!isPassValid) return mcq.mcqType === 'pass_exclusive' ? 'pass' : undefined;
  const isAhead = !mcq.hasUserRegistered && getMcqRunningStatus(mcq, now) === 'inactive';
  return isAhead && takesPass(mcq, now) ? 'pass' : undefined;
}

const nothing = (text: TextKey): QuizAction => ({ label: { text }, look: 'grey', action: '' });

function getNextPlay({ mcqParticipatedCount: played = 0, ...mcq }: Partial<League>): QuizAction {
  const { maxParticipationPerUserCount: total } = mcq;
  // Without a limit nobody is ever through. With 3 plays allowed, 0 played gives 1/3, 2 played
  // gives 3/3 in green, and 3 played gives 3/3 in grey.
  const isThrough = total !== undefined && played >= total;
  const values = { toPlay: isThrough ? total : played + 1, total: total ?? 0 };
  const label = { text: textKeys.playQuizPlaceholder, values };
  return isThrough ? { label, look: 'grey', action: '' } : { label, look: 'green', action: 'play' };
}

/** Whether all places are taken. */
export const isFull = ({
  isRegistrationLimited,
  registrationCount = 0,
  maxAllowedRegistrations = Infinity,
}: Partial<League>) =>
  Boolean(isRegistrationLimited) && registrationCount >= maxAllowedRegistrations;

/** Whether a pass lowers the fee: never that of a knockout, and that of a league until a fixed day. */
export const takesPass = (mcq: Partial<League>, now: number) =>
  mcq.mcqType !== 'knockout' &&
  !(
    isLeague(mcq) &&
    hasCurrentTimePassedUTC(appConfig.leaguesProPassParticipationAllowedDateTill, now)
  );

const hasPassBenefit = (mcq: Partial<League>, player: PlayerRules, now: number) =>
  player.isFlowEligibleForPassBenefit(mcq.startDate) && takesPass(mcq, now);

function getPrice(mcq: Partial<League>, player: PlayerRules, hasBenefit: boolean): Price {
  const { participationFeeInInr: actualPrice = 0 } = mcq;
  // Without a benefit both prices are equal, so there is no higher one to strike.
  return hasBenefit
    ? player.calculateApplicableDiscountedPrice(player.passPurchasedInfo, {
        flow: 'prized_quiz_registration',
        actualPrice,
      })
    : { discountedPrice: actualPrice, actualPrice };
}
