/*
 * Draws the row of winners on a league's card. The winners are sorted by prize, and their position
 * in that order, counted from 1, gives the number on the Medal that lies over the foot of the
 * photo.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { sortObjectArray } from '@/core/kit/lists';
import { formatPrize } from '@/core/kit/money';
import type { League } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { defaultTheme } from '@/core/theme/defaultTheme';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';

/** Those who have won a league, the largest prize first; nothing when nobody has. */
export function LeagueWinners({ league }: { league: League }) {
  const colors = useColors();
  const styles = winnersStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Sorts a copy, so that the list in the league's record keeps its order; a league without the
  // list counts as one without winners.
  const winners = sortObjectArray([...(league.winners ?? [])], 'prizeAmount');
  // Must stay below the hooks, which have to run in the same order at every draw.
  if (winners.length === 0) return null;
  return (
    <View style={styles.block}>
      <AppText style={text.bodyBold}>{translationFn(textKeys.winners)}</AppText>
      <View style={styles.row}>
        {winners.map(({ userInfo, prizeAmount }, at) => {
          const photo = userInfo?.profileThumbnailPhoto?.imageUrl;
          // A winner without user info has no id, and the position serves as key.
          return (
            <View key={userInfo?._id ?? at} style={styles.winner}>
              <Picture
                source={{ uri: photo }}
                fallback={generalImages.imgUser}
                style={styles.photo}
              />
              <Medal place={at + 1} />
              {prizeAmount > 0 ? (
                <AppText style={text.headlineSemiBold}>{formatPrize(prizeAmount)}</AppText>
              ) : null}
            </View>
          );
        })}
      </View>
    </View>
  );
}

/** Gold, silver and bronze. */
const medals = ['systemColorAmberDark', 'systemGrey230', 'systemColorDarkOrangeDark'] as const;

function Medal({ place }: { place: number }) {
  const { headlineExtraBold } = textStyles(useColors());
  // Place 1 reads index 0. Place 4 reads index 3, which is undefined, so look is too and the
  // number stands without a coloured ground. Places begin at 1: a 0 would read index -1, the last
  // medal.
  const medal = medals.at(place - 1);
  const look = medal && { backgroundColor: defaultTheme[medal], color: defaultTheme.systemGrey950 };
  return <AppText style={[headlineExtraBold, styles.medal, look]}>{`#${place}`}</AppText>;
}

/**
 * The medal moves up by 14, less the gap of 1, and so covers 13 of the photo. Without the hidden
 * overflow an iPhone would draw the ground with square corners.
 */
const styles = StyleSheet.create({
  medal: { marginTop: -14, paddingHorizontal: 8, borderRadius: 12, overflow: 'hidden' },
});

/**
 * The greatest width keeps a single winner from filling the row. A radius of 100 makes a full
 * circle of photos up to 200 wide.
 */
const winnersStyles = stylesFor((colors) =>
  StyleSheet.create({
    block: { alignItems: 'center', gap: 8 },
    row: { flexDirection: 'row', justifyContent: 'center', gap: 12, paddingHorizontal: 45 },
    winner: { flex: 1, maxWidth: '33%', alignItems: 'center', gap: 1 },
    photo: {
      width: '100%',
      height: 'auto',
      aspectRatio: 1,
      borderRadius: 100,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
    },
  }),
);
