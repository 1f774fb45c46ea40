import {
  author,
  doGet,
  doPost,
  isUserLoggedIn,
  yesUnless,
  type ApiResponse,
} from '@/core/services/http';
import { cryptoService } from '@/core/services/cipher';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';

export type LuckyWheelOption = {
  _id: string;
  type: 'zelk' | 'discount' | 'none';
  title: string;
  zelkCount?: number;
  /** "pass_plan" for a discount on the pass; other discounts are for one quiz. */
  discountOnFlowType?: string;
  discountOnFlowId?: string;
};

type LuckyWheelInfo = {
  spinnerId: string;
  /** Enciphered, like the next one. */
  options: string;
  /** What the player will win. Visitors have none. */
  selectedOption?: string;
};

export type LuckyWheel = {
  options: readonly LuckyWheelOption[];
  /** The player's one spin: where it stops, and what claims it. */
  spin?: { index: number; claim: Claim };
};

type Claim = { allottedOption: string; spinnerId: string };

/** The cipher's key: 8 letters of the player's id (for visitors of the wheel's), then 8 of the wheel's. */
const getKey = (spinnerId: string) =>
  (isUserLoggedIn() ? author().userId : spinnerId).slice(0, 8) + spinnerId.slice(0, 8);

export const luckyWheelService = {
  async getLuckyWheel(): Promise<ApiResponse<LuckyWheel>> {
    const side = isUserLoggedIn() ? 'user' : 'pl';
    const reply = await doGet<LuckyWheelInfo>(`${environment.SOCIAL_URL}${side}/spinner/info/get`);
    if (!reply.data) return reply as ApiResponse<never>;
    const { spinnerId, options: hidden, selectedOption } = reply.data;
    const key = getKey(spinnerId);
    const [{ options = [] }, { option }] = await Promise.all([
      cryptoService.getDecryptedObject<{ options: LuckyWheelOption[] }>(hidden, key),
      cryptoService.getDecryptedObject<{ option: LuckyWheelOption }>(selectedOption ?? '', key),
    ]);
    const index = options.findIndex(({ _id }) => _id === option?._id);
    // Without options, or without the player's prize among them, the wheel cannot be spun.
    if (isUserLoggedIn() ? index < 0 : options.length === 0) return { ...reply, data: undefined };
    const claim = { allottedOption: selectedOption ?? '', spinnerId };
    return { ...reply, data: { options, spin: index < 0 ? undefined : { index, claim } } };
  },

  /**
   * `key` stays the same when the claim is sent again: the service pays it once. That the wheel has been spun
   * is no refusal: the answer to an earlier claim got lost.
   */
  postClaimLuckyWheel: (claim: Claim, key: string) =>
    doPost(
      `${environment.SOCIAL_URL}user/spinner/reward/credit`,
      { ...claim, createdBy: author() },
      keyHeaders(key),
    ).then(yesUnless('invalid_option')),
};
