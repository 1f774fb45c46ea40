/*
 * Shows a member's plan as a banner that can be pressed: the name and end date on one side, the
 * savings and an arrow on the other. It reads everything from the plan it is given and leaves the
 * press to its parent.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatDateTime } from '@/core/kit/dates';
import { formatExactRupees } from '@/core/kit/money';
import { sentenceCase } from '@/core/kit/text';
import type { PassPurchasedInfo } from '@/core/services/records/pass';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';

/**
 * `plan` may be undefined or lack fields, so each read below needs a fallback. `style` goes to the
 * outer gradient, not to the row inside.
 */
type Props = {
  plan: Partial<PassPurchasedInfo> | undefined;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The member's plan: until when it runs and what it has saved. */
export function PlanBanner({ plan, onPress, style }: Props) {
  const colors = useColors();
  const styles = passBannerUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Without a plan or an end date the formatter gets an empty string instead of undefined. Missing
  // savings are likewise counted as 0 further down.
  const { date, time } = formatDateTime(plan?.validTill ?? '');
  // `Tappable` lies inside the gradient and carries the padding itself, so presses near the
  // banner's edge count too. Padding on the gradient would leave a rim that does not react.
  return (
    <GradientBackground
      colors={[colors.shadesGoldenBrown, colors.shadesDarkCoffee]}
      borderRadius={15}
      style={style}
    >
      <Tappable testID="passBanner.plan" onPress={onPress} style={styles.row}>
        <View style={styles.plan}>
          <View style={styles.name}>
            <Picture source={generalImages.icPass} style={styles.picture} />
            <AppText style={styles.title}>{translationFn(textKeys.proPass)}</AppText>
          </View>
          <AppText style={styles.validity}>
            {`${translationFn(textKeys.validTill)} ${date} ${time}`}
          </AppText>
        </View>
        <AppText style={styles.saved}>
          {`${sentenceCase(translationFn(textKeys.saved))} ${formatExactRupees(plan?.totalSavings ?? 0)}`}
        </AppText>
        <Icon name="chevronRight" color={colors.nonAdaptableLightText} />
      </Tappable>
    </GradientBackground>
  );
}

/**
 * `plan` takes the free width, which pushes the savings and the arrow to the end of the row.
 */
const passBannerUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      paddingHorizontal: 20,
      paddingVertical: 12,
    },
    plan: { flex: 1, gap: 8 },
    name: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    picture: { width: 35, height: 35 },
    title: {
      fontFamily: 'Urbanist-Bold',
      fontSize: 17,
      textTransform: 'uppercase',
      color: colors.shadesAmber,
    },
    validity: { fontSize: 12, color: colors.nonAdaptableSecondaryDarkText },
    saved: { fontFamily: 'Urbanist-Bold', fontSize: 16, color: colors.nonAdaptableLightText },
  }),
);
