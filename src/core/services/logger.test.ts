/*
 * Checks when the logger writes and what it leaves out, by spying on `console.log`. The second
 * test sends a real `doPost` through a fake `fetch`, so that both the call and the reply pass the
 * filter.
 */
import { appConfig } from '@/core/config/appConfig';
import { doPost } from './http';
import { logger } from './logger';

afterEach(() => jest.restoreAllMocks());

test('nothing is written in a shipped build', () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  logger.log('a');
  logger.logAPI('b');
  expect(log).not.toHaveBeenCalled();
});

test('a developer reads calls and replies, but no password, code, token or number', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  jest.replaceProperty(logger, 'isDev', true);
  const reply = { status: 'success', data: { name: 'Asha', token: 'T0KEN', password: 'PA55' } };
  global.fetch = jest.fn(async () => new Response(JSON.stringify(reply)));

  logger.logAPI('silent');
  expect(log).not.toHaveBeenCalled();
  // API lines need both switches: with `isDev` alone the line above stayed unwritten.
  jest.replaceProperty(appConfig, 'isAPILogEnabled', true as never);
  await doPost('https://quiz/in?mn=9876543210', {
    username: 'asha',
    password: 'PA55',
    otp: '4711',
  });
  // The whole record as one text, so a secret is found however deeply it is nested.
  const written = JSON.stringify(log.mock.calls);
  expect(written).toContain('Adding API call - POST: https://quiz/in');
  expect(written).toContain('asha');
  expect(written).not.toMatch(/PA55|4711|T0KEN|9876543210/);
});
