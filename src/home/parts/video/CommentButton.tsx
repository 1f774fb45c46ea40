/*
 * Draws a button with a translated label and a brand icon beside it. It keeps no state and opens
 * nothing itself: a press goes straight to `onPress`, and the parent decides where it leads.
 */
import { StyleSheet } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BrandIcon } from '@/widgets/BrandIcon';
import { Tappable } from '@/widgets/Tappable';

/**
 * The mark goes into the test id, picks the icon and decides its tint: 'instagram' takes the
 * colour of the label, while 'youtube' is given no colour at all.
 */
type Props = { mark: 'instagram' | 'youtube'; onPress: () => void };

/** Leads to the place where others talk about the video. */
export function CommentButton({ mark, onPress }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <Tappable
      testID={`hintOfTheDay.comment.${mark}`}
      onPress={onPress}
      style={[styles.button, { backgroundColor: colors.labelsPrimary }]}
    >
      <AppText style={[textStyles(colors).bodySemiBold, { color: colors.backgroundPrimary }]}>
        {translationFn(textKeys.commentOn)}
      </AppText>
      <BrandIcon
        name={mark}
        size={20}
        color={mark === 'instagram' ? colors.backgroundPrimary : undefined}
      />
    </Tappable>
  );
}

/**
 * With `flex: 1`, two of these in a row share its width equally, and a single one fills it.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 10,
  },
});
