import { LateSheet } from '@/widgets/LateSheet';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';

/** Says why members cannot register for a quiz in their pause, and offers to end the pause. */
export const PassPausedBottomSheet = (props: { bottomSheetModalRef: BottomSheetRef }) => (
  <LateSheet
    name="paused pass sheet"
    load={loadSheet}
    sheet={props.bottomSheetModalRef}
    given={props}
  />
);

const loadSheet = () => import('./ResumeMembershipUI').then((part) => part.ResumeMembershipSheet);
