/*
 * Draws a logo inside a bordered circle that keeps its size without a picture too, so rows and
 * heads stay aligned.
 */
import { StyleSheet, View } from 'react-native';
import type { Media } from '@/core/services/records/common';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';

/**
 * `logo` may be undefined but has to be passed, so a caller cannot forget it unnoticed.
 */
type Props = { logo: Media | undefined; size?: number };

/** The round logo of an organiser or a sponsor; an empty circle where there is none. */
export function SupporterLogo({ logo, size = 65 }: Props) {
  // Half the size as radius makes the circle: 32 gives 16.
  const { nonAdaptableLightText: backgroundColor, separatorNonOpaque: borderColor } = useColors();
  return (
    <View
      style={[
        styles.frame,
        { width: size, height: size, borderRadius: size / 2, backgroundColor, borderColor },
      ]}
    >
      {logo?.cfUrl ? (
        <Picture source={{ uri: logo.cfUrl }} resizeMode="contain" style={styles.logo} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderWidth: 1 },
  logo: { width: '100%', height: '100%' },
});
