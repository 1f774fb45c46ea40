/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Service } from '../startService';
import { send, startTestService } from '../testing/client';

let root: string;
let service: Service;
/**
 * The 32 hex digits before `.js` satisfy `hasFingerprint`, which wants at least 16, so this file
 * is cached for a year and `index.html` is not.
 */
const script = '/_expo/static/js/web/entry-0123456789abcdef0123456789abcdef.js';

beforeAll(async () => {
  root = mkdtempSync(join(tmpdir(), 'vornelle-web-'));
  mkdirSync(join(root, '_expo/static/js/web'), { recursive: true });
  writeFileSync(join(root, 'index.html'), '<title>Vornelle</title>');
  writeFileSync(join(root, script), `const text = "${'quiz '.repeat(1000)}";`);
  // The build has to be on disk by now, since the compressed copies are made while the service
  // starts.
  service = await startTestService({ webRoot: root, world: 'empty' });
});
afterAll(async () => {
  await service.stop();
  rmSync(root, { recursive: true });
});

const get = (path: string, headers = {}) => send(service.url + path, 'GET', headers);

// Each row holds what the browser accepts and the encoding expected back. With an empty header the
// file itself is sent, without `content-encoding`.
test.each([
  ['br, gzip', 'br'],
  ['gzip', 'gzip'],
  ['', undefined],
])('a browser that takes "%s" gets the script so', async (accepted, encoding) => {
  const { http, headers } = await get(script, { 'accept-encoding': accepted });
  expect(http).toBe(200);
  expect(headers['content-encoding']).toBe(encoding);
  expect(headers['content-type']).toMatch('javascript');
  expect(headers['cache-control']).toMatch('immutable');
});

test('the page is asked for anew each time, and stands behind every screen’s address', async () => {
  const page = { accept: 'text/html' };
  // The second address matches no file in `root`; with an `accept` of HTML it still gets the page.
  for (const path of ['/', '/quiz/5e1f00d5a11ce0c0ffee0002?action=mcq-detail']) {
    const { text, headers } = await get(path, page);
    expect(text).toMatch('Vornelle');
    expect(headers['cache-control']).toBe('no-cache');
  }
  // Neither call passes an `accept` for HTML, and an unknown address then gives 404 instead of the
  // page.
  expect((await get('/v1/api/no/such/call')).http).toBe(404);
  expect((await get('/../package.json')).http).toBe(404);
});

test('a shared link leads to the page, wherever it is served', async () => {
  // Given a `pageUrl` instead of a `webRoot`, the service redirects and keeps both path and query.
  const beside = await startTestService({ pageUrl: 'http://localhost:8081', world: 'empty' });
  const link = '/quiz/5e1f00d5a11ce0c0ffee0002?action=mcq-detail';
  const { http, headers } = await send(beside.url + link, 'GET', { accept: 'text/html' });
  // Stopped before the check, so a failed expectation leaves no second service running.
  await beside.stop();
  expect([http, headers.location]).toEqual([302, `http://localhost:8081${link}`]);
});
