/*
 * Holds the state of the balances screen and turns what the player does there into state changes,
 * navigation and analytics events. The open tab decides which transactions are requested, which
 * list 'view all' leads to and what the UI draws. The screen has a single bottom sheet, so its
 * content is kept here as `sheetKind` next to the ref that presents it.
 */
import { useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useRoute, useScreenData } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { useBalances } from '../../parts/useBalances';
import type { Currency } from '../../rules/handleTransactions';
import { BalancesAndHistoryUI } from './BalancesAndHistoryUI';
import type { SheetKind } from './RenderBottomSheet';
import { useRecentTransactions } from './useRecentTransactions';

const events = mixpanelEvents.balancesAndHistory;

/**
 * `satisfies` makes the compiler demand an event for each currency, and the same holds for each
 * sheet kind below.
 */
const tabEvents = {
  zelks: events.BALANCES_AND_HISTORY_ZELKS_CLICK,
  wallet: events.BALANCES_AND_HISTORY_WALLET_CLICK,
} satisfies Record<Currency, string>;

const sheetEvents = {
  buyZelks: events.BALANCES_AND_HISTORY_BUY_ZELKS_CLICK,
  transferZelks: events.BALANCES_AND_HISTORY_TRANSFER_ZELKS_CLICK,
  withdrawMoney: events.BALANCES_AND_HISTORY_WITHDRAW_MONEY_CLICK,
  emailVerification: events.BALANCES_AND_HISTORY_VERIFY_EMAIL_CLICK,
  mobileNumberVerification: events.BALANCES_AND_HISTORY_VERIFY_MOBILE_NUMBER_CLICK,
  knowMoreZelks: events.BALANCES_AND_HISTORY_KNOW_MORE_ZELKS_CLICK,
  promotionalZelks: events.BALANCES_AND_HISTORY_PROMOTIONAL_ZELKS_CLICK,
} satisfies Record<SheetKind, string>;

/** The tab that the opener has asked for, until the player presses one. */
function useTab() {
  const { flow: wanted = 'zelks' } = useScreenData(routes.balancesAndHistory);
  // The choice is stored with the request it was made under. If the screen was opened for 'zelks'
  // and the request then becomes 'wallet', the stored 'zelks' no longer matches and 'wallet' is
  // returned in that same render, without an effect.
  const [chosen, setChosen] = useState({ wanted, flow: wanted });
  const choose = (flow: Currency) => setChosen({ wanted, flow });
  return [chosen.wanted === wanted ? chosen.flow : wanted, choose] as const;
}

/** The two balances of the player, what moves them, and where they come from. */
export function BalancesAndHistoryController() {
  const route = useRoute();
  const [flow, chooseTab] = useTab();
  const balances = useBalances();
  const transactions = useRecentTransactions(
    flow,
    flow === 'zelks' ? balances.zelk : balances.wallet,
  );
  const bottomSheetModalRef = useBottomSheetRef();
  // Only a valid start value: `openBottomSheet` sets the kind before it presents the sheet.
  const [sheetKind, setSheetKind] = useState<SheetKind>('knowMoreZelks');
  // In these events `flow` is the name of the route and not the currency. The currency of the open
  // tab travels as `flowType` where it is needed.
  const track = (event: string, properties = {}) =>
    analytics.trackEvent(event, { flow: route.name, ...properties });

  return (
    <BalancesAndHistoryUI
      balances={balances}
      flow={flow}
      transactions={transactions}
      onFlowChange={(next) => {
        // A press on the open tab changes nothing and is not counted.
        if (next === flow) return;
        chooseTab(next);
        track(tabEvents[next]);
      }}
      onInTotalInfoPress={() => track(events.BALANCES_AND_HISTORY_ZELKS_IN_TOTAL_INFO_CLICK)}
      goToViewAllController={() => {
        navigateToComponent(routes.viewAllBalancesAndHistory, { flow });
        track(events.BALANCES_AND_HISTORY_VIEW_ALL_TRANSACTIONS_CLICK, { flowType: flow });
      }}
      onUseZelks={() => {
        navigateToComponent(routes.prizedQuizzesList);
        track(events.BALANCES_AND_HISTORY_PROMOTIONAL_ZELKS_USE_ZELKS_CLICK);
      }}
      bottomSheetModalRef={bottomSheetModalRef}
      sheetKind={sheetKind}
      openBottomSheet={(kind) => {
        // This also runs while the sheet is already open, when a finished verification returns to
        // the withdrawal form. That return sends the withdrawal event as well.
        setSheetKind(kind);
        bottomSheetModalRef.present();
        track(sheetEvents[kind]);
      }}
      onBackPress={() => navigation.pop()}
    />
  );
}
