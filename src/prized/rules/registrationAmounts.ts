import { conditionalString } from '@/core/config/conditionalString';
import { roundToPaise, takePercent } from '@/core/kit/money';
import type { Mcq } from '@/core/services/records/mcq';
import type { Discount } from '@/core/services/records/money';
import { isMember } from '@/core/store/pass';
import { getPassDiscount, type PassInHand } from '@/quiz/rules/getPassDiscount';

/** The sponsor of a quizathon pays the whole fee, once, for a player who has seen the video. */
export type RegisterOtherInfo = {
  isQuizathonSponsorVideoSeen?: boolean;
  quizathonDiscountInfo?: { status: string; discountToken: string };
};

export type Registration = PassInHand & {
  quiz: Partial<Mcq>;
  /** The best one that the service has for this player. */
  offer?: Discount;
  registerOtherInfo?: RegisterOtherInfo;
};

export type SelectedOffer = Discount & {
  discountAmount: number;
  /** Whether this very offer lowers the price. */
  isApplied: boolean;
};

/** In rupees. */
export type RegistrationAmounts = {
  quizRegisterFee: number;
  /** Of the pass that is bought with it. */
  passPrice: number;
  passDiscountAmount: number;
  /** The one discount in force, and whether it is the pass's. */
  discountAmount: number;
  discountType: 'pass' | '';
  totalPayableAmount: number;
  /** Goes with the registration, also while the pass decides. */
  discountToken?: string;
  selectedOffer?: SelectedOffer;
};

const { knockout, daily_prized_quiz_series } = conditionalString;

/** Knockouts and leagues: no pass lowers their fee, and the wallet pays what it can. */
export const isWithoutPass = ({ mcqType }: Partial<Mcq>) =>
  mcqType === knockout || mcqType === daily_prized_quiz_series;

export const isSponsored = (info: RegisterOtherInfo | undefined) =>
  Boolean(info?.isQuizathonSponsorVideoSeen) &&
  info?.quizathonDiscountInfo?.status === conditionalString.pending;

type Source = 'sponsor' | 'pass' | 'offer' | 'none';

/** Discounts do not add up: the first that applies decides, even if it comes to nothing. */
function getSource({ quiz, held, added, now, offer, registerOtherInfo }: Registration): Source {
  if (isSponsored(registerOtherInfo)) return 'sponsor';
  if ((added || isMember(held, now)) && !isWithoutPass(quiz)) return 'pass';
  return offer ? 'offer' : 'none';
}

export function getRegistrationAmounts(registration: Registration): RegistrationAmounts {
  const { quiz, added, offer, registerOtherInfo } = registration;
  const fee = quiz.participationFeeInInr ?? 0;
  const passPrice = added?.displayPrice ?? 0;
  const source = getSource(registration);
  const offerAmount = takePercent(fee, offer?.discountPercent ?? 0);
  const passDiscountAmount = source === 'pass' ? getPassDiscount(quiz, registration) : 0;
  const amounts = { sponsor: fee, pass: passDiscountAmount, offer: offerAmount, none: 0 };
  const discountAmount = amounts[source];
  const isApplied = source === 'offer' && offerAmount > 0;
  return {
    quizRegisterFee: fee,
    passPrice,
    passDiscountAmount,
    discountAmount,
    discountType: source === 'pass' ? 'pass' : '',
    totalPayableAmount: Math.max(0, roundToPaise(fee + passPrice - discountAmount)),
    discountToken:
      source === 'sponsor'
        ? registerOtherInfo?.quizathonDiscountInfo?.discountToken
        : offer?.discountToken,
    selectedOffer: offer && { ...offer, discountAmount: offerAmount, isApplied },
  };
}

/** The highest; of equal ones the first. */
export const pickBestOffer = (offers: readonly Discount[] = []): Discount | undefined =>
  offers.reduce<Discount | undefined>(
    (best, offer) => (best && best.discountPercent >= offer.discountPercent ? best : offer),
    undefined,
  );
