/*
 * Shows the current message of the shared signal, reads it out and hides it after a while.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLifetime } from '@/core/kit/useLifetime';
import { snackbarMessage, snackbarRef } from '@/core/services/snackbarRef';
import { announce } from '@/platform/announce';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { SnackbarBar } from './SnackbarBar';

/**
 * In milliseconds.
 */
const SHOWN_FOR = 3000;

/** The app's short message, above everything else. */
export function Snackbar() {
  const { subscribe, get } = snackbarMessage;
  const shown = useSyncExternalStore(subscribe, get, get);
  const { after } = useLifetime();
  useEffect(() => {
    if (!shown) return;
    // Also when the same is said again.
    announce(shown.message);
    // The effect hangs on the message object, not its text. Its cleanup is what `after` returns,
    // so a message that follows after two seconds does not inherit the one second left.
    return after(SHOWN_FOR, snackbarRef.hideSnackbar);
  }, [shown, after]);
  return shown ? (
    <View style={styles.window}>
      <KeyboardRoom>
        <SnackbarBar {...shown} />
      </KeyboardRoom>
    </View>
  ) : null;
}

/**
 * The window covers the screen but takes no touches itself.
 */
const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
