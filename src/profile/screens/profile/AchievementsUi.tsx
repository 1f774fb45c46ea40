/*
 * Draws the achievements as a row that scrolls sideways, each with its badge above its title. A
 * badge shows the picture of its active level, or the achievement's general picture if that one is
 * null or missing. Titles arrive as text keys and are translated here. A press hands the whole
 * achievement to `openAchievementBS`, and what happens then is up to the caller.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { getAchievementTitle } from '../../rules/achievementLevels';
import type { Achievement } from '../../rules/achievements';

type Props = {
  /**
   * Shown in the given order. The position is the React key, so tiles are reused by place if the
   * order changes.
   */
  achievements: readonly Achievement[];
  openAchievementBS: (achievement: Achievement) => void;
};

/** A row of badges, each at the level that the player has reached. */
export function AchievementsUi({ achievements, openAchievementBS }: Props) {
  const { bodyMedium } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {achievements.map((achievement, index) => (
        <Tappable
          key={index}
          testID={`profile.achievement.${achievement.flowType}`}
          onPress={() => openAchievementBS(achievement)}
          style={styles.achievement}
        >
          <Picture
            source={{ uri: achievement.imageUrlActiveBadgeLevel ?? achievement.imageUrl }}
            resizeMode="contain"
            style={styles.picture}
          />
          <AppText style={[bodyMedium, styles.title]}>
            {translationFn(getAchievementTitle(achievement))}
          </AppText>
        </Tappable>
      ))}
    </ScrollView>
  );
}

/**
 * Tile and picture share the width of 100, so a long title wraps under its badge instead of
 * widening the tile.
 */
const styles = StyleSheet.create({
  row: { gap: 15, paddingHorizontal: 16 },
  achievement: { width: 100, gap: 8 },
  picture: { width: 100, height: 100 },
  title: { textAlign: 'center' },
});
