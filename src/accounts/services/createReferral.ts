import { within } from '@/core/kit/within';
import { PERSISTENCE } from '@/core/services/askAgain';
import { hasAnswered } from '@/core/services/http';
import { accountService, type Referral } from '@/identity/services/accountService';

const nobody: Referral = {};

/** Finds out beside the sign-up who has invited the player. */
export function createReferral() {
  let asked = { referralCode: '', answer: Promise.resolve(nobody) };

  async function ask(referralCode: string): Promise<Referral> {
    const reply = await accountService.getReferralInfo({ referralCode });
    // The service did not answer: the next press asks again.
    if (!hasAnswered(reply)) asked = { ...asked, referralCode: '' };
    return reply.data?._id ? { referrerId: reply.data._id, referralCode } : nobody;
  }

  return {
    /**
     * What to send with the sign-up. Each code is asked for once; one that nobody has is left out, and one of
     * which nothing is heard in time.
     */
    find(typed: string): Promise<Referral> {
      const referralCode = typed.toUpperCase();
      if (!referralCode) return Promise.resolve(nobody);
      if (referralCode !== asked.referralCode) asked = { referralCode, answer: ask(referralCode) };
      // An answer that takes longer serves the next press.
      return within(PERSISTENCE, asked.answer).then((friend) => friend ?? nobody);
    },
  };
}
