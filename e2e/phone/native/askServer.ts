import { host } from './host';

/** Where the service stands for an app that was built without an address. */
const SERVICE = 'http://localhost:8787';

/** What others than the app ask of their own servers, which the local quiz service plays. */
export const askServer = (path: string, body?: object, language = 'en'): Promise<unknown> =>
  new Promise((resolve, reject) =>
    host.request(
      {
        url: `${SERVICE}${path}`,
        method: body ? 'POST' : 'GET',
        headers: [
          ['Content-Type', 'application/json'],
          ['language', language],
        ],
        body: body && JSON.stringify(body),
      },
      (answer) => (answer ? resolve(JSON.parse(answer.text).data) : reject(new Error('No answer'))),
    ),
  );
