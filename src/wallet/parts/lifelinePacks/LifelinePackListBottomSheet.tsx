import { useEffect } from 'react';
import { BottomSheet } from '@/widgets/BottomSheet';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { LifelinePacks } from './LifelinePacks';

type Props = {
  /** Told where the sheet stands: 0 or more while it shows, -1 once it is gone. */
  onPurchaseBottomSheetClose?: (index: number) => void;
  /** The screen below says already what the packs are. */
  isLifelineIntroductionDetailRoute?: boolean;
};

/** Sells lifelines by the pack. It opens when it is drawn, and closes by its own buttons only. */
export function LifelinePackListBottomSheet(props: Props) {
  const { onPurchaseBottomSheetClose, isLifelineIntroductionDetailRoute = false } = props;
  const sheet = useBottomSheetRef();
  useEffect(() => sheet.present(), [sheet]);
  return (
    <BottomSheet bottomSheetRef={sheet} enableManualClose onChange={onPurchaseBottomSheetClose}>
      <LifelinePacks hasHeader={!isLifelineIntroductionDetailRoute} onClose={sheet.close} />
    </BottomSheet>
  );
}
