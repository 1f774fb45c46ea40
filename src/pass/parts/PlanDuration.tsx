/*
 * Shows a plan's duration as a large count with its unit beneath, on a gradient plate. The two
 * come as separate fields of the plan, so each gets its own font and size.
 */
import { StyleSheet } from 'react-native';
import type { PassPlan } from '@/core/services/records/pass';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';

/** How long a plan runs, on a golden plate. */
export function PlanDuration({ plan }: { plan: PassPlan }) {
  const colors = useColors();
  const styles = planDurationStyles(colors);
  // The unit stays on one line and shrinks to fit, since the plate has a fixed width and a long
  // translated word would otherwise wrap or be cut.
  return (
    <GradientBackground
      colors={[colors.shadesGoldenBrown, colors.shadesDarkCoffee]}
      direction={90}
      borderRadius={15}
      style={styles.plate}
    >
      <AppText style={styles.count}>{plan.displayDuration}</AppText>
      <AppText numberOfLines={1} adjustsFontSizeToFit style={styles.unit}>
        {plan.displayDurationUnit}
      </AppText>
    </GradientBackground>
  );
}

/**
 * The width is fixed at 84, but the height is a minimum, so larger system text can make the plate
 * taller.
 */
const planDurationStyles = stylesFor((colors) =>
  StyleSheet.create({
    plate: { width: 84, minHeight: 84, alignItems: 'center', justifyContent: 'center' },
    count: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 34,
      lineHeight: 42,
      color: colors.shadesAmber,
    },
    unit: {
      fontFamily: 'Urbanist-Bold',
      fontSize: 12,
      textTransform: 'uppercase',
      color: colors.nonAdaptableLightText,
    },
  }),
);
