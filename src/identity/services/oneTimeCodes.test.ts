/*
 * Checks that a request for a one-time code is not repeated when the network returns, since a
 * repeat would send a second code. The same run covers three calls from two services. Fake timers
 * and a hand-made `fetch` decide when the connection comes back and when the answer arrives.
 */
import { connection } from '@/platform/connection';
import { createReturns } from '@/platform/createReturns';
import { accountService } from './accountService';
import { commonsService } from './commonsService';

test.each([
  ['a sign-up', accountService.checkUserAccount],
  ['a forgotten password', accountService.passwordRecoveryRequest],
  ['a new mobile number', commonsService.updateMobileNumber],
])('for %s one press sends one code, however often the player is away', async (_, askForCode) => {
  jest.useFakeTimers();
  let comeBack = () => {};
  // Captures `networkIsBack`, so that calling `comeBack` later plays the return of the network.
  const returns = createReturns(({ networkIsBack }) => void (comeBack = networkIsBack));
  jest.spyOn(connection, 'onReturn').mockImplementation(returns.onReturn);
  jest.spyOn(connection, 'isJustBack').mockImplementation(returns.isJustBack);
  let answer = (_reply: Response) => {};
  const service = jest.fn(
    (_url: string, { signal }: RequestInit) =>
      new Promise<Response>((resolve, reject) => {
        answer = resolve;
        // An aborted request rejects, as with a real `fetch`, so giving it up would show.
        signal?.addEventListener('abort', reject);
      }),
  );
  global.fetch = service as typeof fetch;

  // The network has just returned when the code is asked for, and it returns again three seconds
  // into the open request.
  returns.onReturn(() => {});
  comeBack();
  // Not awaited yet, because the answer is only given further down.
  const reply = askForCode('9876543210');
  await jest.advanceTimersByTimeAsync(3_000);
  comeBack();
  await jest.advanceTimersByTimeAsync(3_000);
  answer(new Response('{"status":"Success"}'));
  expect((await reply).status).toBe('success');
  expect(service).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
