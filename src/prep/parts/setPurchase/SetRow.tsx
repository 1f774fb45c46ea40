/*
 * Draws one set as a radio button with its title, description and price. The selected row also
 * shows the old price struck through, the saving and a note on limited time; the others stay
 * short. Which row is selected is decided by the caller.
 */
import { View } from 'react-native';
import { formatExactRupees } from '@/core/kit/money';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { StruckPrice } from '@/widgets/StruckPrice';
import { Tappable } from '@/widgets/Tappable';
import type { OfferedSet } from '../../rules/setOffers';
import { setPurchaseStyles } from './setPurchaseStyles';

/**
 * `isSelected` does not change by a press alone: the row looks different only after the caller has
 * passed the new value.
 */
type Props = { set: OfferedSet; isSelected: boolean; onPress: () => void };

export function SetRow({ set, isSelected, onPress }: Props) {
  const colors = useColors();
  const styles = setPurchaseStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The saving is shown as it comes with the set and is not worked out here: for an `actualPrice`
  // of 199 and a `price` of 149, `discountAmount` has to arrive as 50 for the three figures to
  // agree. The test ID is built from `endSet`, so rows can be told apart by it only while no two
  // sets end at the same number.
  return (
    <Tappable
      role="radio"
      aria-checked={isSelected}
      testID={`setPurchase.set.${set.endSet}`}
      onPress={onPress}
      style={[styles.set, isSelected && styles.selectedSet]}
    >
      <View style={styles.row}>
        <View style={styles.words}>
          <AppText style={text.subHeadlineBold}>{set.title}</AppText>
          <AppText style={[text.bodyMedium, text.labelsSecondary]}>{set.description}</AppText>
        </View>
        <View style={styles.prices}>
          <View style={styles.row}>
            {isSelected ? (
              <StruckPrice
                rupees={set.actualPrice}
                style={[text.bodyMedium, text.labelsSecondary]}
              />
            ) : null}
            <AppText style={text.headlineBold}>{formatExactRupees(set.price)}</AppText>
          </View>
          {isSelected ? (
            <AppText style={[text.captionBold, styles.saving]}>
              {`${translationFn(textKeys.youSave)} ${formatExactRupees(set.discountAmount)}`}
            </AppText>
          ) : null}
        </View>
      </View>
      {isSelected ? (
        <View style={styles.limited}>
          <Icon name="schedule" size={14} color={colors.labelsRed} />
          <AppText style={[text.captionSemiBold, { color: colors.labelsRed }]}>
            {translationFn(textKeys.limitedTimePricing)}
          </AppText>
        </View>
      ) : null}
    </Tappable>
  );
}
