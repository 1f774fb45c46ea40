import { View } from 'react-native';
import { formatString } from '@/core/kit/text';
import type { LifelinePack } from '@/core/services/records/money';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { lifelinePacksStyles } from './lifelinePacksStyles';
import { ShopButtons } from '../ShopButtons';
import { PackRow } from './PackRow';
import { PacksHeader } from './PacksHeader';

type Props = {
  packs: readonly LifelinePack[];
  selected: LifelinePack;
  hasHeader: boolean;
  onSelect: (pack: LifelinePack) => void;
  onChoose: () => void;
  onClose: () => void;
};

export function PackList({ packs, selected, hasHeader, onSelect, onChoose, onClose }: Props) {
  const colors = useColors();
  const styles = lifelinePacksStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { lifelineCount } = selected;
  return (
    <>
      {hasHeader && <PacksHeader />}
      <View style={styles.content}>
        <AppText role="heading" style={text.headlineBold}>
          {translationFn(textKeys.lifelinesPacks)}
        </AppText>
        <AppText style={[text.bodyMedium, text.labelsSecondary, styles.introduction]}>
          {translationFn(textKeys.lifelineIntroductionDescription2)}
        </AppText>
        <View role="radiogroup" style={styles.packs}>
          {packs.map((pack) => (
            <PackRow
              key={pack._id}
              pack={pack}
              isSelected={pack._id === selected._id}
              onPress={() => onSelect(pack)}
            />
          ))}
        </View>
        <ShopButtons testID="lifelinePacks.later" onClose={onClose}>
          <PrimaryButton
            testID="lifelinePacks.choose"
            title={formatString(translationFn(textKeys.getLifelinePackPlaceholder), {
              lifelineCount,
            })}
            onPress={onChoose}
            style={styles.mainButton}
          />
        </ShopButtons>
      </View>
    </>
  );
}
