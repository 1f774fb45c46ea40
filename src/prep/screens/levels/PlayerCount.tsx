/*
 * Puts the number of earlier players, followed by a translated sentence, into a PageFoot on an
 * orange ground. It is given to GamePage as the `foot` of a ladder page.
 */
import { StyleSheet } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PageFoot } from '@/widgets/page/PageFoot';

/** How many others have been in the player's level, at the foot of its ladder. */
export function PlayerCount({ count }: { count: number }) {
  // There is no check of the count here: 0 would be drawn as "0+". The ladder pages keep to counts
  // above 0 by not mounting this otherwise.
  const colors = useColors();
  const styles = playerCountStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <PageFoot isClear style={styles.foot}>
      <AppText style={[textStyles(colors).bodySemiBold, styles.text]}>
        <AppText style={styles.count}>{`${count}+ `}</AppText>
        {translationFn(textKeys.usersHadPlayedThisLevelAlready)}
      </AppText>
    </PageFoot>
  );
}

/**
 * The number has a font family of its own, so that it stands out from the semi-bold sentence in
 * which it is nested.
 */
const playerCountStyles = stylesFor((colors) =>
  StyleSheet.create({
    foot: { backgroundColor: colors.shadesOrange },
    text: { textAlign: 'center', color: colors.nonAdaptableDarkText },
    count: { fontFamily: 'Urbanist-ExtraBold' },
  }),
);
