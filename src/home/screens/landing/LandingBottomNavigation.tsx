/*
 * Draws the tab bar at the bottom of the landing, with a mark that slides to the chosen tab. The
 * parent owns the index: a press only reports the position of the tab, and the new index comes
 * back as a prop that changes the colours and moves the mark. The tabs share the width equally,
 * and the mark is placed by the same division, so the two must change together.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { GlidingView } from '@/platform/GlidingView';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Icon } from '@/widgets/Icon';
import { useFoot } from '@/widgets/layers/useFoot';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { Tappable } from '@/widgets/Tappable';
import type { Tab } from './tabs';

/** Without the phone's own bar below it. */
export const NAVIGATION_HEIGHT = 66;

type Props = {
  navigationOptions: readonly Tab[];
  navigationIndex: number;
  onBottomNavSelection: (index: number) => void;
};

/**
 * Memo compares props by identity, so it saves a render only while the parent passes the same list
 * of tabs and the same callback.
 */
export const LandingBottomNavigation = memo(function LandingBottomNavigation(props: Props) {
  const { navigationOptions, navigationIndex, onBottomNavSelection } = props;
  const colors = useColors();
  const styles = navigationStyles(colors);
  // Added to the height of the bar but not to the tabs. With 34 at the bottom the bar is 66 + 34 =
  // 100 high, while icons and labels stay within the upper 66.
  const { bottom } = usePageRoom();
  const { translationFn } = useCustomTranslation();
  return (
    <View
      role="tablist"
      onLayout={useFoot()}
      style={[styles.bar, { height: NAVIGATION_HEIGHT + bottom }]}
    >
      <GradientBackground
        colors={[colors.menuShadow, colors.menuSecondary]}
        direction={90}
        style={StyleSheet.absoluteFill}
      />
      {navigationOptions.map(({ label, icon }, at) => {
        // The index refers to this very list, so the order of the options decides both which tab
        // is lit and what a press reports.
        const isShown = at === navigationIndex;
        const color = isShown ? colors.labelsPrimary : colors.labelsSecondary;
        return (
          <Tappable
            key={label.key}
            role="tab"
            testID={`landing.tab.${label.key}`}
            aria-selected={isShown}
            onPress={() => onBottomNavSelection(at)}
            style={styles.tab}
          >
            <Icon name={icon} color={color} />
            <AppText numberOfLines={1} style={[textStyles(colors).captionSemiBold, { color }]}>
              {translationFn(label)}
            </AppText>
          </Tappable>
        );
      })}
      <Indicator index={navigationIndex} count={navigationOptions.length} />
    </View>
  );
});

/** Slides along under the icons. */
function Indicator({ index, count }: { index: number; count: number }) {
  const styles = navigationStyles(useColors());
  // Assumes that the bar spans the window. With a window of 400 and four tabs, each is 100 wide,
  // and index 2 puts the track at 200, right above the third tab. A change in the number of tabs
  // changes both width and position.
  const width = useWindowDimensions().width / count;
  return (
    <GlidingView x={index * width} ms={200} style={[styles.track, { width }]}>
      <View style={styles.mark} />
    </GlidingView>
  );
}

/**
 * The track lies over the tabs, so it lets touches through; without that it would swallow presses
 * at the top of the chosen tab. Its mark takes 60% of the width and is centred in it.
 */
const navigationStyles = stylesFor((colors) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      overflow: 'hidden',
      flexDirection: 'row',
      borderTopWidth: 1,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.menuTertiary,
    },
    tab: { flex: 1, height: NAVIGATION_HEIGHT, alignItems: 'center', paddingTop: 10, gap: 6 },
    track: { position: 'absolute', top: 0, left: 0, alignItems: 'center', pointerEvents: 'none' },
    mark: {
      width: '60%',
      height: 4,
      borderBottomLeftRadius: 4,
      borderBottomRightRadius: 4,
      backgroundColor: colors.shadesOrange,
    },
  }),
);
