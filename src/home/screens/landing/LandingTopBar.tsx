/*
 * Draws the bar over the top of the landing, with the logo at its start and chips at its end.
 * Whether `useUser` yields a user decides between balances with a bell and the two ways in. Every
 * press, from the logo or a chip, ends in the one `onTopBarActionPress`, told apart by the action
 * it passes. The bar navigates nowhere itself.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { BalanceChips } from '@/wallet/parts/BalanceChips';
import { AppText } from '@/widgets/AppText';
import { BarGround } from '@/widgets/BarGround';
import { Chip } from '@/widgets/Chip';
import { Icon } from '@/widgets/Icon';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { Tappable } from '@/widgets/Tappable';
import { LogoButton } from './LogoButton';
import type { TopBarAction } from './useTopBarPress';

type Props = {
  onTopBarActionPress: (action: TopBarAction) => void;
  hasHintOfTheDay: boolean;
  isHintBehindLogo: boolean;
};

/** Without the phone's own bar above it. */
export const TOP_BAR_HEIGHT = 52;

/** The logo, and what the player owns; a visitor is asked in. */
export const LandingTopBar = memo(function LandingTopBar(props: Props) {
  // `memo` compares the props shallowly, so the handler must keep its identity between renders of
  // the landing, or the bar is drawn again with each of them.
  const { onTopBarActionPress, hasHintOfTheDay, isHintBehindLogo } = props;
  const styles = topBarStyles(useColors());
  // The bar stands outside the `PageRoomContext` that the landing sets for its page, so this is
  // the room without the bars' own heights. The logo's 36 with 8 above and 8 below make up the 52
  // of `TOP_BAR_HEIGHT`; change them together.
  const { top } = usePageRoom();
  const user = useUser();
  return (
    <View style={[styles.bar, { paddingTop: top + 8 }]}>
      <BarGround />
      <LogoButton
        onPress={onTopBarActionPress}
        hasHintOfTheDay={hasHintOfTheDay}
        isHintBehindLogo={isHintBehindLogo}
      />
      <View style={styles.end}>
        {user ? (
          <PlayerChips onPress={onTopBarActionPress} />
        ) : (
          <VisitorChips onPress={onTopBarActionPress} />
        )}
      </View>
    </View>
  );
});

type ChipsProps = { onPress: (action: TopBarAction) => void };

function VisitorChips({ onPress }: ChipsProps) {
  const { translationFn } = useCustomTranslation();
  const { login, signup } = textKeys;
  // The names of the text keys serve as the actions and test ids too, so they cannot be renamed
  // alone. Sign-up comes first because entries keep the order of the literal. `Object.entries`
  // widens the names to string, hence the cast.
  return Object.entries({ signup, login }).map(([action, text]) => (
    <Chip
      key={action}
      testID={`home.${action}`}
      text={translationFn(text)}
      onPress={() => onPress(action as 'login' | 'signup')}
    />
  ));
}

/**
 * The balance chips name their own action; the bell's is fixed here.
 */
const PlayerChips = ({ onPress }: ChipsProps) => (
  <>
    <BalanceChips testID="home" onPress={onPress} />
    <Bell onPress={() => onPress('notification')} />
  </>
);

function Bell({ onPress }: { onPress: () => void }) {
  const colors = useColors();
  const styles = topBarStyles(colors);
  const { translationFn } = useCustomTranslation();
  // `useLandingLaunch` passes the server's count to this slice. At 0 there is no badge, and the
  // empty list drops out of the label when flattened. At 12 the badge shows 9+, while the label
  // still reads out 12.
  const count = useSlice(generalSlice, (state) => state.bellNotificationCount);
  return (
    <Tappable
      testID="home.bell"
      label={[translationFn(textKeys.bellNotifications), count || []].flat().join(' ')}
      hitSlop={10}
      onPress={onPress}
    >
      <Icon name="notifications" />
      {count > 0 ? (
        <View style={styles.badge}>
          <AppText style={[textStyles(colors).caption2Bold, styles.badgeText]}>
            {count > 9 ? '9+' : count}
          </AppText>
        </View>
      ) : null}
    </Tappable>
  );
}

/**
 * The bar is absolute and takes no space in the layout, so pages have to keep clear of it
 * themselves. The badge has a least width only, so that 9+ can widen it while the radius of 9
 * keeps its ends round.
 */
const topBarStyles = stylesFor((colors) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingBottom: 8,
      paddingStart: 24,
      paddingEnd: 20,
    },
    end: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    badge: {
      position: 'absolute',
      top: -6,
      right: -8,
      minWidth: 18,
      height: 18,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 9,
      backgroundColor: colors.shadesRed,
    },
    badgeText: { color: colors.nonAdaptableLightText },
  }),
);
