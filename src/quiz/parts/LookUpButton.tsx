import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import type { TextKey } from '@/texts/textKeys';
import { QuizActionButton } from './button/QuizActionButton';

type Props = {
  text: TextKey;
  /** Its colour, for the button that is not filled. */
  outline?: string;
  onPress: () => void;
  testID: string;
};

/** Under a finished quiz, alone or beside another: leads to what came of it. */
export function LookUpButton({ text, outline, onPress, testID }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.share}>
      <QuizActionButton
        testID={testID}
        onPressHandler={onPress}
        customOptions={{
          btnText: translationFn(text),
          defaultColor: outline ? colors.transparent : colors.labelsPrimary,
          textColor: outline ?? colors.backgroundPrimary,
          gradientStyle: [styles.button, outline && { borderWidth: 1, borderColor: outline }],
          textStyle: textStyles(colors).bodySemiBold,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ share: { flex: 1 }, button: { height: 40 } });
