import { appConfig } from '@/core/config/appConfig';
import { appState, type UserInfo } from './appState';

/** How every connection to the service names its player and its device. */
export function socketOptions({ userId, name, token }: UserInfo) {
  const { deviceId, userAgent } = appState.get();
  const { source } = appConfig;
  return {
    transports: ['websocket'],
    // Each has a connection of its own.
    forceNew: true,
    auth: { userId, userName: name, token, deviceId, source },
    extraHeaders: { 'User-Agent': userAgent || source },
  };
}
