import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { AbsentState } from '@/widgets/AbsentState';
import { formatOpening } from './formatOpening';

type Props = {
  phase: LoadedPhase;
  /** When the leaderboard opens, for a player who has finished the quiz before it closes. */
  opensAt?: string;
  onRetry: () => void;
  onLeave: () => void;
};

/** In place of the quiz: while it is loading, or when it cannot be played. */
export function WithoutPractice({ phase, opensAt, onRetry, onLeave }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <AbsentState
      phase={opensAt ? 'gone' : phase}
      goneText={opensAt && formatOpening(opensAt, translationFn)}
      onRetry={onRetry}
      onLeave={onLeave}
      style={{ flex: 1 }}
    />
  );
}
