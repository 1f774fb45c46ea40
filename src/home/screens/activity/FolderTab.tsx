/*
 * Draws one tab as a folder shape with its title on top and passes a press on, without keeping
 * state. The parent says which tab is selected and which is first; opacity, font, overlap and
 * stacking follow from that.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import type { TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Path, Svg } from '@/widgets/svg/svg';

type Props = {
  title: TextKey;
  isSelected: boolean;
  isFirst: boolean;
  onPress: () => void;
  testID: string;
};

const WIDTH = 120;
const HEIGHT = 40;
/**
 * Each tab but the first is pulled back over its neighbour by this much, so two tabs span 120 +
 * 100 = 220.
 */
const OVERLAP = 20;

/**
 * Drawn for a box of 120 by 40, with the flat top from x 38 to 82. WIDTH and HEIGHT also set the
 * viewBox, so changing them does not stretch the shape: the path has to change with them.
 */
const outline = 'M0 40C14 40 14 32 18 20S24 0 38 0H82C96 0 98 8 102 20S106 40 120 40Z';

/** The tab of a folder: the selected one stands in front and belongs to what lies below. */
export function FolderTab({ title, isSelected, isFirst, onPress, testID }: Props) {
  const colors = useColors();
  const { bodyBold, bodyMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <Pressable
      role="tab"
      testID={testID}
      aria-selected={isSelected}
      onPress={onPress}
      style={[styles.tab, !isFirst && styles.next, isSelected && styles.inFront]}
    >
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Svg width={WIDTH} height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
          <Path
            d={outline}
            fill={colors.backgroundThemeSecondary}
            fillOpacity={isSelected ? 1 : 0.5}
          />
        </Svg>
      </View>
      <AppText numberOfLines={1} style={isSelected ? bodyBold : [bodyMedium, labelsSecondary]}>
        {translationFn(title)}
      </AppText>
    </Pressable>
  );
}

/**
 * Later siblings are painted over earlier ones; without the zIndex the second tab would cover the
 * slope of a selected first one.
 */
const styles = StyleSheet.create({
  tab: { width: WIDTH, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  next: { marginStart: -OVERLAP },
  inFront: { zIndex: 1 },
});
