import type { AccessibilityActionEvent, ViewProps } from 'react-native';

/** Moves something by so many steps: up or on above 0, down or back below. */
export type TakeSteps = (count: number) => void;

/** For something that a finger drags: with these a screen reader or a keyboard moves it too. */
export const stepProps = (takeSteps: TakeSteps): ViewProps => ({
  accessible: true,
  role: 'slider',
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    takeSteps(nativeEvent.actionName === 'increment' ? 1 : -1),
});
