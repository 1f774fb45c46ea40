/*
 * Holds the state of a mobile number verification and the requests that move it from phase to
 * phase. The outcome of each request is looked up in a table that names the next phase.
 */
import { useState } from 'react';
import { serverClock } from '@/core/kit/serverClock';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { verification } from '../services/verification';

/** From the question where the number is from to its verification. A failure leads back. */
type Phase = 'choice' | 'number' | 'numberFailed' | 'code' | 'codeFailed' | 'verified';

/**
 * Sending a number can already end in 'verified', which skips the code step.
 */
const afterNumber = { sent: 'code', verified: 'verified', failed: 'numberFailed' } as const;
const afterCode = { verified: 'verified', failed: 'codeFailed' } as const;

export function useMobileVerification() {
  const [phase, setPhase] = useState<Phase>('choice');
  const [mobileNumber, setMobileNumber] = useState('');
  const [otp, setOtp] = useState('');
  // A reading of `serverClock.elapsed()`, so compare it with that clock and not with `Date.now()`.
  const [sentAt, setSentAt] = useState(0);

  const [sendNumber, isSendingNumber] = useOneAtATime(async () => {
    const outcome = await verification.sendCode(mobileNumber);
    if (outcome === 'sent') setSentAt(serverClock.elapsed());
    setPhase(afterNumber[outcome]);
  });
  const [sendCode, isSendingCode] = useOneAtATime(async () =>
    setPhase(afterCode[await verification.checkCode(mobileNumber, otp)]),
  );
  return {
    phase,
    setPhase,
    mobileNumber,
    setMobileNumber,
    otp,
    setOtp,
    sentAt,
    sendNumber,
    sendCode,
    isSending: isSendingNumber || isSendingCode,
    // Changes no phase. Any outcome but 'sent' leaves `sentAt` as it was, so the wait is not
    // started anew.
    async resendCode() {
      if ((await verification.resendCode(mobileNumber)) === 'sent')
        setSentAt(serverClock.elapsed());
    },
    /** Back to the number, which stays. */
    leaveCode() {
      // The code belongs to the number being left, so it must not wait in the field for the next
      // one.
      setOtp('');
      setPhase('number');
    },
  };
}
