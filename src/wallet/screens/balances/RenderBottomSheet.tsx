/*
 * Chooses what the screen's bottom sheet contains. The parent owns `sheetKind` and the ref; this
 * code maps the kind to a component and hands it the parts of the props it works with. Content can
 * ask for another kind through `openBottomSheet`, which is how the withdrawal form and the two
 * verifications lead to one another.
 */
import { VerifyEmailBottomSheetUI } from '@/identity/parts/VerifyEmailBottomSheetUI';
import { VerifyMobileNumberBottomSheetUI } from '@/identity/parts/VerifyMobileNumberBottomSheetUI';
import { BottomSheet } from '@/widgets/BottomSheet';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import type { Balances } from '../../parts/useBalances';
import { BuyZelksBottomSheetUI } from './sheets/BuyZelksBottomSheetUI';
import { KnowMoreZelksBottomSheetUI } from './sheets/KnowMoreZelksBottomSheetUI';
import { PromotionalZelksBottomSheetUI } from './sheets/PromotionalZelksBottomSheetUI';
import { TransferZelksBottomSheetUI } from './sheets/TransferZelksBottomSheetUI';
import { WithdrawMoneyBottomSheetUI } from './sheets/WithdrawMoneyBottomSheetUI';

/**
 * A kind added here also needs an event in the controller's `sheetEvents` and a case in the switch
 * below.
 */
export type SheetKind =
  | 'buyZelks'
  | 'transferZelks'
  | 'withdrawMoney'
  | 'emailVerification'
  | 'mobileNumberVerification'
  | 'knowMoreZelks'
  | 'promotionalZelks';

type Props = {
  balances: Balances;
  bottomSheetModalRef: BottomSheetRef;
  sheetKind: SheetKind;
  openBottomSheet: (kind: SheetKind) => void;
};

/** The screen has one sheet, whose content changes with `sheetKind`. */
export function RenderBottomSheet(props: Props) {
  return (
    <BottomSheet
      bottomSheetRef={props.bottomSheetModalRef}
      scrollsItself={props.sheetKind === 'promotionalZelks'}
    >
      {prepareBottomSheetContent(props)}
    </BottomSheet>
  );
}

/**
 * A plain function and not a component, so its result sits directly inside `BottomSheet`. Each
 * kind returns a different component type, so a change of kind unmounts the old content and its
 * state is lost. `props` keeps the balances and the ref.
 */
function prepareBottomSheetContent({ sheetKind, openBottomSheet, ...props }: Props) {
  const { bottomSheetModalRef: sheet } = props;
  // A player who verifies something here has come to withdraw money: they go back to that form.
  const backToMoney = { ...sheet, close: () => openBottomSheet('withdrawMoney') };
  switch (sheetKind) {
    case 'buyZelks':
      return <BuyZelksBottomSheetUI {...props} />;
    case 'transferZelks':
      return <TransferZelksBottomSheetUI {...props} />;
    case 'withdrawMoney':
      return <WithdrawMoneyBottomSheetUI {...props} openBottomSheet={openBottomSheet} />;
    case 'emailVerification':
      // When this content calls `close`, the withdrawal form replaces it and the sheet is not
      // dismissed. The other members of the ref are passed on as they are.
      return <VerifyEmailBottomSheetUI bottomSheetModalRef={backToMoney} />;
    case 'mobileNumberVerification':
      return <VerifyMobileNumberBottomSheetUI bottomSheetModalRef={backToMoney} />;
    case 'knowMoreZelks':
      return <KnowMoreZelksBottomSheetUI bottomSheetModalRef={sheet} />;
    case 'promotionalZelks':
      return <PromotionalZelksBottomSheetUI balances={props.balances} />;
  }
}
