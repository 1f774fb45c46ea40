/*
 * Draws a pill-shaped button in two sizes, with a text and an arrow, inside a ShadowCard. The
 * caller owns the busy state: while isBusy is true the press is disabled, assistive technology is
 * told so, and a loader stands where the arrow was. Colours come from the theme, measures from the
 * styles at the end.
 */
import { StyleSheet } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { LogoLoader } from '@/widgets/LogoLoader';
import { ShadowCard } from '@/widgets/ShadowCard';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  text: string;
  onPress: () => void;
  /**
   * Stays true for as long as the work started by onPress runs, which keeps a second press from
   * starting it again.
   */
  isBusy?: boolean;
  size?: 'small' | 'large';
  testID: string;
};

/** A golden button with an arrow, raised on its own shadow. */
export function ArrowPill({ text, onPress, isBusy = false, size = 'small', testID }: Props) {
  const { shadesSaffron, shadesGoldenBrown, nonAdaptableDarkText: ink } = useColors();
  // Arrow and loader both take this plus 3, so 16 in a small pill and 21 in a large one. Sharing
  // one size keeps the pill from jumping when they change places.
  const fontSize = size === 'small' ? 13 : 18;
  const padding = size === 'small' ? styles.small : styles.large;
  return (
    <ShadowCard shadowSize={3} shadowColor={shadesGoldenBrown}>
      <Tappable
        testID={testID}
        disabled={isBusy}
        aria-busy={isBusy}
        hitSlop={8}
        onPress={onPress}
        style={[
          styles.pill,
          padding,
          { borderColor: shadesGoldenBrown, backgroundColor: shadesSaffron },
        ]}
      >
        <AppText style={[styles.text, { fontSize, color: ink }]}>{text}</AppText>
        {isBusy ? (
          <LogoLoader size={fontSize + 3} />
        ) : (
          <Icon name="arrowForward" size={fontSize + 3} color={ink} />
        )}
      </Tappable>
    </ShadowCard>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', gap: 6, borderRadius: 30, borderWidth: 1.5 },
  small: { paddingHorizontal: 12, paddingVertical: 6 },
  large: { paddingHorizontal: 32, paddingVertical: 12 },
  text: { fontFamily: 'Urbanist-ExtraBold' },
});
