/*
 * Shows one group of numbers at a time out of a row of cards laid side by side. A press on a tab
 * sets the active index, and from it and the measured width follows how far the whole row is
 * shifted left. The container clips what lies outside, so the neighbours stay mounted but out of
 * view.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { analytics } from '@/core/services/analytics';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { GlidingView } from '@/platform/GlidingView';
import { Picture } from '@/platform/Picture';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import type { StatisticsRow, StatisticsTab } from '../../rules/statistics';

/**
 * Used both as the space between cards and in the shift. The two must agree, or later cards would
 * stop off their place.
 */
const GAP = 30;

/** What the player has played and won, a card for each group; the cards slide under their tabs. */
export function OverviewUi({ tabs }: { tabs: readonly StatisticsTab[] }) {
  const [active, setActive] = useState(0);
  // Width of the container as last laid out, and so of each card. It is 0 until the first
  // onLayout; a later layout, as after a rotation, updates cards and shift together.
  const [width, setWidth] = useState(0);
  const isStill = useReducedMotion();
  const open = (index: number) => {
    analytics.trackEvent(mixpanelEvents.profile.PROFILE_OVERVIEW_TAB_CHANGE, { flow: 'Profile' });
    setActive(index);
  };
  // With a width of 300 the card at index 2 needs a shift of -2 * (300 + 30) = -660. Cards that
  // are not active are still in the tree, so aria-hidden keeps them from screen readers. With
  // reduced motion the shift takes 0 ms.
  return (
    <View
      style={styles.overview}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ label }, index) => (
          <TabLabel
            key={label.key}
            label={label}
            isActive={index === active}
            onPress={() => open(index)}
          />
        ))}
      </View>
      <GlidingView x={-active * (width + GAP)} ms={isStill ? 0 : 300} style={styles.cards}>
        {tabs.map(({ label, rows }, index) => (
          <View key={label.key} aria-hidden={index !== active} style={{ width }}>
            <Numbers rows={rows} />
          </View>
        ))}
      </GlidingView>
    </View>
  );
}

type LabelProps = { label: StatisticsTab['label']; isActive: boolean; onPress: () => void };

/**
 * The translation hook is called within the JSX, yet on every render and in the same order, which
 * is what React asks of hooks.
 */
function TabLabel({ label, isActive, onPress }: LabelProps) {
  const colors = useColors();
  const { bodyBold, bodyMedium } = textStyles(colors);
  return (
    <Tappable
      role="tab"
      aria-selected={isActive}
      testID={`profile.overview.${label.key}`}
      onPress={onPress}
      style={[styles.tab, isActive && { backgroundColor: colors.fillPrimary }]}
    >
      <AppText style={isActive ? bodyBold : bodyMedium}>
        {useCustomTranslation().translationFn(label)}
      </AppText>
    </Tappable>
  );
}

/**
 * The title's key doubles as the React key, so a title may occur just once in a group.
 */
function Numbers({ rows }: { rows: readonly StatisticsRow[] }) {
  const colors = useColors();
  const { bodyMedium, subHeadlineBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View
      style={[
        styles.card,
        { borderColor: colors.shadesOrange, backgroundColor: colors.fillTertiary },
      ]}
    >
      {rows.map(({ title, icon, value }) => (
        <View key={title.key} style={styles.row}>
          <Picture source={icon} resizeMode="contain" style={styles.icon} />
          <AppText style={[bodyMedium, styles.title]}>{translationFn(title)}</AppText>
          <AppText style={subHeadlineBold}>{value}</AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  overview: { marginHorizontal: 16, marginBottom: 24, gap: 16, overflow: 'hidden' },
  tabs: { flexDirection: 'row', gap: 4 },
  tab: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 22 },
  cards: { flexDirection: 'row', gap: GAP },
  card: { paddingHorizontal: 16, paddingVertical: 8, borderWidth: 1, borderRadius: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  icon: { width: 28, height: 28 },
  title: { flex: 1 },
});
