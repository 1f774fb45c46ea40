/*
 * Lists the sets on offer as a radio group, with the buttons for leaving and paying below. It
 * holds no choice itself: a press goes up through `onSelect`, and the new `selected` comes back
 * down to mark the row and set the amount on the button.
 */
import { View } from 'react-native';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { OfferedSet } from '../../rules/setOffers';
import type { SetType } from '../../services/families';
import { ShopButtons } from '@/wallet/parts/ShopButtons';
import { SetHeader } from './SetHeader';
import { setPurchaseStyles } from './setPurchaseStyles';
import { SetRow } from './SetRow';

type Props = {
  type: SetType;
  sets: readonly OfferedSet[];
  /**
   * Required, so the parent must have a set chosen before it shows this list.
   */
  selected: OfferedSet;
  onSelect: (set: OfferedSet) => void;
  /**
   * Gets no set: the parent goes by the one it has passed as `selected`.
   */
  onChoose: () => void;
  onClose: () => void;
};

export function SetList({ type, sets, selected, onSelect, onChoose, onClose }: Props) {
  const styles = setPurchaseStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Rows are compared by `_id`, so a freshly loaded copy of the same set still counts as selected.
  return (
    <>
      <SetHeader type={type} />
      <View style={styles.content}>
        <View role="radiogroup" style={styles.sets}>
          {sets.map((set) => (
            <SetRow
              key={set._id}
              set={set}
              isSelected={set._id === selected._id}
              onPress={() => onSelect(set)}
            />
          ))}
        </View>
        <ShopButtons testID="setPurchase.later" onClose={onClose}>
          <PrimaryButton
            testID="setPurchase.choose"
            title={formatString(translationFn(textKeys.payPlaceholder), { amount: selected.price })}
            onPress={onChoose}
            style={styles.button}
          />
        </ShopButtons>
      </View>
    </>
  );
}
