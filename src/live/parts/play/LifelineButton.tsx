/*
 * Draws one lifeline as a tappable picture with its name and, while it is open, its amount in
 * zelks. Two flags of the lifeline steer the look: either of them blocks the tap, fades the
 * drawing and hides the amount, but they differ in the padlock and in the dimming of the whole
 * button. A tap hands back the label, so one callback can serve several buttons.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { prepareImages } from '@/assets/images/prepare';
import type { Lifeline } from '@/core/services/records/question';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { NamedCount } from '@/widgets/NamedCount';
import { Tappable } from '@/widgets/Tappable';
import type { LifelineInfo } from '../../rules/mcqConfig';

/**
 * Looked up by the lifeline's label, so a new label needs its drawing here too.
 */
const drawings = {
  fifty_fifty: prepareImages.imgFiftyFifty,
  flip_the_question: prepareImages.imgFlip,
  bonus_shot: prepareImages.imgBonusShot,
};

type Props = {
  lifeline: LifelineInfo;
  /**
   * Spares the first button the dividing line on its left.
   */
  isFirst: boolean;
  onPress: (label: Lifeline) => void;
};

export function LifelineButton({ lifeline, isFirst, onPress }: Props) {
  // isDisabled wins over isLocked: with both set there is no padlock, and the whole button is
  // dimmed.
  const { label, text, amount, isDisabled, isLocked } = lifeline;
  const colors = useColors();
  const styles = buttonStyles(colors);
  const { translationFn } = useCustomTranslation();
  // A button that is only locked has its drawing at 0.4 and the padlock over it undimmed. A
  // disabled one is also dimmed as a whole to 0.55, which leaves its drawing at 0.4 * 0.55 = 0.22.
  const isClosed = isDisabled || isLocked;
  // The amount needs an open button and a value other than 0: an open lifeline with 20 shows the
  // coin and 20, while one with 0, or a closed one, shows just its name.
  return (
    <Tappable
      testID={`play.lifeline.${label}`}
      disabled={isClosed}
      onPress={() => onPress(label)}
      style={[styles.button, !isFirst && styles.nextButton, isDisabled && styles.usedButton]}
    >
      <View>
        <Picture source={drawings[label]} style={[styles.drawing, isClosed && styles.faint]} />
        {isLocked && !isDisabled ? (
          <View style={styles.lock}>
            <Icon name="lock" size={13} color={colors.nonAdaptableDarkText} />
          </View>
        ) : null}
      </View>
      <View>
        <AppText numberOfLines={1} style={[styles.text, isClosed && styles.closedText]}>
          {translationFn(text)}
        </AppText>
        {isClosed || amount === 0 ? null : (
          <View style={styles.price}>
            <Picture source={generalImages.icZelk} style={styles.coin} />
            <NamedCount name={textKeys.zelks} style={styles.amount}>
              {amount}
            </NamedCount>
          </View>
        )}
      </View>
    </Tappable>
  );
}

/**
 * The padlock's offsets count from the inner view around the drawing, so it stays at the drawing's
 * lower left corner however wide the button grows. A radius of 9 on a side of 18 makes its ground
 * a circle.
 */
const buttonStyles = stylesFor((colors) =>
  StyleSheet.create({
    button: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      paddingHorizontal: 4,
    },
    nextButton: { borderLeftWidth: 1, borderColor: colors.nonAdaptiveRoyalPurple },
    usedButton: { opacity: 0.55 },
    drawing: { width: 28, height: 28 },
    faint: { opacity: 0.4 },
    lock: {
      position: 'absolute',
      left: -6,
      bottom: -3,
      width: 18,
      height: 18,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 9,
      backgroundColor: colors.nonAdaptableLightText,
    },
    text: { fontFamily: 'Urbanist-ExtraBold', fontSize: 15, color: colors.nonAdaptableLightText },
    closedText: { color: colors.nonAdaptiveLightGrayTransparent },
    price: { flexDirection: 'row', alignItems: 'center', gap: 2 },
    coin: { width: 13, height: 13 },
    amount: { fontFamily: 'Urbanist-Bold', fontSize: 13, color: colors.shadesGoldYellow },
  }),
);
