import { useEffect, useState } from 'react';
import { useNewest } from '@/core/kit/useNewest';
import { blankDraft, type QuizDraft } from '../../rules/quizDraft';
import { draftStore, type Publishing } from '../../services/draftStore';

/** The quiz that the player is writing, as they left it. */
export function useQuizDraft() {
  const [kept, setKept] = useState<{ draft: QuizDraft; publishing?: Publishing }>();

  const take = useNewest((found: typeof kept) => setKept(found ?? { draft: blankDraft }));
  useEffect(() => void draftStore.read().then(take), [take]);

  const isBlank = kept?.draft === blankDraft;
  useEffect(() => {
    if (kept && !isBlank) draftStore.write(kept);
  }, [isBlank, kept]);

  return {
    draft: kept?.draft,
    publishing: kept?.publishing,
    change: (change: Partial<QuizDraft>) =>
      setKept((last) => last && { ...last, draft: { ...last.draft, ...change } }),
    setPublishing: (publishing: Publishing | undefined) =>
      setKept((last) => last && { ...last, publishing }),
    clear() {
      setKept({ draft: blankDraft });
      draftStore.clear();
    },
  };
}
