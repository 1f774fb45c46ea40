/*
 * Lays out the balances screen: a list of recent transactions whose header carries the tabs, the
 * cards and the link to the full list, plus a popup and a bottom sheet. Data and handlers come
 * from the controller in one props object, which is spread to the children so that each takes what
 * it needs. The one piece of state kept here is whether the breakdown popup is visible.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Transaction } from '@/core/services/records/money';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import type { EndlessPages } from '@/widgets/EndlessList';
import { Page } from '@/widgets/page/Page';
import { TextLink } from '@/widgets/TextLink';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { RecentTransactionView } from '../../parts/transactions/RecentTransactionView';
import type { Balances } from '../../parts/useBalances';
import type { Currency } from '../../rules/handleTransactions';
import { BalanceTabs } from './BalanceTabs';
import { RenderBottomSheet, type SheetKind } from './RenderBottomSheet';
import { TopSectionCards } from './TopSectionCards';
import { ZelksBalanceModal } from './ZelksBalanceModal';

/**
 * The contract between the controller and this screen. `BalanceTabs` and `TopSectionCards` pick
 * their own props from it, so renaming a field here reaches them too.
 */
export type BalancesProps = {
  balances: Balances;
  /** The balance whose tab is open. */
  flow: Currency;
  transactions: EndlessPages<Transaction>;
  onFlowChange: (flow: Currency) => void;
  onInTotalInfoPress: () => void;
  goToViewAllController: () => void;
  onUseZelks: () => void;
  bottomSheetModalRef: BottomSheetRef;
  sheetKind: SheetKind;
  openBottomSheet: (kind: SheetKind) => void;
  onBackPress: () => void;
};

export function BalancesAndHistoryUI(props: BalancesProps) {
  const { balances, flow, transactions, onInTotalInfoPress, onBackPress } = props;
  const { translationFn } = useCustomTranslation();
  const [isBreakdownShown, setIsBreakdownShown] = useState(false);
  // Opening the breakdown does two things: it shows the popup, which is local, and tells the
  // controller, which tracks the press. Closing it is not reported.
  const showBreakdown = () => {
    setIsBreakdownShown(true);
    onInTotalInfoPress();
  };
  // The popup and the sheet are siblings of the list and stay in the tree while hidden. Their
  // visibility is driven by `isVisible` and by the sheet's ref.
  return (
    <Page testID="balances" bar={{ title: translationFn(textKeys.balanceAndHistory), onBackPress }}>
      <RecentTransactionView
        testID="balances.list"
        flow={flow}
        pages={transactions}
        header={<Header {...props} showBreakdown={showBreakdown} />}
      />
      <ZelksBalanceModal
        balances={balances}
        isVisible={isBreakdownShown}
        onClose={() => setIsBreakdownShown(false)}
      />
      <RenderBottomSheet {...props} />
    </Page>
  );
}

/**
 * Receives all the screen's props and `showBreakdown`, which the info button in the Zelks tab
 * calls.
 */
function Header(props: BalancesProps & { showBreakdown: () => void }) {
  const { translationFn } = useCustomTranslation();
  // `useColors()` is called within the JSX below. That keeps to the rules of hooks because the
  // heading is drawn on each render; putting it behind a condition would change the order of the
  // hooks.
  return (
    <View style={styles.header}>
      <BalanceTabs {...props} />
      <TopSectionCards {...props} />
      <View style={styles.line}>
        <AppText role="heading" style={textStyles(useColors()).headlineBold}>
          {translationFn(textKeys.recentTransactions)}
        </AppText>
        <TextLink
          testID="balances.viewAll"
          title={translationFn(textKeys.viewAll)}
          onPress={props.goToViewAllController}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { ...column, gap: 24, paddingHorizontal: 16 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 8,
  },
});
