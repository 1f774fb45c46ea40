import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Transaction } from '@/core/services/records/money';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import type { EndlessPages } from '@/widgets/EndlessList';
import { TextLink } from '@/widgets/TextLink';
import { TopBar } from '@/widgets/TopBar';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { RecentTransactionView } from '../../parts/transactions/RecentTransactionView';
import type { Balances } from '../../parts/useBalances';
import type { Currency } from '../../rules/handleTransactions';
import { BalanceTabs } from './BalanceTabs';
import { RenderBottomSheet, type SheetKind } from './RenderBottomSheet';
import { TopSectionCards } from './TopSectionCards';
import { ZelksBalanceModal } from './ZelksBalanceModal';

export type BalancesProps = {
  balances: Balances;
  /** The tab. */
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
  const styles = balancesStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const [isBreakdownShown, setIsBreakdownShown] = useState(false);
  const showBreakdown = () => {
    setIsBreakdownShown(true);
    onInTotalInfoPress();
  };
  return (
    <View testID="balances" style={styles.screen}>
      <TopBar title={translationFn(textKeys.balanceAndHistory)} onBackPress={onBackPress} />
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
    </View>
  );
}

function Header(props: BalancesProps & { showBreakdown: () => void }) {
  const colors = useColors();
  const styles = balancesStyles(colors);
  const { top } = useInsets();
  const { translationFn } = useCustomTranslation();
  return (
    <View style={[styles.header, { paddingTop: 72 + top }]}>
      <BalanceTabs {...props} />
      <TopSectionCards {...props} />
      <View style={styles.line}>
        <AppText role="heading" style={textStyles(colors).headlineBold}>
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

const balancesStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    header: { ...column, gap: 24, paddingHorizontal: 16 },
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
      marginTop: 8,
    },
  }),
);
