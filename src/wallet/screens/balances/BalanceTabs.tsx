/*
 * Draws the wallet and the Zelks balance side by side as two tabs, one of which is selected.
 * Nothing is stored here: `flow` comes down from the parent and decides the look, and a press goes
 * up through `onFlowChange`, so a tab changes only once the parent passes a new `flow`.
 * `BalanceTabs` prepares the text and colours of both tabs, and `BalanceTab` draws either of them
 * from its props alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatNumber } from '@/core/kit/money';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { ShadowCard } from '@/widgets/ShadowCard';
import { Tappable } from '@/widgets/Tappable';
import type { Currency } from '../../rules/handleTransactions';
import type { BalancesProps } from './BalancesAndHistoryUI';

type Props = Pick<BalancesProps, 'balances' | 'flow' | 'onFlowChange'> & {
  showBreakdown: () => void;
};

/** In place of a balance that the service has not told yet. */
const UNKNOWN = '–';

/** The two balances, each the tab of its list. */
export function BalanceTabs({ balances, flow, onFlowChange, showBreakdown }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const { wallet, zelk, isWalletKnown, isZelkKnown } = balances;
  // Gives both tabs the same wiring. With `flow` at 'zelks', `tab('wallet')` has `isSelected`
  // false and its press asks for 'wallet'. A press on the tab that is already open is reported
  // too; the controller ignores it.
  const tab = (kind: Currency) => ({
    kind,
    isSelected: flow === kind,
    onPress: () => onFlowChange(kind),
  });
  // The unknown case is tested before the amount, so a balance that has not arrived shows the dash
  // and not a zero. A known wallet of 0 shows a bare '0', while 250 shows the rupee sign and the
  // formatted number. The info button belongs to the Zelks tab and works only while that tab is
  // open; before that it is disabled and tinted as secondary.
  return (
    <View role="tablist" style={balanceTabsStyles(colors).row}>
      <BalanceTab
        {...tab('wallet')}
        caption={translationFn(textKeys.walletBalance)}
        amount={!isWalletKnown ? UNKNOWN : wallet ? `₹${formatNumber(wallet)}` : '0'}
        picture={generalImages.icWallet}
        fill={colors.shadesBlueViolet}
        ink={colors.nonAdaptableLightText}
      />
      <BalanceTab
        {...tab('zelks')}
        caption={translationFn(textKeys.zelksBalance)}
        amount={isZelkKnown ? formatNumber(zelk) : UNKNOWN}
        unit={translationFn(textKeys.inTotal)}
        picture={generalImages.icCoin3d}
        fill={colors.shadesOrange}
        ink={colors.nonAdaptableDarkText}
      >
        <ImageButton
          testID="balances.inTotal"
          label={translationFn(textKeys.zelksBalance)}
          imageSource={<Icon name="info" />}
          tintColor={flow === 'zelks' ? colors.nonAdaptableDarkText : colors.iconsSecondary}
          buttonSize={28}
          iconSizePercent={65}
          disabled={flow !== 'zelks'}
          onPress={showBreakdown}
        />
      </BalanceTab>
    </View>
  );
}

type TabProps = {
  kind: Currency;
  isSelected: boolean;
  onPress: () => void;
  caption: string;
  /**
   * Finished text and not a number, so that the dash can take its place.
   */
  amount: string;
  /** A few words below the amount. */
  unit?: string;
  picture: ImageSourcePropType;
  /** Ground and text colour while the tab is selected. */
  fill: string;
  ink: string;
  /** A button in the tab's corner. */
  children?: ReactNode;
};

/**
 * `children` are placed beside the `Tappable` and not inside it. The corner button lies over the
 * tab and has its own press, so asking for the breakdown does not also count as choosing the tab.
 */
function BalanceTab(props: TabProps) {
  const { kind, isSelected, onPress, caption, amount, unit, picture, fill, children } = props;
  const colors = useColors();
  const styles = balanceTabsStyles(colors);
  const text = textStyles(colors);
  // False while the tab is not selected, which a style array skips. It stands last in those arrays
  // so that its colour wins over the one of the text style.
  const ink = isSelected && { color: props.ink };
  const card = (
    <View style={[styles.card, isSelected && { borderColor: fill, backgroundColor: fill }]}>
      <Tappable
        role="tab"
        aria-selected={isSelected}
        testID={`balances.${kind}`}
        onPress={onPress}
        style={styles.press}
      >
        <AppText style={[text.bodyMedium, ink]}>{caption}</AppText>
        <AppText testID={`balances.${kind}.amount`} style={[text.largeHeadlineExtraBold, ink]}>
          {amount}
        </AppText>
        {unit ? <AppText style={[text.captionMedium, ink]}>{unit}</AppText> : null}
        <Picture source={picture} style={styles.picture} />
      </Tappable>
      {children ? <View style={styles.button}>{children}</View> : null}
    </View>
  );
  // The `ShadowCard` stays in both states and only its props change. Leaving it out for the
  // selected tab would change the element tree and make React mount the card anew on each switch.
  return (
    <ShadowCard
      shadowSize={isSelected ? 0 : 2}
      shadowColor={isSelected ? undefined : colors.separatorNonOpaque}
      style={styles.tab}
    >
      {card}
    </ShadowCard>
  );
}

const balanceTabsStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: 12 },
    tab: { flex: 1 },
    card: {
      minHeight: 104,
      borderRadius: 16,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    press: { flex: 1, gap: 2, padding: 12 },
    picture: { position: 'absolute', right: 10, bottom: 10, width: 35, height: 35 },
    button: { position: 'absolute', top: 6, right: 6 },
  }),
);
