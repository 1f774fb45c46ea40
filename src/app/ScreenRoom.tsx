import type { ReactNode } from 'react';
import type { Route } from '@/core/navigation/stack';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { useTopLayer, useTopScreen } from '@/widgets/layers/topLayer';

type Props = { route: Route; children: ReactNode };

/** Gives way to the keyboard, unless what is typed in lies above: another screen or a sheet. */
export function ScreenRoom({ route, children }: Props) {
  const isOnTop = useTopScreen() === route.key;
  const isFree = useTopLayer() === undefined;
  return <KeyboardRoom isFree={isOnTop && isFree}>{children}</KeyboardRoom>;
}
