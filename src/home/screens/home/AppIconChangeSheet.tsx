/*
 * Asks switchAppIcon for a change when the home page is in front and the first launch is done, and
 * presents a sheet if there was one. The kind of change is kept in state and handed to the sheet,
 * whose code is imported separately.
 */
import { useEffect, useState } from 'react';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useIsFocused } from '@/core/navigation/useRoute';
import { LateSheet } from '@/widgets/LateSheet';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { switchAppIcon, type AppIconChange } from '../../services/switchAppIcon';

type Props = { initialLaunchDone: boolean; purchaseProPass: () => void };

/** Looks for a change of the app's icon whenever the page comes to the front, and tells of it. */
export function AppIconChangeSheet({ initialLaunchDone, purchaseProPass }: Props) {
  const bottomSheetModalRef = useBottomSheetRef();
  // Undefined until the first change is found; afterwards it keeps the last one.
  const [bottomSheetModalFlow, setFlow] = useState<AppIconChange>();
  const isFocused = useIsFocused();
  // The flow is set before the sheet is presented, so that the sheet has its texts to show.
  // Without a change both steps are skipped.
  const [check] = useOneAtATime(async () => {
    const change = await switchAppIcon();
    if (!change) return;
    setFlow(change);
    bottomSheetModalRef.present();
  });
  // Runs again when either condition changes, so coming back to the page checks anew and leaving
  // it does nothing.
  useEffect(() => {
    if (isFocused && initialLaunchDone) void check();
  }, [check, initialLaunchDone, isFocused]);
  // The sheet is told to close before the purchase begins, so that it does not stay over what the
  // purchase opens.
  const purchase = useStableCallback(() => {
    bottomSheetModalRef.close();
    purchaseProPass();
  });
  return (
    <LateSheet
      name="app icon sheet"
      load={loadSheet}
      sheet={bottomSheetModalRef}
      given={{ bottomSheetModalRef, bottomSheetModalFlow, purchaseProPass: purchase }}
    />
  );
}

const loadSheet = () =>
  import('./AppIconDynamicChangeBottomSheetUI').then(
    (part) => part.AppIconDynamicChangeBottomSheetUI,
  );
