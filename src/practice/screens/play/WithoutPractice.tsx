import { View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import { formatDateTime } from '@/core/kit/dates';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';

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
  const opening = opensAt && formatDateTime(opensAt);
  return (
    <View style={{ flex: 1, backgroundColor: backgroundThemePrimary }}>
      <AbsentState
        phase={opening ? 'gone' : phase}
        goneText={
          opening
            ? `${translationFn(textKeys.leaderboard)}: ${opening.date}, ${opening.time}`
            : undefined
        }
        onRetry={onRetry}
        onLeave={onLeave}
        style={{ flex: 1 }}
      />
    </View>
  );
}
