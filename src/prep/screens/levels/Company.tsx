/*
 * Draws an orange strip with the rounded-off number of players of a level, such as "250+", before
 * a translated sentence, and draws nothing when there is no number to tell.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';

/** How many others have been in the player's level. */
export function Company({ count = 0 }: { count?: number }) {
  const colors = useColors();
  const styles = companyStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The strip pads itself against the bottom inset: with an inset of 34 its lower padding is 44,
  // so the text stays above the phone's own bar.
  const { bottom } = useInsets();
  // This has to stay below the hooks, as React needs the same hooks in the same order on each
  // render, also when the count goes from 0 to 12. A missing count has become 0 by now and ends
  // here too.
  if (count <= 0) return null;
  return (
    <View style={[styles.company, { paddingBottom: 10 + bottom }]}>
      <AppText style={[textStyles(colors).bodySemiBold, styles.text]}>
        <AppText style={styles.count}>{`${count}+ `}</AppText>
        {translationFn(textKeys.usersHadPlayedThisLevelAlready)}
      </AppText>
    </View>
  );
}

const companyStyles = stylesFor((colors) =>
  StyleSheet.create({
    company: { paddingTop: 10, paddingHorizontal: 16, backgroundColor: colors.shadesOrange },
    text: { textAlign: 'center', color: colors.nonAdaptableDarkText },
    count: { fontFamily: 'Urbanist-ExtraBold' },
  }),
);
