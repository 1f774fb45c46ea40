import { emit } from '../../callables';
import { host } from '../../host';
import { listeners, type PackageFake } from '../../modules';
import type { Socket } from '../../../host';

const open = new Map<number, Socket>();

export const sockets: PackageFake = {
  modules: {
    WebSocketModule: {
      ...listeners,
      connect(
        url: string,
        _protocols: string[] | null,
        { headers = {} }: { headers?: Record<string, string> },
        id: number,
      ) {
        const request = { url, headers: Object.entries(headers) };
        const socket = host.connect(request, {
          opened: () => emit('websocketOpen', { id, protocol: '' }),
          message: (data) => emit('websocketMessage', { id, type: 'text', data }),
          closed: (code, reason) => emit('websocketClosed', { id, code, reason }),
          failed: (message) => emit('websocketFailed', { id, message }),
        });
        open.set(id, socket);
      },
      send: (text: string, id: number) => open.get(id)?.send(text),
      close: (_code: number, _reason: string, id: number) => open.get(id)?.close(),
    },
    // Only XMLHttpRequest would use it: `fetch` is Expo's.
    Networking: listeners,
  },
};
