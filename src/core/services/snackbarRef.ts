import { createSignal } from '@/core/kit/createSignal';

export type SnackbarType = 'success' | 'error' | 'warning' | 'default';

export type SnackbarMessage = {
  message: string;
  type: SnackbarType;
  colors?: { background: string; text: string };
};

const types: readonly string[] = ['success', 'error', 'warning', 'default'];

/** The message that the bar shows; a new record for each showing, so that its time starts anew. */
export const snackbarMessage = createSignal<SnackbarMessage | null>(null);

/** The app's one short message bar, for screens and services alike. */
export const snackbarRef = {
  showSnackbar(message: string, type: SnackbarType = 'default') {
    snackbarMessage.set({ message, type: types.includes(type) ? type : 'default' });
  },
  showSnackbarWithColors(message: string, background: string, text: string) {
    const colors = background && text ? { background, text } : undefined;
    snackbarMessage.set({ message, type: 'default', colors });
  },
  hideSnackbar: () => snackbarMessage.set(null),
};
