/*
 * Shows the set shop in a bottom sheet. The caller owns the ref, and its `close` goes down to the
 * shop as `onClose`, so the shop can shut the sheet without knowing it.
 */
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { BottomSheet } from '@/widgets/BottomSheet';
import type { SetType } from '../services/families';
import { SetShop } from './setPurchase/SetShop';

type Props = { type?: SetType; bottomSheetRef: BottomSheetRef };

/** Sells sets of questions. It closes by its own buttons only. */
export function PrepareSetPurchaseBottomSheet(props: Props) {
  const { type = 'kaun_banega_crorepati', bottomSheetRef } = props;
  return (
    <BottomSheet bottomSheetRef={bottomSheetRef} enableManualClose>
      <SetShop type={type} onClose={bottomSheetRef.close} />
    </BottomSheet>
  );
}
