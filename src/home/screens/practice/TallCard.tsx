/*
 * Draws the tall card used for categories and for levels to resume: a picture with a mascot and a
 * name, and a label on its lower edge that says what a press does. The whole card is one pressable
 * area, label included. Its measures are exported so that rows and placeholders can keep the same
 * size.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import type { TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';

export const CARD_WIDTH = 160;
const PICTURE_HEIGHT = 216;
/**
 * 216 + 20 = 236. The label is 40 high and stands at the very bottom, so it covers 196 to 236:
 * half on the picture, half below it. Whoever changes its height has to change the 20 to half of
 * the new one.
 */
export const CARD_HEIGHT = PICTURE_HEIGHT + 20;

type Props = {
  testID: string;
  name: TextKey;
  /**
   * Drawn upside down, so the picture itself needs its dark end at the bottom.
   */
  ground: ImageSourcePropType;
  mascot: ImageSourcePropType;
  /** What a press does: it stands on the lower edge. */
  action: TextKey;
  onPress: () => void;
  /** Below the name. */
  children?: ReactNode;
};

export function TallCard(props: Props) {
  const { testID, name, ground, mascot, action, onPress, children } = props;
  const colors = useColors();
  const styles = tallCardStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Later children lie on top: ground, mascot, then the texts. The label stands outside of the
  // inner View, because that one clips what leaves it and would cut off the lower half.
  return (
    <Tappable testID={testID} onPress={onPress} style={styles.place}>
      <View style={styles.card}>
        <Picture source={ground} resizeMode="cover" style={styles.ground} />
        <Picture source={mascot} resizeMode="contain" style={styles.mascot} />
        <AppText style={[textStyles(colors).headlineBold, styles.light]}>
          {translationFn(name)}
        </AppText>
        {children}
      </View>
      <View style={styles.action}>
        <AppText style={[textStyles(colors).subHeadlineBold, styles.actionText]}>
          {translationFn(action)}
        </AppText>
      </View>
    </Tappable>
  );
}

/**
 * The mascot begins 26 above the lower edge of the picture and so stays clear of the 20 that the
 * label covers there.
 */
const tallCardStyles = stylesFor((colors) =>
  StyleSheet.create({
    place: { width: CARD_WIDTH, height: CARD_HEIGHT },
    card: {
      height: PICTURE_HEIGHT,
      gap: 2,
      padding: 14,
      backgroundColor: '#000000',
      overflow: 'hidden',
      borderRadius: 22,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
    },
    // Its dark end up, where the name stands, and a little darker: white can be read on it.
    ground: {
      ...{ position: 'absolute', top: 0, left: 0 },
      // A phone would take shares of what lies inside of the padding.
      ...{ width: CARD_WIDTH, height: PICTURE_HEIGHT },
      transform: 'rotate(180deg)',
      opacity: 0.85,
    },
    mascot: { position: 'absolute', right: 8, bottom: 26, width: 96, height: 96 },
    light: { color: colors.nonAdaptableLightText },
    action: {
      position: 'absolute',
      bottom: 0,
      alignSelf: 'center',
      width: '75%',
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 12,
      backgroundColor: colors.labelsPrimary,
    },
    actionText: { color: colors.backgroundPrimary },
  }),
);
