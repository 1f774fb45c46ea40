import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { navigation } from '@/core/navigation/navigation';
import { LatePart } from '@/widgets/LatePart';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { VnrBasedLockedQuizContext, type LockedQuiz } from './useVnrBasedLockedQuizContext';

/** Gives every screen the one sheet for quizzes that the player's rating locks. */
export function VnrBasedLockedQuizProvider({ children }: { children: ReactNode }) {
  const [quiz, setQuiz] = useState<LockedQuiz | null>(null);
  const sheet = useBottomSheetRef();
  // The sheet is the whole app's, but speaks of a quiz on one screen: it ends when another covers that.
  useEffect(() => {
    if (!quiz) return;
    const { key } = navigation.getCurrentRoute();
    return navigation.subscribe(() => {
      if (navigation.getCurrentRoute().key !== key) sheet.dismiss();
    });
  }, [quiz, sheet]);
  const value = useMemo(
    () => ({
      vnrBasedLockedQuizBottomSheet: quiz,
      setVnrBasedLockedQuizBottomSheet: setQuiz,
      vnrBasedLockedQuizBottomSheetRef: sheet,
    }),
    [quiz, sheet],
  );
  return (
    <VnrBasedLockedQuizContext value={value}>
      {children}
      <LatePart name="rating-locked quiz sheet" load={loadSheet} isNeeded={quiz !== null} />
    </VnrBasedLockedQuizContext>
  );
}

const loadSheet = () =>
  import('./VnrBasedLockedQuizBottomSheet').then((part) => part.VnrBasedLockedQuizBottomSheet);
