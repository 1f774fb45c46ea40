import { StyleSheet } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import type { TextKey } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = {
  text: TextKey;
  /** Its colour, for the button that is not filled. */
  outline?: string;
  size?: 'large' | 'small';
  onPress: () => void;
  testID: string;
};

/** Under a finished quiz: leads to the player's answers, to the leaderboard or to the winners. */
export function LookUpButton({ text, outline, size = 'small', onPress, testID }: Props) {
  const { labelsPrimary, backgroundPrimary } = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <PrimaryButton
      testID={testID}
      size={size}
      title={translationFn(text)}
      look={outline ? 'outlined' : 'filled'}
      color={outline ?? labelsPrimary}
      titleColor={outline ?? backgroundPrimary}
      onPress={onPress}
      style={styles.share}
    />
  );
}

const styles = StyleSheet.create({ share: { flex: 1 } });
