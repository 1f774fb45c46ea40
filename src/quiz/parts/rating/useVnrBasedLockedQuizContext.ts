import { createContext, useContext, type Dispatch, type SetStateAction } from 'react';
import type { Mcq } from '@/core/services/records/mcq';
import { createBottomSheetRef, type BottomSheetRef } from '@/core/kit/createBottomSheetRef';

/** The quiz whose range of ratings leaves the player out. */
export type LockedQuiz = { mcqInfo: Partial<Mcq> };

type VnrBasedLockedQuiz = {
  vnrBasedLockedQuizBottomSheet: LockedQuiz | null;
  setVnrBasedLockedQuizBottomSheet: Dispatch<SetStateAction<LockedQuiz | null>>;
  vnrBasedLockedQuizBottomSheetRef: BottomSheetRef;
};

/** Outside the provider there is no sheet, and opening it does nothing. */
export const VnrBasedLockedQuizContext = createContext<VnrBasedLockedQuiz>({
  vnrBasedLockedQuizBottomSheet: null,
  setVnrBasedLockedQuizBottomSheet: () => undefined,
  vnrBasedLockedQuizBottomSheetRef: createBottomSheetRef(),
});

/** The sheet that says why a quiz is locked: set its quiz, then `present()` it. */
export const useVnrBasedLockedQuizContext = () => useContext(VnrBasedLockedQuizContext);
