/*
 * Draws the top bar of a game's pages: back button, title, an optional mute button, and at the end
 * either a buy button or the player's balance. What concerns the game comes in through props, and
 * its presses go back out through callbacks. The balance is the exception: it is read from the
 * store and refreshed from here.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { navigation } from '@/core/navigation/navigation';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { NamedCount } from '@/widgets/NamedCount';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  gameName?: string;
  /**
   * `GamePage` sets a default before it spreads the game's own header props, so a colour given
   * there wins.
   */
  headerColor?: string;
  showMuteIcon?: boolean;
  /**
   * The bar keeps no mute state of its own: it shows this value and leaves the change to
   * `changeMute`. The icon shows the present state while the label names what a press will do, so
   * `mute` gives the crossed-out speaker with the label for unmuting.
   */
  mute?: boolean;
  changeMute?: () => void;
  /** In place of the balance: for games that sell their levels. */
  showSetBuyButton?: boolean;
  setType?: string;
  onClickBuy?: () => void;
};

/** The `head` of a game's pages. Its words are white: they need a dark ground. */
export function PracticeGamesHeader(props: Props) {
  const { gameName, headerColor, showMuteIcon, mute, changeMute } = props;
  const { showSetBuyButton, setType, onClickBuy } = props;
  const white = useColors().nonAdaptableLightText;
  // Both are added as padding, so the bar's background colour also fills the room above and below
  // its row.
  const { top, bottom } = usePageRoom();
  const { translationFn } = useCustomTranslation();
  // Without a user there is no balance to show, and as `ZelkBalance` is then not mounted, it asks
  // for no refresh either. A game that sells its sets shows the buy button instead, to players and
  // visitors alike.
  const isPlayer = useUser() !== undefined;
  return (
    <View
      style={[styles.bar, { paddingTop: top, paddingBottom: bottom, backgroundColor: headerColor }]}
    >
      <ImageButton
        testID="topBar.back"
        label={translationFn(textKeys.goBack)}
        imageSource={<Icon name="arrowBack" />}
        iconSizePercent={60}
        tintColor={white}
        onPress={() => navigation.pop()}
      />
      <AppText role="heading" numberOfLines={1} style={[styles.title, { color: white }]}>
        {gameName}
      </AppText>
      {showMuteIcon ? (
        <ImageButton
          testID="header.mute"
          label={translationFn(mute ? textKeys.unmute : textKeys.mute)}
          imageSource={<Icon name={mute ? 'volumeOff' : 'volumeUp'} />}
          iconSizePercent={60}
          tintColor={white}
          onPress={changeMute}
        />
      ) : null}
      {showSetBuyButton ? <SetBuyButton setType={setType} onPress={onClickBuy} /> : null}
      {isPlayer && !showSetBuyButton ? <ZelkBalance /> : null}
    </View>
  );
}

type SetBuyButtonProps = { setType?: string; onPress?: () => void };

function SetBuyButton({ setType, onPress }: SetBuyButtonProps) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // The two ends of the gradient, looked up by the exact `setType`.
  const grounds: Record<string, string[]> = {
    fastest_finger_first: ['#000845', '#2560D4'],
    kaun_banega_crorepati: ['#884ea2', '#41075e'],
  };
  // A missing or unlisted type falls back to the theme's two browns, so a new type works without
  // an entry.
  const ground = grounds[setType ?? ''] ?? [colors.shadesGoldenBrown, colors.shadesDarkCoffee];
  const white = colors.nonAdaptableLightText;
  return (
    <Tappable testID="header.buySets" onPress={onPress} hitSlop={6}>
      <GradientBackground
        colors={ground}
        borderRadius={18}
        style={[styles.buy, { borderColor: white }]}
      >
        <AppText style={[textStyles(colors).captionBold, { color: white }]}>
          {translationFn(textKeys.buyMoreSets)}
        </AppText>
      </GradientBackground>
    </Tappable>
  );
}

function ZelkBalance() {
  const colors = useColors();
  // Selecting just this amount ties the component to the one value it draws.
  const zelks = useSlice(generalSlice, (state) => state.zelkAmount);
  // The promise is dropped, since the new amount is not taken from its result: the number here
  // changes only when the store does.
  useOnVisit(() => void refreshZelkAmounts());
  // At 0 the coin stands alone. The comparison with 0 matters: `zelks && …` would hand a bare 0 to
  // the `View`, and React Native does not allow text outside a text component.
  return (
    <View testID="header.zelks" style={styles.balance}>
      <Picture source={generalImages.icCoin3d} style={styles.coin} />
      {zelks > 0 ? (
        <NamedCount
          name={textKeys.zelks}
          style={[textStyles(colors).bodyBold, { color: colors.nonAdaptableLightText }]}
        >
          {zelks}
        </NamedCount>
      ) : null}
    </View>
  );
}

/**
 * The title's `flex: 1` takes the spare width and so pushes the buttons and the balance to the end
 * of the bar. The buy button and the balance share a height of 36, which with a radius of 18 gives
 * fully rounded ends.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: 12,
    paddingEnd: 16,
  },
  title: { flex: 1, fontFamily: 'Urbanist-Bold', fontSize: 20 },
  buy: { height: 36, justifyContent: 'center', paddingHorizontal: 14, borderWidth: 1 },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingStart: 6,
    paddingEnd: 12,
    borderRadius: 18,
    backgroundColor: 'rgba(128, 128, 128, 0.35)',
  },
  coin: { width: 26, height: 26 },
});
