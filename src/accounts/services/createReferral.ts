import { within } from '@/core/kit/within';
import { PERSISTENCE } from '@/core/services/askAgain';
import { hasAnswered } from '@/core/services/http';
import { accountService, type Referral } from '@/identity/services/accountService';

/** Who has invited a new player. While the service has not said who that is, there is only the code. */
export type Invitation = { referralCode?: string; referrerId?: string };

const nobody: Invitation = {};

/** What goes along with a sign-up: both or neither. */
export const referralOf = ({ referrerId, referralCode }: Invitation): Referral =>
  referrerId && referralCode ? { referrerId, referralCode } : {};

/** Finds out beside the sign-up who has invited the player. */
export function createReferral() {
  let asked = { referralCode: '', answer: Promise.resolve(nobody) };

  async function ask(referralCode: string): Promise<Invitation> {
    const reply = await accountService.getReferralInfo({ referralCode });
    if (reply.data?._id) return { referrerId: reply.data._id, referralCode };
    if (hasAnswered(reply)) return nobody;
    // The next press asks again.
    asked = { ...asked, referralCode: '' };
    return { referralCode };
  }

  return {
    /** Each code is asked for once; one that nobody has is left out. An answer that takes long serves the next press. */
    find(typed: string): Promise<Invitation> {
      const referralCode = typed.toUpperCase();
      if (!referralCode) return Promise.resolve(nobody);
      if (referralCode !== asked.referralCode) asked = { referralCode, answer: ask(referralCode) };
      return within(PERSISTENCE, asked.answer).then((friend) => friend ?? { referralCode });
    },
  };
}
