/*
 * Loads the stored quiz draft when the screen mounts, keeps it in state and writes it back after
 * changes; until it is loaded, `draft` is undefined and changes are ignored.
 */
import { useEffect, useState } from 'react';
import { useNewest } from '@/core/kit/useNewest';
import { blankDraft, type QuizDraft } from '../../rules/quizDraft';
import { openDraftStore, type Kept, type Publishing } from '../../services/draftStore';

/** The quiz that the player is writing, as they left it. */
export function useQuizDraft() {
  const [store] = useState(openDraftStore);
  const [kept, setKept] = useState<Kept>();

  const take = useNewest((found: Kept | null) => setKept(found ?? { draft: blankDraft }));
  useEffect(() => void store.get().then(take), [store, take]);

  // Compared by identity: `change` makes a new object, so the first edit starts the storing. An
  // untouched or cleared draft is the shared blank one and is not written, so `clear` does not
  // store again what it removes.
  const isBlank = kept?.draft === blankDraft;
  useEffect(() => {
    if (kept && !isBlank) void store.set(kept);
  }, [isBlank, kept, store]);

  return {
    draft: kept?.draft,
    publishing: kept?.publishing,
    change: (change: Partial<QuizDraft>) =>
      setKept((last) => last && { ...last, draft: { ...last.draft, ...change } }),
    setPublishing: (publishing: Publishing | undefined) =>
      setKept((last) => last && { ...last, publishing }),
    clear() {
      setKept({ draft: blankDraft });
      void store.remove();
    },
  };
}
