import { host, nothing } from '../../host';
import type { Answer } from '../../../host';
import { SharedObject } from './createExpo';

class NativeResponse extends SharedObject {
  answer?: Answer;

  get _rawHeaders(): [string, string][] {
    return JSON.parse(this.answer?.headers ?? '[]');
  }
  get status() {
    return this.answer?.status ?? -1;
  }
  get statusText() {
    return '';
  }
  get url() {
    return this.answer?.url ?? '';
  }
  get redirected() {
    return false;
  }
  text = async () => this.answer?.text;
  arrayBuffer = async () => Uint8Array.from(this.answer?.body ?? []).buffer;
}

type Wish = { method: string; headers: [string, string][] };

class NativeRequest extends SharedObject {
  cancel = nothing;

  constructor(private response: NativeResponse) {
    super();
  }

  start(
    url: string,
    { method, headers }: Wish,
    body: Uint8Array<ArrayBuffer> | null,
  ): Promise<void> {
    return new Promise((resolve, reject) => {
      const stop = host.request({ url, method, headers, body }, (answer) => {
        if (!answer) return reject(new Error('The network connection was lost.'));
        this.response.answer = answer;
        resolve();
        this.response.emit('readyForJSFinalization');
      });
      this.cancel = () => {
        stop();
        reject(new Error('Fetch request has been canceled'));
      };
    });
  }
}

export const fetchModule = { NativeRequest, NativeResponse };
