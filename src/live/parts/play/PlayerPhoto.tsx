/*
 * Draws a player's photo cut to a circle of the given size, with the border as its ring and a
 * fallback picture.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';

type Props = { photo?: string; size: number; ring?: string };

/** Round, with a ring. */
export function PlayerPhoto({ photo, size, ring }: Props) {
  const { nonAdaptableLightText, nonAdaptableFillTertiaryLight } = useColors();
  // The border lies inside the size and doubles above 60: a size of 60 leaves 56 for the photo,
  // one of 64 leaves 56 too.
  const look = {
    width: size,
    height: size,
    borderRadius: size / 2,
    borderWidth: size > 60 ? 4 : 2,
    borderColor: ring ?? nonAdaptableLightText,
    backgroundColor: nonAdaptableFillTertiaryLight,
  };
  return (
    <View style={[styles.frame, look]}>
      <Picture source={{ uri: photo }} fallback={generalImages.imgUser} style={styles.photo} />
    </View>
  );
}

/**
 * Without the hidden overflow the square photo would cover the round corners.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  photo: { width: '100%', height: '100%' },
});
