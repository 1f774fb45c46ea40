import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BarGround } from '@/widgets/BarGround';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { LogoButton } from './LogoButton';
import type { TopBarAction } from './useTopBarPress';

type Props = {
  onTopBarActionPress: (action: TopBarAction) => void;
  hasHintOfTheDay: boolean;
  isHintBehindLogo: boolean;
};

/** The logo, and what the player owns; a visitor is asked in. */
export const LandingTopBar = memo(function LandingTopBar(props: Props) {
  const { onTopBarActionPress, hasHintOfTheDay, isHintBehindLogo } = props;
  const styles = topBarStyles(useColors());
  const { top } = useInsets();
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
  return Object.entries({ signup, login }).map(([action, text]) => (
    <Chip
      key={action}
      testID={`home.${action}`}
      text={translationFn(text)}
      onPress={() => onPress(action as 'login' | 'signup')}
    />
  ));
}

/** An amount that could not be read is not 0. */
const UNKNOWN = '–';

function PlayerChips({ onPress }: ChipsProps) {
  const { zelks, rupees } = useSlice(generalSlice, (state) => ({
    zelks: state.isZelkAmountKnown ? String(state.zelkAmount) : UNKNOWN,
    rupees: state.isWalletAmountKnown ? `₹${state.walletAmount}` : UNKNOWN,
  }));
  return (
    <>
      <Chip
        testID="home.zelks"
        icon={<Picture source={generalImages.icZelk} style={pictureStyles.zelk} />}
        text={zelks}
        onPress={() => onPress('zelk')}
      />
      <Chip
        testID="home.wallet"
        icon={<Picture source={generalImages.icWallet} style={pictureStyles.wallet} />}
        text={rupees}
        onPress={() => onPress('wallet')}
      />
      <Bell onPress={() => onPress('notification')} />
    </>
  );
}

type ChipProps = { text: string; icon?: ReactNode; onPress: () => void; testID: string };

function Chip({ text, icon, onPress, testID }: ChipProps) {
  const colors = useColors();
  const styles = topBarStyles(colors);
  return (
    <Tappable
      testID={testID}
      hitSlop={7}
      onPress={onPress}
      style={[styles.chip, Boolean(icon) && styles.owned]}
    >
      {icon}
      <AppText style={textStyles(colors).bodyBold}>{text}</AppText>
    </Tappable>
  );
}

function Bell({ onPress }: { onPress: () => void }) {
  const colors = useColors();
  const styles = topBarStyles(colors);
  const { translationFn } = useCustomTranslation();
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

const pictureStyles = StyleSheet.create({
  // They overhang the chip's start.
  zelk: { position: 'absolute', left: -8, width: 34, height: 34 },
  wallet: { position: 'absolute', left: -6, width: 30, height: 30 },
});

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
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: 50,
      height: 30,
      paddingHorizontal: 14,
      borderRadius: 20,
      backgroundColor: colors.fillTertiary,
    },
    owned: { justifyContent: 'flex-end', paddingStart: 32, paddingEnd: 10 },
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
