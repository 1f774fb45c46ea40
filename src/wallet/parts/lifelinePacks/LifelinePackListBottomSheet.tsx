import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { BottomSheet } from '@/widgets/BottomSheet';
import { LifelinePacks } from './LifelinePacks';

type Props = {
  bottomSheetRef: BottomSheetRef;
  /** That screen has the packs' header already, so the sheet leaves it out. */
  isLifelineIntroductionDetailRoute?: boolean;
};

/** Sells lifelines by the pack. It closes by its own buttons only. */
export function LifelinePackListBottomSheet(props: Props) {
  const { bottomSheetRef, isLifelineIntroductionDetailRoute = false } = props;
  return (
    <BottomSheet bottomSheetRef={bottomSheetRef} enableManualClose>
      <LifelinePacks
        hasHeader={!isLifelineIntroductionDetailRoute}
        onClose={bottomSheetRef.close}
      />
    </BottomSheet>
  );
}
