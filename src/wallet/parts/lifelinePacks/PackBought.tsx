import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import type { LifelinePack } from '@/core/services/records/money';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { Bought } from '../Bought';
import { lifelinePacksStyles } from './lifelinePacksStyles';

type Props = { pack: LifelinePack; onClose: () => void };

export function PackBought({ pack, onClose }: Props) {
  const styles = lifelinePacksStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Bought
      testID="lifelinePacks"
      title={`${pack.lifelineCount} ${translationFn(textKeys.lifelines)}`}
      onClose={onClose}
      picture={
        <View style={styles.prize}>
          <Picture
            source={generalImages.icLifeline}
            resizeMode="contain"
            style={styles.prizeIcon}
          />
        </View>
      }
    />
  );
}
