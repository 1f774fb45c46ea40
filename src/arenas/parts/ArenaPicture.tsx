/*
 * Draws the square picture of an arena card in layers: an enlarged category background behind, and
 * a round picture on top. Both addresses are built from the category's file name and the base
 * addresses in the configuration. A category that is not in the colour table gets no background
 * and no address for the round picture, which leaves the bundled arena image as its fallback.
 */
import { View } from 'react-native';
import { arenasImages } from '@/assets/images/arenas';
import { appConfig } from '@/core/config/appConfig';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { quizCategoriesColors } from '../rules/quizCategoriesColors';
import { arenaCardStyles } from './arenaCardStyles';

/** The names of the pictures' files have "movies and series" as one word. */
const fileOf = (category: string) => (category === 'movies and series' ? 'moviesseries' : category);

type Props = { category?: string; isPale: boolean };

/** What the questions are about. */
export function ArenaPicture({ category = '', isPale }: Props) {
  const styles = arenaCardStyles(useColors());
  // The colour serves only as a test that the category is known. "movies and series" gives
  // "moviesseries", an absent category gives undefined.
  const file = quizCategoriesColors[category] && fileOf(category);
  const { arenaBgBaseUrl, leaguesCategoryBaseUrl } = appConfig;
  return (
    <View aria-hidden style={[styles.square, isPale && styles.pale]}>
      {file ? (
        <Picture
          source={{ uri: `${arenaBgBaseUrl}bg_category_${file}.webp` }}
          style={styles.ground}
        />
      ) : null}
      <Picture
        source={{ uri: file && `${leaguesCategoryBaseUrl}${file}.webp` }}
        fallback={arenasImages.imgArena}
        style={styles.picture}
      />
    </View>
  );
}
