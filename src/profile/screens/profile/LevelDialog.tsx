/*
 * Draws the levels of one achievement as a column of cards under a heading. Heading and levels are
 * worked out from the achievement by the shared level rules, and each level goes to a card that
 * just lays out what it is given. The card hands a level's progress, where there is one, on to a
 * bar. Nothing here holds state or loads data.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { NamedCount } from '@/widgets/NamedCount';
import {
  getAchievementLevels,
  getAchievementTitle,
  type AchievementLevel,
} from '../../rules/achievementLevels';
import type { Achievement } from '../../rules/achievements';

/** The levels of an achievement: what each asks, what it gives, and how far the player is. */
export function LevelDialog({ achievement }: { achievement: Achievement }) {
  const { headlineBold, bodyMedium, labelsSecondary } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const title = translationFn(getAchievementTitle(achievement));
  // The length of this list also decides the card titles: a lone level bears the bare title, while
  // with three of them the second card reads as the title followed by 2. The level number doubles
  // as the React key, so it must differ within the list.
  const levels = getAchievementLevels(achievement);
  // Undefined when the badge info is absent. The line built from it needs a best streak other than
  // 0 as well as the dailyStreak flow.
  const best = achievement.userAllottedBadgeInfo?.maxStreakCount;
  return (
    <View testID="profile.levels" style={styles.dialog}>
      <AppText role="heading" style={[headlineBold, styles.heading]}>
        {title}
      </AppText>
      {best && achievement.flowType === 'dailyStreak' ? (
        <AppText style={[bodyMedium, labelsSecondary, styles.centred]}>
          {`(${translationFn(textKeys.maxStreakCount)}: ${best})`}
        </AppText>
      ) : null}
      {levels.map((level) => (
        <LevelCard
          key={level.level}
          level={level}
          title={levels.length > 1 ? `${title} ${level.level}` : title}
        />
      ))}
    </View>
  );
}

/**
 * Description, progress and the collected note appear only if the level has them; the prize column
 * is drawn regardless. A far level keeps its layout and is dimmed to half opacity.
 */
function LevelCard({ level, title }: { level: AchievementLevel; title: string }) {
  const colors = useColors();
  const { bodyBold, captionMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View
      style={[
        styles.card,
        { borderColor: colors.separatorNonOpaque, backgroundColor: colors.backgroundSecondary },
        level.isFar && styles.far,
      ]}
    >
      <Picture source={{ uri: level.imageUrl }} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <AppText style={bodyBold}>{title}</AppText>
        {level.description ? (
          <AppText style={[captionMedium, labelsSecondary]}>{level.description}</AppText>
        ) : null}
        {level.progress ? <Progress {...level.progress} /> : null}
      </View>
      <View style={styles.prize}>
        <Picture source={generalImages.icZelk} style={styles.zelk} />
        <NamedCount name={textKeys.zelks} style={bodyBold}>
          {level.zelksCount}
        </NamedCount>
        {level.collected ? (
          <AppText style={captionMedium}>{translationFn(textKeys.collected)}</AppText>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The fill is a share of the track's width: 3 of 4 gives 75%, and the label beside it reads 3/4.
 * Expects a goal above 0 and a count from 0 up to the goal.
 */
function Progress({ count, goal }: { count: number; goal: number }) {
  const colors = useColors();
  return (
    <View style={styles.progress}>
      <View style={[styles.track, { backgroundColor: colors.fillPrimary }]}>
        <View
          style={[
            styles.track,
            { width: `${(100 * count) / goal}%`, backgroundColor: colors.shadesOrange },
          ]}
        />
      </View>
      <AppText style={textStyles(colors).captionBold}>{`${count}/${goal}`}</AppText>
    </View>
  );
}

/**
 * The track style serves both the rail and the fill lying in it, so the two share height and
 * rounding. Its flexGrow lets the rail take the room that the label leaves.
 */
const styles = StyleSheet.create({
  dialog: { gap: 12, padding: 16 },
  heading: { textAlign: 'center', textTransform: 'uppercase' },
  centred: { textAlign: 'center' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 100,
    padding: 12,
    borderWidth: 1,
    borderRadius: 20,
  },
  far: { opacity: 0.5 },
  picture: { width: 70, height: 76 },
  texts: { flex: 1, gap: 4 },
  prize: { alignItems: 'center', minWidth: 60 },
  zelk: { width: 32, height: 32 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { flexGrow: 1, height: 8, borderRadius: 4 },
});
