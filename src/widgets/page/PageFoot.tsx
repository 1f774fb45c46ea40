import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { useFoot } from '../layers/useFoot';

type Props = {
  /** Buttons stand side by side and share the width. */
  children: ReactNode;
  /** On a ground of its own colour: without the line above it. */
  isClear?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What can be pressed at the bottom of a page. Short messages stay above it. */
export function PageFoot({ children, isClear = false, style }: Props) {
  const styles = footStyles(useColors());
  const { bottom } = useInsets();
  return (
    <View
      onLayout={useFoot()}
      style={[styles.foot, !isClear && styles.ground, { paddingBottom: 12 + bottom }, style]}
    >
      <View style={styles.row}>
        {Children.toArray(children).map((child, at) => (
          <View key={at} style={styles.share}>
            {child}
          </View>
        ))}
      </View>
    </View>
  );
}

const footStyles = stylesFor((colors) =>
  StyleSheet.create({
    foot: { paddingTop: 12, paddingHorizontal: 16 },
    ground: {
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.backgroundThemePrimary,
    },
    row: { ...column, flexDirection: 'row', alignItems: 'center', gap: 12 },
    share: { flex: 1 },
  }),
);
