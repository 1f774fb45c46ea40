import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { AppState } from 'react-native';
import { createReturns } from './createReturns';

let isOnline: boolean | undefined;

export const connection = {
  ...createReturns(({ isInFront, networkIsBack }) => {
    /** Both systems tell the same state again and again: only its return counts. */
    function takeNetwork({ isInternetReachable }: NetworkState) {
      const isBack = isOnline === false && isInternetReachable;
      isOnline = isInternetReachable;
      if (isBack) networkIsBack();
    }
    AppState.addEventListener('change', (state) => isInFront(state === 'active'));
    addNetworkStateListener(takeNetwork);
    // Android says nothing while there is no network from the first.
    getNetworkStateAsync()
      .then(takeNetwork)
      .catch(() => undefined);
  }),

  /** The phone itself knows of no network: nothing can be sent. */
  isOffline: () => isOnline === false,
};
