import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { useAnnouncement } from '@/widgets/useAnnouncement';

/** What has become of an answer. Without one it is `missing`, and until it is known there is none. */
type Verdict = 'right' | 'wrong' | 'missing' | undefined;

/** Colours and pictures say it on the screen, and which answer was right: `solution`, unless that has no words. */
export function useSpokenVerdict(verdict: Verdict, solution: string): void {
  const { translationFn } = useCustomTranslation();
  const right = translationFn(textKeys.correctAnswer);
  const missing = solution && `${right}: ${solution}`;
  const wrong = [translationFn(textKeys.wrongAnswer), missing].filter(Boolean).join('. ');
  const words = { right, wrong, missing };
  useAnnouncement(verdict && words[verdict]);
}
