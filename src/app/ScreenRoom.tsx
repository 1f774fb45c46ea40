import type { ReactNode } from 'react';
import type { Route } from '@/core/navigation/stack';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { useIsTypedIn, useTopScreen } from '@/widgets/layers/topLayer';

type Props = { route: Route; children: ReactNode };

/** Gives way to the keyboard, unless what is typed in lies above: another screen or a sheet. */
export function ScreenRoom({ route, children }: Props) {
  const isOnTop = useTopScreen() === route.key;
  const isTypedIn = useIsTypedIn();
  return <KeyboardRoom isFree={isOnTop && isTypedIn}>{children}</KeyboardRoom>;
}
