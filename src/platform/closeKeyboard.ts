import { TextInput, type HostInstance } from 'react-native';

/** For what opens over a page: it would lie behind the keyboard. */
export function closeKeyboard(): void {
  const field = TextInput.State.currentlyFocusedInput() as HostInstance | null;
  // React Native still names the last one when that has gone.
  if (field?.isConnected) field.blur();
}
