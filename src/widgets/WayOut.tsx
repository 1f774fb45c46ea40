import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useIsLate } from '@/core/kit/useIsLate';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from './PrimaryButton';

type Props = {
  /** Absent where the way back stays in sight. */
  onLeave?: (() => void) | null;
  style?: StyleProp<ViewStyle>;
};

/**
 * Leads away from a loader in the middle of its place, once that has turned for long. It stands below the
 * loader, which does not move.
 */
export function WayOut({ onLeave, style }: Props) {
  const { translationFn } = useCustomTranslation();
  return useIsLate() && onLeave ? (
    <PrimaryButton
      testID="wayOut"
      look="outlined"
      title={translationFn(textKeys.goBack)}
      onPress={onLeave}
      style={[styles.button, style]}
    />
  ) : null;
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: '50%', alignSelf: 'center', minWidth: 180, marginTop: 52 },
});
