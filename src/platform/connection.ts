import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { AppState } from 'react-native';

const listeners = new Set<() => void>();
const tell = () => [...listeners].forEach((listener) => listener());

let isOnline: boolean | undefined;

/** Both systems tell the same state again and again: only its return counts. */
function takeNetwork({ isInternetReachable }: NetworkState) {
  const isBack = isOnline === false && isInternetReachable;
  isOnline = isInternetReachable;
  if (isBack) tell();
}

let isFollowing = false;

function follow() {
  if (isFollowing) return;
  isFollowing = true;
  AppState.addEventListener('change', (state) => state === 'active' && tell());
  addNetworkStateListener(takeNetwork);
  // Android says nothing while there is no network from the first.
  getNetworkStateAsync()
    .then(takeNetwork)
    .catch(() => undefined);
}

export const connection = {
  /** A good moment to try again what found no answer: the player or the network is back. */
  onReturn(listener: () => void): () => void {
    follow();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
