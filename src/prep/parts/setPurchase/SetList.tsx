import { View } from 'react-native';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { OfferedSet } from '../../rules/setOffers';
import type { SetType } from '../../services/families';
import { ShopButtons } from '@/wallet/parts/ShopButtons';
import { setLooks } from './setLooks';
import { setPurchaseStyles } from './setPurchaseStyles';
import { SetRow } from './SetRow';

type Props = {
  type: SetType;
  sets: readonly OfferedSet[];
  selected: OfferedSet;
  onSelect: (set: OfferedSet) => void;
  onChoose: () => void;
  onClose: () => void;
};

export function SetList({ type, sets, selected, onSelect, onChoose, onClose }: Props) {
  const styles = setPurchaseStyles(useColors());
  const { translationFn } = useCustomTranslation();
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

function SetHeader({ type }: { type: SetType }) {
  const colors = useColors();
  const styles = setPurchaseStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const look = setLooks[type];
  return (
    <GradientBackground colors={look.getGround(colors)} style={styles.header}>
      <View style={styles.emblem}>
        <Picture source={look.logo} resizeMode="contain" style={styles.logo} />
        {look.label ? (
          <AppText style={[text.captionBold, styles.onHeader, styles.label]}>
            {translationFn(look.label)}
          </AppText>
        ) : null}
      </View>
      <View style={styles.headerWords}>
        <AppText role="heading" style={[text.headlineBold, styles.onHeader, styles.upperCase]}>
          {translationFn(textKeys.unlockMoreSets)}
        </AppText>
        <AppText style={[text.bodyMedium, styles.onHeader]}>
          {formatString(translationFn(textKeys.buyMoreSetsText), {
            type: translationFn(look.type),
          })}
        </AppText>
      </View>
    </GradientBackground>
  );
}
