/*
 * Receives push messages in the browser over one event stream that all listeners share. The first
 * listener starts the watch on the page's visibility, and the stream opens after a short wait.
 * Each message then goes to the background handler or to the listeners, and the last listener to
 * leave closes the stream.
 */
import { environment } from './environment';

import type { PushMessage } from './pushMessages';
import { storedRandomId } from './storedRandomId';

type Listener = (message: PushMessage) => void;

const listeners = new Set<Listener>();
let backgroundHandler: ((message: PushMessage) => Promise<void>) | undefined;
let stream: EventSource | undefined;

const token = () => storedRandomId('pushToken');

function deliver({ data }: MessageEvent<string>) {
  const message: PushMessage = { data: JSON.parse(data) as Record<string, string> };
  // The handler replaces the listeners only while the page is hidden; with no handler set, they
  // get the message even then.
  if (document.hidden && backgroundHandler) void backgroundHandler(message);
  else listeners.forEach((listener) => listener(message));
}

/** Later than the first screen: it costs the page a connection. */
const WAIT = 1000;

/** The local quiz service sends the messages. Where it does not, this stays silent. */
function connect() {
  // Timers and visibility changes both call this, so it may run many times. The checks keep it to
  // one stream, and a timer that fires after the last listener has left does nothing.
  if (stream || listeners.size === 0 || document.hidden) return;
  stream = new EventSource(`${environment.SOCIAL_BASE_URL}/dev/push/${token()}`);
  stream.onmessage = deliver;
  // Closing also ends the browser's own retries; the next attempt comes when the page is shown
  // again or a listener is added.
  stream.onerror = disconnect;
}

function disconnect() {
  stream?.close();
  stream = undefined;
}

export const pushMessages = {
  getToken: async (): Promise<string> => token(),

  onTokenRefresh: (_listener: (token: string) => void) => () => {},

  onMessage(listener: Listener) {
    if (listeners.size === 0) document.addEventListener('visibilitychange', connect);
    listeners.add(listener);
    setTimeout(connect, WAIT);
    return () => {
      listeners.delete(listener);
      if (listeners.size > 0) return;
      document.removeEventListener('visibilitychange', connect);
      disconnect();
    };
  },

  onOpened: (_listener: Listener) => () => {},
  getInitial: async (): Promise<PushMessage | null> => null,

  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>) {
    backgroundHandler = handler;
  },
};
