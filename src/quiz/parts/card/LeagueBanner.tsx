/*
 * Heads a league's card in one of two ways: given an address for its picture it hands over to
 * CardBanner, else it draws a violet box with the title and, where there is one, the start date.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import type { League } from '@/core/services/records/mcq';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { CardBanner } from './CardBanner';

/** The league's picture, or its title and first day in its place. */
export function LeagueBanner({ league }: { league: League }) {
  const colors = useColors();
  const { extraLargeHeadlineRegular, extraLargeHeadlineExtraBold } = textStyles(colors);
  const address = league.thumbnailImage?.cfUrl;
  // An empty address counts as none.
  if (address) return <CardBanner address={address} />;
  const line = [{ color: colors.nonAdaptableLightText }, styles.line];
  const { date } = formatDateTime(league.startDate);
  return (
    <View style={[styles.box, { backgroundColor: colors.shadesViolet }]}>
      <AppText numberOfLines={2} style={[extraLargeHeadlineRegular, line]}>
        {league.title}
      </AppText>
      {date ? <AppText style={[extraLargeHeadlineExtraBold, line]}>{date}</AppText> : null}
    </View>
  );
}

/**
 * CardBanner has the same ratio of 2, so the card's head keeps its height either way: 160 at a
 * width of 320.
 */
const styles = StyleSheet.create({
  box: { aspectRatio: 2, alignItems: 'center', justifyContent: 'center', padding: 12 },
  line: { fontSize: 34, lineHeight: 40, textAlign: 'center' },
});
