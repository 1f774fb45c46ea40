import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { useAnnouncement } from '@/widgets/useAnnouncement';

/** What has become of an answer. Without one it is `missing`, and until it is known there is none. */
type Verdict = 'right' | 'wrong' | 'missing' | undefined;

/** Colours and pictures say it on the screen, and which answer was right. */
export function useSpokenVerdict(verdict: Verdict, solution: string): void {
  const { translationFn } = useCustomTranslation();
  const right = translationFn(textKeys.correctAnswer);
  const words = {
    right,
    wrong: `${translationFn(textKeys.wrongAnswer)}. ${right}: ${solution}`,
    missing: `${right}: ${solution}`,
  };
  useAnnouncement(verdict && words[verdict]);
}
