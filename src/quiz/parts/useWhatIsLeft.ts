import type { Option } from '@/core/services/records/question';
import { useAnnouncement } from '@/widgets/useAnnouncement';

/** 50:50 only leaves places empty. Whoever does not see that hears which options are left. */
export function useWhatIsLeft(
  options: readonly Pick<Option, 'optionId' | 'optionString'>[],
  gone: readonly string[],
): void {
  const left = options.filter(({ optionId }) => !gone.includes(optionId));
  useAnnouncement(
    gone.length > 0 ? left.map(({ optionString }) => optionString).join(', ') : undefined,
  );
}
