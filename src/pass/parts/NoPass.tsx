import { StyleSheet, View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import { column } from '@/core/theme/column';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { AbsentState } from '@/widgets/AbsentState';
import { TopBar } from '@/widgets/TopBar';
import { PassBanner } from './PassBanner';

type Props = {
  /** How it stands with the pass of the service. Once that is there, the player has none. */
  phase?: LoadedPhase;
  onRetry?: () => void;
  onBackPress: () => void;
};

/** A screen about a pass that is not there, or not yet; the banner leads to one. */
export function NoPass({ phase = 'gone', onRetry = () => undefined, onBackPress }: Props) {
  const { backgroundThemePrimary: backgroundColor } = useColors();
  const { bottom } = useInsets();
  return (
    <View testID="noPass" style={[styles.screen, { backgroundColor }]}>
      <TopBar onBackPress={onBackPress} />
      <AbsentState
        phase={phase === 'ready' ? 'gone' : phase}
        onRetry={onRetry}
        style={styles.state}
      />
      {phase === 'loading' ? null : (
        <View style={[styles.banner, { marginBottom: 16 + bottom }]}>
          <PassBanner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  state: { flex: 1 },
  banner: { ...column, paddingHorizontal: 16 },
});
