import { host, isIOS, soon } from '../../host';
import { EventEmitter } from './createExpo';

const EVENT = 'onNetworkStateChanged';
const DELAY = isIOS ? 1 : 250;

function getState() {
  const { isOnline } = host.settings;
  return { type: isOnline ? 'WIFI' : 'NONE', isConnected: isOnline, isInternetReachable: isOnline };
}

class ExpoNetwork extends EventEmitter {
  getNetworkStateAsync = () => soon(getState());
  /** An iPhone tells at once how things are, Android only of a network that is there. */
  startObserving() {
    if (isIOS || host.settings.isOnline) tellNetwork();
  }
}

export const network = new ExpoNetwork();

/** The network has come or gone. */
export const tellNetwork = (): void =>
  void host.after(DELAY, () => network.emit(EVENT, getState()));
