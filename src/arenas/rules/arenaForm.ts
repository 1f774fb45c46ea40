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
  /** As it stands in the field. */
  entryFee: string;
};

export const maxNameLength = 50;
export const maxAllowedRegistrations = 25;
/** Percent of the fees that the house keeps. */
export const feeDeductionPercentage = 20;

/** Rupees. Zelks are typed. */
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

/** Another category names the arena anew; a fee in rupees begins higher than one in Zelks. */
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

/** With the number that belongs to it. */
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

/** With every place taken. */
export function getPrizePool(fee: number): number {
  const fees = maxAllowedRegistrations * fee;
  return fees - Math.floor((fees * feeDeductionPercentage) / 100);
}

/** What the service wants to know of a new arena. Its money counts Zelks where the fee does. */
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
    level: 'beginner',
    prizePoolType: 'dynamic',
    winnersType: 'custom',
    // Shown nowhere, but asked for.
    description: 'description',
    prizeDescription: 'prizeDescription',
  };
}

export type ArenaCreateRequest = ReturnType<typeof getArenaCreateRequest>;
