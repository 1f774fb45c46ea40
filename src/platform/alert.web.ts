/*
 * Draws an alert with the shared browser dialog, loaded at the first call. Each button travels as
 * its index in text form, and the answer leads back to that button's onPress.
 */
import type { AlertButton } from 'react-native';

const tones = { default: 'main', cancel: undefined, destructive: 'danger' } as const;

async function show(title: string, message: string | undefined, buttons: AlertButton[]) {
  const { ask } = await import('./browserDialog');
  const quiet = buttons.findIndex(({ style }) => style === 'cancel');
  // A single button is also what Escape chooses, whatever its style. With several, only a cancel
  // button is; without one, findIndex gives -1 and Escape does nothing.
  const escape = buttons.length === 1 ? 0 : quiet;
  const { choice } = await ask({
    testID: 'alert',
    place: 'middle',
    title,
    text: message,
    buttons: buttons.map(({ text, style = 'default' }, index) => ({
      choice: String(index),
      label: text ?? 'OK',
      tone: tones[style],
    })),
    escape: escape < 0 ? undefined : String(escape),
  });
  // Choice '1' runs the handler of buttons[1], after the dialog has faded out.
  buttons[Number(choice)].onPress?.();
}

/**
 * An empty list counts like a missing one, since a dialog without buttons could not be closed.
 */
export const alert = (title: string, message?: string, buttons?: AlertButton[]): void =>
  void show(title, message, buttons?.length ? buttons : [{ text: 'OK' }]);
