import { Animated, StyleSheet } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { Picture } from '@/platform/Picture';

type Props = {
  photo?: string;
  /** Where this winner stands in the endless row. */
  place: number;
  /** The place that is in the middle now. */
  position: Animated.Value;
  size: number;
};

/** Large in the middle; the farther from it, the smaller and fainter. */
export function WinnerPhoto({ photo, place, position, size }: Props) {
  const around = [place - 2, place - 1, place, place + 1, place + 2];
  const follow = (outputRange: number[]) =>
    position.interpolate({ inputRange: around, outputRange, extrapolate: 'clamp' });
  return (
    <Animated.View
      style={[
        styles.place,
        {
          width: size,
          height: size,
          opacity: follow([0, 0.5, 1, 0.5, 0]),
          transform: [
            { translateX: follow([2 * size, size, 0, -size, -2 * size]) },
            { scale: follow([0.65, 0.65, 1, 0.65, 0.65]) },
          ],
        },
      ]}
    >
      <Picture source={{ uri: photo }} fallback={generalImages.imgUser} style={styles.photo} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  photo: { width: '100%', height: '100%', borderRadius: 200 },
});
