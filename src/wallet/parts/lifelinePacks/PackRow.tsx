import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatExactRupees } from '@/core/kit/money';
import type { LifelinePack } from '@/core/services/records/money';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { lifelinePacksStyles } from './lifelinePacksStyles';

type Props = {
  pack: LifelinePack;
  isSelected: boolean;
  /** Absent where there is nothing to choose. */
  onPress?: () => void;
};

export function PackRow({ pack, isSelected, onPress }: Props) {
  const colors = useColors();
  const styles = lifelinePacksStyles(colors);
  const text = textStyles(colors);
  const look = [styles.pack, isSelected && styles.selectedPack];
  const content = (
    <>
      <View style={styles.packWords}>
        <AppText style={text.subHeadlineBold}>{pack.title}</AppText>
        <AppText style={[text.bodyMedium, text.labelsSecondary]}>{pack.description}</AppText>
        <View style={styles.packCount}>
          <Picture source={generalImages.icLifeline} style={styles.packIcon} />
          <AppText style={text.subHeadlineBold}>{pack.lifelineCount}</AppText>
        </View>
      </View>
      <AppText style={text.largeHeadlineExtraBold}>{formatExactRupees(pack.price)}</AppText>
    </>
  );
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Tappable
      role="radio"
      aria-checked={isSelected}
      testID={`lifelinePacks.pack.${pack.lifelineCount}`}
      onPress={onPress}
      style={look}
    >
      {content}
    </Tappable>
  );
}
