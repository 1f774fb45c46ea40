/*
 * Keeps the typed code in capitals and sends it once its length is right. A success calls onDone;
 * any other status is told to the player, and the code stays in place for another try. Typing
 * clears the format fault until the next sending.
 */
import { useState } from 'react';
import { statusString } from '@/core/config/statusString';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { tellRefusal } from '@/core/services/tellRefusal';
import { textKeys } from '@/texts/textKeys';
import { REFERRAL_CODE_LENGTH } from '../rules/authForm';
import { nameFriend } from '../services/nameFriend';

/** The code that names a friend, as it is typed and sent. */
export function useReferralCode(onDone: () => void) {
  const [referralCode, setReferralCode] = useState('');
  const [isFormatWrong, setIsFormatWrong] = useState(false);

  const [validateReferralCode, isSending] = useOneAtATime(async () => {
    // Only the length is judged here: ABCD123 has seven characters and is not sent, nor is an
    // empty field.
    const isWrong = referralCode.length !== REFERRAL_CODE_LENGTH;
    setIsFormatWrong(isWrong);
    if (isWrong) return;
    const reply = await nameFriend(referralCode);
    if (reply.status === statusString.success) return onDone();
    const { somethingWentWrongPleaseTryAgain } = textKeys;
    tellRefusal(reply, somethingWentWrongPleaseTryAgain);
  });
  const change = (code: string) => {
    setIsFormatWrong(false);
    setReferralCode(code.toUpperCase());
  };
  return { referralCode, change, isFormatWrong, validateReferralCode, isSending };
}
