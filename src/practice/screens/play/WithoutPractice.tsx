import { View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { AbsentState } from '@/widgets/AbsentState';
import { formatOpening } from './formatOpening';

type Props = {
  phase: LoadedPhase;
  /** When the leaderboard of a quiz that the player is through with can be seen. */
  opensAt?: string;
  onRetry: () => void;
  onLeave: () => void;
};

/** While the quiz is on its way, or where it cannot be played. */
export function WithoutPractice({ phase, opensAt, onRetry, onLeave }: Props) {
  const { backgroundThemePrimary } = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <View style={{ flex: 1, backgroundColor: backgroundThemePrimary }}>
      <AbsentState
        phase={opensAt ? 'gone' : phase}
        goneText={opensAt && formatOpening(opensAt, translationFn)}
        onRetry={onRetry}
        onLeave={onLeave}
        style={{ flex: 1 }}
      />
    </View>
  );
}
