import { useSyncExternalStore, type ComponentType } from 'react';
import { LatePart } from './LatePart';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';

type Props<Given extends object> = {
  name: string;
  load: () => Promise<ComponentType<Given>>;
  sheet: BottomSheetRef;
  /** The props of what is loaded, if it has any. It draws the `BottomSheet` itself. */
  given?: Given;
};

/** A sheet whose code is read when it first opens. */
export function LateSheet<Given extends object>({ sheet, ...part }: Props<Given>) {
  const { subscribe, get } = sheet.phase;
  const isOpen = useSyncExternalStore(subscribe, get, get) !== 'closed';
  return <LatePart {...part} isNeeded={isOpen} />;
}
