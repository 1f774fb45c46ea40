/*
 * Tests the review form together with its loading and sending, from a press on the screen to the
 * request that goes out. `fetch` and the check of the player's tier are replaced, while navigation
 * and the signed-in player are the app's own shared state, which `open` sets afresh for each test.
 * Several tests hold a reply back to see when the sheet closes and which screen is on top by then.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import type { Feedback } from '@/core/services/records/board';
import { snackbarMessage } from '@/core/services/snackbarRef';
import type { TierChangeResult } from '@/quiz/rules/tierChange';
import { vnrManager } from '@/quiz/services/vnrManager';
import { createBottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { ReviewAndRating } from './ReviewAndRating';

const checkVNRating = jest.spyOn(vnrManager, 'checkVNRating');
/**
 * Bodies of the requests that reached the stub in `open`. What the failing stub takes is not in
 * here.
 */
const posted: Record<string, unknown>[] = [];

/**
 * Goes by a part of the address. Without `earlier` the request for feedback gets no data, and the
 * form goes on to ask for the categories.
 */
function answer(url: string, earlier: Feedback | undefined) {
  if (url.includes('edetails')) return earlier;
  if (!url.includes('flow/info')) return undefined;
  return { categories: ['Questions', 'Prizes'].map((title) => ({ _id: title, title })) };
}

async function open(earlier?: Feedback) {
  appState.set({ userInfo: { userId: 'u1', token: 't1', name: 'Asha' } });
  posted.length = 0;
  global.fetch = jest.fn(async (url: string, { body }: RequestInit) => {
    if (body) posted.push(JSON.parse(String(body)));
    const reply = { code: 200, status: 'success', data: answer(url, earlier) };
    return new Response(JSON.stringify(reply));
  }) as typeof fetch;
  const onClose = jest.fn();
  const sheet = createBottomSheetRef();
  sheet.present();
  // Home lies below the quiz, so one `pop` takes the form's own route off the stack and lands
  // there.
  navigation.reset([{ name: routes.home }, { name: routes.prizedQuizParticipation }]);
  render(
    <ReviewAndRating
      mcqId="q1"
      mcqTitle="Monsoon Trivia"
      bottomSheetRef={sheet}
      onReviewRatingBSClose={onClose}
      route={navigation.getCurrentRoute()}
    />,
  );
  // Lets the review finish loading, so that the categories are on the screen before a test presses
  // their stars.
  await act(async () => undefined);
  return { sheet, onClose };
}

const press = (testID: string) => act(async () => void fireEvent.press(screen.getByTestId(testID)));

test('a review is posted once, with what was rated', async () => {
  checkVNRating.mockResolvedValue(null);
  const { sheet, onClose } = await open();
  await press('review.submit');
  expect(posted).toEqual([]);
  await press('review.overall.4');
  await press('review.category.Prizes.2');
  fireEvent.changeText(screen.getByTestId('review.comment'), '  Good fun ');
  // Two presses in one go, with nothing awaited between them: only one review may go out.
  await act(async () => {
    fireEvent.press(screen.getByTestId('review.submit'));
    fireEvent.press(screen.getByTestId('review.submit'));
  });
  // "Questions" got no stars and is left out of the list, and the comment loses the blanks around
  // it.
  expect(posted).toEqual([
    expect.objectContaining({
      flowId: 'q1',
      overallRating: 4,
      categories: [{ _id: 'Prizes', rating: 2 }],
      comment: 'Good fun',
    }),
  ]);
  expect(sheet.phase.get()).toBe('leaving');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a review that does not get through is sent until it is heard, for its player only', async () => {
  checkVNRating.mockResolvedValue(null);
  await open();
  // The stub from `open`, kept to be put back later, when the service is to answer again.
  const { fetch } = global;
  const lost = jest.fn(
    async (_url: string, _request: RequestInit) => new Response('{}', { status: 500 }),
  );
  await press('review.overall.5');
  jest.useFakeTimers();
  global.fetch = lost as typeof fetch;
  await press('review.submit');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  // It may have been heard all the same: by its key the service knows that it is one review.
  const keys = lost.mock.calls.flatMap(([, { body, headers }]) =>
    body ? new Headers(headers).get('Idempotency-Key') : [],
  );
  // More than one attempt, yet a single key among them: the set shrinks to one string.
  expect(keys.length).toBeGreaterThan(1);
  expect(new Set(keys)).toEqual(new Set([expect.any(String)]));
  global.fetch = fetch;
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(posted).toEqual([expect.objectContaining({ flowId: 'q1', overallRating: 5 })]);

  // Another review goes to the failing stub, and the player changes before the service recovers.
  // Ten minutes later nothing more has been posted, and the new player has seen no message about
  // it.
  global.fetch = lost as typeof fetch;
  await press('review.submit');
  appState.set({ userInfo: { userId: 'u2', token: 't2', name: 'Ravi' } });
  global.fetch = fetch;
  await act(() => jest.advanceTimersByTimeAsync(600_000));
  expect(posted).toHaveLength(1);
  expect(snackbarMessage.get()).toBeNull();
  jest.useRealTimers();
});

test('an earlier review cannot be changed, only closed', async () => {
  const ratings = [{ _id: 'Questions', title: 'Questions', rating: 3 }];
  const { sheet, onClose } = await open({ overallRating: 4, ratings, comment: 'Fine' });
  await press('review.overall.1');
  expect(screen.getByTestId('review.overall.4').props.accessibilityState.checked).toBe(true);
  expect(screen.queryByTestId('review.submit')).toBeNull();
  await press('review.close');
  expect(sheet.phase.get()).toBe('leaving');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('whoever goes back while the review is on its way stays where they are', async () => {
  // A promise runs its executor at once, so this is already the real `resolve` when the form asks
  // for the tier. The test decides when the reply comes.
  let answerRating = (_: null) => {};
  checkVNRating.mockReturnValue(new Promise((resolve) => (answerRating = resolve)));
  const { onClose } = await open();
  await press('review.overall.5');
  await press('review.submit');
  act(() => navigation.pop());
  await act(async () => answerRating(null));
  expect(onClose).not.toHaveBeenCalled();
});

test('a new tier waits until the player is back from the quiz that has begun meanwhile', async () => {
  let answerRating = (_: TierChangeResult) => {};
  checkVNRating.mockReturnValue(new Promise((resolve) => (answerRating = resolve)));
  const { sheet } = await open();
  await press('review.overall.5');
  await press('review.submit');
  act(() => navigation.push(routes.prizedQuizLobby));
  await act(async () => answerRating({ action: 'promoted' } as TierChangeResult));
  expect(navigation.getCurrentRoute().name).toBe(routes.prizedQuizLobby);
  await act(async () => navigation.pop());
  expect(navigation.getCurrentRoute().name).toBe(routes.vnrTierChangeController);
  // Closing is left to the `onBadgeClose` that the tier screen was given, so the sheet is still
  // there below it.
  expect(sheet.phase.get()).toBe('open');
});

test('nobody waits for their rating: a new tier that is known late is announced where they are by then', async () => {
  let answerRating = (_: TierChangeResult) => {};
  checkVNRating.mockReturnValue(new Promise((resolve) => (answerRating = resolve)));
  const { sheet, onClose } = await open();
  onClose.mockImplementation(() => navigation.replace(routes.prizedQuizLeaderboard));
  await press('review.overall.5');
  jest.useFakeTimers();
  await press('review.submit');
  // The form's patience ends between 2.4 and 2.6 seconds: the sheet is open before that and
  // leaving after it, though no tier is known.
  await act(() => jest.advanceTimersByTimeAsync(2_400));
  expect(sheet.phase.get()).toBe('open');
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(sheet.phase.get()).toBe('leaving');
  expect(navigation.getCurrentRoute().name).toBe(routes.prizedQuizLeaderboard);

  // They are at Home, after another quiz.
  act(() => navigation.replace(routes.prizedQuizLobby));
  await act(async () => answerRating({ action: 'promoted' } as TierChangeResult));
  expect(navigation.getCurrentRoute().name).toBe(routes.prizedQuizLobby);
  // The stack holds Home and the lobby by now, so this leads to Home, where the late tier comes
  // up.
  await act(async () => navigation.pop());
  expect(navigation.getCurrentRoute().name).toBe(routes.vnrTierChangeController);
  jest.useRealTimers();
});

test('a new tier is announced over the sheet, which closes with it', async () => {
  checkVNRating.mockResolvedValue({ action: 'promoted' } as TierChangeResult);
  const { sheet } = await open();
  await press('review.overall.5');
  await press('review.submit');
  const { name, params } = navigation.getCurrentRoute();
  expect(name).toBe(routes.vnrTierChangeController);
  expect(sheet.phase.get()).toBe('open');
  // Does what the tier screen would do on closing, as only the form is rendered here.
  act(() => (params.data as { onBadgeClose: () => void }).onBadgeClose());
  expect(sheet.phase.get()).toBe('leaving');
});
