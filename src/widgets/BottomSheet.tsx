import { useEffect, useRef, useSyncExternalStore, type ReactNode } from 'react';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { SheetContext } from '@/core/navigation/useHasLeft';
import { useLayer } from './layers/useLayer';
import { SheetLayer } from './sheet/SheetLayer';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';

type Props = {
  children: ReactNode;
  bottomSheetRef: BottomSheetRef;
  /** Heights to rest at, in points or percent of the window; else the content's own. */
  snapPoints?: readonly (number | string)[];
  /**
   * The content is a long list, which scrolls by itself: a sheet that scrolled around it would have
   * to draw all of its rows.
   */
  scrollsItself?: boolean;
  /** Only the program closes it, not the player. */
  enableManualClose?: boolean;
  /** Told where the sheet stands: 0 or more while it shows, -1 once it is gone. */
  onChange?: (index: number) => void;
};

const ownHeight: readonly number[] = [];

/** The sheet that rises from the bottom. Its content starts afresh at every opening. */
export function BottomSheet(props: Props) {
  const { children, bottomSheetRef, snapPoints = ownHeight } = props;
  const { enableManualClose = false, scrollsItself = false } = props;
  const { phase } = bottomSheetRef;
  const current = useSyncExternalStore(phase.subscribe, phase.get, phase.get);
  const onChange = useStableCallback((index: number) => props.onChange?.(index));
  const isShown = current !== 'closed';
  const wasShown = useRef(false);
  useEffect(() => {
    if (isShown !== wasShown.current) onChange(isShown ? 0 : -1);
    wasShown.current = isShown;
  }, [isShown, onChange]);
  useLayer(
    isShown ? (
      <SheetLayer
        isLeaving={current === 'leaving'}
        isClosable={!enableManualClose}
        snapPoints={snapPoints}
        scrollsItself={scrollsItself}
        onMove={onChange}
        onClose={bottomSheetRef.close}
        onGone={() => phase.set('closed')}
      >
        <SheetContext key={bottomSheetRef.getOpening()} value={bottomSheetRef}>
          {children}
        </SheetContext>
      </SheetLayer>
    ) : null,
  );
  return null;
}
