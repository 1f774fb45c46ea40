/*
 * Explains in a popup that a question accepts more than one answer. It keeps no state of its own:
 * the parent decides when it is visible, and the popup's own closing and the close button both end
 * in the same callback.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Popup } from '@/widgets/Popup';

/**
 * onClose has to make the parent set isVisible to false, since nothing in here hides the popup.
 */
type Props = { isVisible: boolean; onClose: () => void };

/** What it means that a question has several answers. */
export function MultipleAnswersDialog({ isVisible, onClose }: Props) {
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Popup testID="multipleAnswers" isVisible={isVisible} onClose={onClose}>
      <View style={styles.head}>
        <AppText role="heading" style={[text.headlineBold, styles.title]}>
          {translationFn(textKeys.multipleAnswers)}
        </AppText>
        <ImageButton
          testID="multipleAnswers.close"
          label={translationFn(textKeys.close)}
          imageSource={<Icon name="close" />}
          buttonSize={36}
          iconSizePercent={65}
          onPress={onClose}
        />
      </View>
      <AppText style={[text.subHeadlineRegular, styles.text]}>
        {translationFn(textKeys.youCanPickMoreThanOneAnswerForThisQuestion)}
      </AppText>
    </Popup>
  );
}

/**
 * The title may shrink, which React Native does not do by default: a long translation then wraps
 * instead of pushing the close button out of the row.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
  text: { marginTop: 8, lineHeight: 23 },
});
