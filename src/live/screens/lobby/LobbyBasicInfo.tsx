/*
 * Shows the quiz title beside a share button and, for a knockout quiz, a box with the translated
 * rule below them. It keeps no state: title and type come in as props, and a press on the button
 * goes straight to onShare.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';

type Props = { title: string; mcqType: string; onShare: () => void };

/**
 * The type is compared with 'knockout' exactly, so another value, even an empty one, leaves just
 * the title row. A long title wraps to three lines at most and is then cut.
 */
export function LobbyBasicInfo({ title, mcqType, onShare }: Props) {
  const colors = useColors();
  const styles = infoStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <AppText numberOfLines={3} style={[text.largeHeadlineBold, styles.title]}>
          {title}
        </AppText>
        <ImageButton
          testID="lobby.share"
          label={translationFn(textKeys.share)}
          imageSource={<Icon name="share" />}
          iconSizePercent={55}
          backgroundColor={colors.fillTertiary}
          borderRadius={20}
          onPress={onShare}
        />
      </View>
      {mcqType === 'knockout' ? (
        <View testID="lobby.knockout" style={styles.knockout}>
          <AppText style={styles.chip}>{translationFn(textKeys.knockout)}</AppText>
          <AppText style={[text.bodyMedium, styles.rule]}>
            {translationFn(textKeys.knockoutDescription)}
          </AppText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The title has flex 1 and takes the width the button leaves, so it wraps instead of pushing the
 * button out of the row. The chip is a text with a ground of its own, and iOS rounds the corners
 * of such a text only with overflow hidden.
 */
const infoStyles = stylesFor((colors) =>
  StyleSheet.create({
    box: { gap: 12 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    title: { flex: 1 },
    knockout: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 12,
      borderRadius: 16,
      backgroundColor: colors.fillQuaternary,
    },
    chip: {
      overflow: 'hidden',
      paddingHorizontal: 12,
      paddingVertical: 6,
      borderRadius: 14,
      fontFamily: 'Urbanist-Bold',
      fontSize: 13,
      color: colors.nonAdaptableLightText,
      backgroundColor: colors.nonAdaptiveVividPurple,
    },
    rule: { flex: 1, lineHeight: 20 },
  }),
);
