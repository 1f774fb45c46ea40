import { useEffect, useRef } from 'react';
import { BottomSheet } from '@/widgets/BottomSheet';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import type { SetType } from '../services/families';
import { SetShop } from './setPurchase/SetShop';

type Props = {
  type?: SetType;
  /**
   * Told where the sheet stands: 0 while it shows; once it is gone, 1 when a set was bought and -1 when
   * none was.
   */
  onPurchaseBottomSheetClose?: (index: number) => void;
};

/** Sells sets of questions. It opens when it is drawn, and closes by its own buttons only. */
export function PrepareSetPurchaseBottomSheet(props: Props) {
  const { type = 'kaun_banega_crorepati', onPurchaseBottomSheetClose } = props;
  const sheet = useBottomSheetRef();
  const isBought = useRef(false);
  useEffect(() => sheet.present(), [sheet]);
  return (
    <BottomSheet
      bottomSheetRef={sheet}
      enableManualClose
      onChange={(index) => onPurchaseBottomSheetClose?.(index < 0 && isBought.current ? 1 : index)}
    >
      <SetShop
        type={type}
        onBought={() => {
          isBought.current = true;
        }}
        onClose={sheet.close}
      />
    </BottomSheet>
  );
}
