import { Platform, type AccessibilityActionEvent, type ViewProps } from 'react-native';

/** Moves something by so many steps: up or on above 0, down or back below. With 0 it is chosen where it is. */
export type TakeSteps = (count: number) => void;

const usual: Readonly<Record<string, number>> = { activate: 0, increment: 1, decrement: -1 };

/**
 * For something that a finger drags: with these a screen reader or a keyboard moves it too. `leaps` are so many steps
 * at once, for a long way: the player hears by how much that changes the number, of which a step is `stepSize`.
 */
export const stepProps = (
  takeSteps: TakeSteps,
  leaps: readonly number[] = [],
  stepSize = 1,
): ViewProps => ({
  accessible: true,
  // An iPhone knows no `slider`.
  accessibilityRole: 'adjustable',
  accessibilityActions: [
    // An iPhone has these by itself, and would offer them twice.
    ...(Platform.OS === 'ios' ? [] : Object.keys(usual).map((name) => ({ name }))),
    ...leaps
      .map((count) => count * stepSize)
      .flatMap((size) => [`+${size}`, `-${size}`])
      .map((name) => ({ name, label: name })),
  ],
  onAccessibilityAction: ({ nativeEvent: { actionName } }: AccessibilityActionEvent) =>
    takeSteps(usual[actionName] ?? Number(actionName) / stepSize),
  // Else a press would be a finger on its middle.
  onAccessibilityTap: () => takeSteps(0),
});
