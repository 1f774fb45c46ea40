/*
 * Keeps the state of one registration and loads the quiz behind it. Whenever the phase becomes
 * 'loading', an effect fetches the quiz, puts it on its shelf in the store, looks for discounts
 * and then opens the choice. Setting the phase back to 'loading' is therefore the way to load
 * again.
 */
import { useEffect, useState } from 'react';
import { useNewestRequest } from '@/core/kit/useNewestRequest';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { findIn } from '@/core/services/http';
import { quizzesSlice } from '@/core/store/quizzes';
import { quizShelf } from '@/core/store/quizShelf';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { withDiscounts, type Registering } from '../../rules/registering';
import type { RegisterOtherInfo } from '../../rules/registrationAmounts';
import { findDiscounts } from '../../services/findDiscounts';

/** How far the registration is. Each time that it is to load, it looks for the quiz and its price. */
export function useRegistering(mcqId: string, registerOtherInfo?: RegisterOtherInfo) {
  const [registering, setRegistering] = useState<Registering>({
    phase: 'loading',
    registerOtherInfo,
  });
  const { phase } = registering;
  // Merges into the current state, not into that of the last render, so that several changes in a
  // row don't undo each other.
  const change = (part: Partial<Registering>) =>
    setRegistering((current) => ({ ...current, ...part }));
  const findQuiz = useNewestRequest(prizedQuizService.getQuizMinimalDetail);
  const load = useStableCallback(async () => {
    const reply = await findQuiz(mcqId);
    // Without a reply the phase stays as it is.
    if (!reply) return;
    const found = findIn(reply);
    if (!found.data) return change({ phase: found.phase });
    const quiz = found.data;
    quizShelf('prizedQuizRegistration').show([quiz]);
    if (quiz.hasUserRegistered) return change({ phase: 'registered' });
    await findDiscounts(quiz, registering.registerOtherInfo, (found) =>
      setRegistering((current) => withDiscounts(current, found)),
    );
    // Only a state still at 'loading' moves on: a phase that was set while the discounts were
    // awaited must not be overwritten.
    setRegistering((current) =>
      current.phase === 'loading' ? { ...current, phase: 'choosing' } : current,
    );
  });
  useEffect(() => {
    if (phase === 'loading') void load();
  }, [load, phase]);

  // The next screen shows the quiz, and clears it.
  const leave = useStableCallback(() => {
    if (phase !== 'registered') quizzesSlice.clearPrizedQuizRegistration();
  });
  useEffect(() => leave, [leave]);
  return { registering, change };
}
