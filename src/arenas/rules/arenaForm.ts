import { formatString, sentenceCase } from '@/core/kit/text';
import type { PaymentPlatform } from '@/core/services/records/mcq';
import { translationFn } from '@/core/services/translation';
import { getCategoryName } from '@/quiz/rules/categoryOptions';
import { textKeys, type TextKey } from '@/texts/textKeys';

export type FeeType = 'jx_zelk' | 'cash';
export type Visibility = 'private' | 'public';

/** What a host says of a new arena. */
export type ArenaForm = {
  category: string;
  name: string;
  visibility: Visibility;
  feeType: FeeType;
  /** The text of its field. */
  entryFee: string;
};

export const maxNameLength = 50;
export const maxAllowedRegistrations = 25;
/** Percent of the fees that the house keeps. */
export const feeDeductionPercentage = 20;

/** The fees in rupees to choose from. Fees in Zelks are typed. */
export const paymentAmounts = [10, 25, 50, 100, 200, 300, 400, 500];
const maxEntryFeeAmount = 500;
const minEntryFeeAmount: Record<FeeType, number> = { jx_zelk: 5, cash: 10 };

const paymentMap: Record<FeeType, PaymentPlatform[]> = {
  jx_zelk: ['jx_zelk'],
  cash: ['razorpay', 'jx_wallet'],
};

/** "Asha's Culture Arena" */
const getDefaultName = (userName: string, category: string) =>
  formatString(translationFn(textKeys.arenaNameByHost), {
    name: sentenceCase(userName.split(' ')[0]),
    category: getCategoryName(category, translationFn),
  });

export const startArenaForm = (userName: string): ArenaForm => ({
  category: 'culture',
  name: getDefaultName(userName, 'culture'),
  visibility: 'private',
  feeType: 'jx_zelk',
  entryFee: '5',
});

/** Another category gives the arena another name; a fee in rupees is at least 10. */
export function changeArenaForm(
  form: ArenaForm,
  change: Partial<ArenaForm>,
  userName: string,
): ArenaForm {
  const changed = { ...form, ...change };
  const { category, feeType, entryFee } = changed;
  if (category !== form.category) changed.name = getDefaultName(userName, category);
  if (feeType !== form.feeType && feeType === 'cash' && !(Number(entryFee) >= 10)) {
    changed.entryFee = '10';
  }
  return changed;
}

/** What is wrong with the fee, and the limit that it breaks. */
export type FeeError = { text: TextKey; amount?: number };

export const hasName = ({ name }: ArenaForm) => name.trim() !== '';

export function findFeeError({ feeType, entryFee }: ArenaForm): FeeError | undefined {
  const lowest = minEntryFeeAmount[feeType];
  const fee = entryFee.trim();
  if (!/^([+-]?\d+)?$/.test(fee)) return { text: textKeys.arenaAmountError };
  if (Number(fee) > maxEntryFeeAmount) {
    return { text: textKeys.maximumAmountShouldBe, amount: maxEntryFeeAmount };
  }
  return fee === '' || Number(fee) < lowest
    ? { text: textKeys.minimumAmountShouldBe, amount: lowest }
    : undefined;
}

/** The prize pool of an arena whose places are all taken. */
export function getPrizePool(fee: number): number {
  const fees = maxAllowedRegistrations * fee;
  return fees - Math.floor((fees * feeDeductionPercentage) / 100);
}

/** The request that creates an arena. Fields "inInr" hold Zelks where the fee is in Zelks. */
export function getArenaCreateRequest(form: ArenaForm) {
  const fee = Number(form.entryFee);
  const pool = getPrizePool(fee);
  return {
    questionCategory: form.category,
    title: sentenceCase(form.name),
    participationFeeInInr: fee,
    allowedPaymentPlatform: form.feeType,
    allowedPaymentPlatforms: paymentMap[form.feeType],
    isRegistrationLimited: true,
    maxAllowedRegistrations,
    inviteType: form.visibility,
    overallPrizePoolInInr: pool,
    prizePoolDistributionInfoArray: [{ position: '1', prizeInInr: pool }],
    isWaitingLobbyEnabled: true,
    level: 'beginner' as const,
    prizePoolType: 'dynamic',
    winnersType: 'custom' as const,
    // The service asks for both, and nobody shows them.
    description: 'description',
    prizeDescription: 'prizeDescription',
  };
}

export type ArenaCreateRequest = ReturnType<typeof getArenaCreateRequest>;
