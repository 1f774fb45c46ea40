import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { quizImages } from '@/assets/images/quiz';
import { Picture } from '@/platform/Picture';

const medals = [quizImages.imgMedal1, quizImages.imgMedal2, quizImages.imgMedal3];

type Props = {
  /** The address of the player's picture. */
  photo?: string;
  /** From 1. */
  rank?: number;
  size: number;
};

/** A player on a leaderboard; the first three wear their medals. */
export function RankedPhoto({ photo, rank = 0, size }: Props) {
  const medal = medals[rank - 1];
  return (
    <View>
      <Picture
        source={{ uri: photo }}
        fallback={generalImages.imgUser}
        style={{ width: size, height: size, borderRadius: size / 2 }}
      />
      {medal ? <Picture source={medal} style={styles.medal} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // Hardly beyond the photo: a name stands beside it.
  medal: { position: 'absolute', right: -4, bottom: -5, width: 20, height: 20 },
});
