import { View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useColors } from '@/core/theme/useColors';
import { AbsentState } from '@/widgets/AbsentState';
import { TopBar } from '@/widgets/TopBar';

type Props = {
  /** How it stands with the pass of the service. Once that is there, the player has none. */
  phase?: LoadedPhase;
  onRetry?: () => void;
  onBackPress: () => void;
};

/** A screen about a pass that is not there, or not yet. */
export function NoPass({ phase = 'gone', onRetry = () => undefined, onBackPress }: Props) {
  const { backgroundThemePrimary: backgroundColor } = useColors();
  return (
    <View testID="noPass" style={{ flex: 1, backgroundColor }}>
      <TopBar onBackPress={onBackPress} />
      <AbsentState
        phase={phase === 'ready' ? 'gone' : phase}
        onRetry={onRetry}
        style={{ flex: 1 }}
      />
    </View>
  );
}
