/*
 * Heads a leaderboard with its picture, its title and a line on what counts, all looked up by
 * `type` in the table of the leaderboard rules; the table holds text keys, so both texts are
 * translated here.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { getOrganiserLeaderboardInfo, type LeaderboardType } from '../rules/leaderboards';

/** Which leaderboard it is, and what counts on it. */
export function LeaderboardTitle({ type }: { type: LeaderboardType }) {
  const { subHeadlineBold, captionMedium, labelsSecondary } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { title, subtitle, imageUrl } = getOrganiserLeaderboardInfo(type);
  return (
    <View style={styles.row}>
      <Picture source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <AppText role="heading" style={subHeadlineBold}>
          {translationFn(title)}
        </AppText>
        <AppText style={[captionMedium, labelsSecondary]}>{translationFn(subtitle)}</AppText>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the picture of 60 and the gap of 14 leave, so a long title wraps
 * instead of pushing out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  picture: { width: 60, height: 60 },
  texts: { flex: 1, gap: 4 },
});
