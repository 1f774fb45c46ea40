/*
 * Checks that a notification keeps its row id when a newer one arrives above it. The controller
 * runs against a mocked `fetch`, and the list widget is replaced by one that only records its
 * props, so the test can read the rows without drawing them. Each reply is made from the same
 * array, so adding to that array changes what the next load receives.
 */
import { act, render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { connection } from '@/platform/connection';
import type { GrowingList } from '@/widgets/GrowingList';
import { BellNotificationsController } from './BellNotificationsController';
import type { BellRow } from './BellNotificationUI';

type ListProps = ComponentProps<typeof GrowingList<BellRow>>;

let mockList = {} as ListProps;
// Jest moves this call above the imports and lets the factory use outer variables only if their
// names begin with `mock`, so `mockList` can't be renamed freely.
jest.mock('@/widgets/GrowingList', () => ({
  GrowingList(props: ListProps) {
    mockList = props;
    return null;
  },
}));

let comeBack = () => {};
// Keeps the registered listener, so that the test itself decides when the connection returns.
jest.spyOn(connection, 'onReturn').mockImplementation((listener) => {
  comeBack = () => listener('long');
  return () => {};
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a list holds on to the news that the player reads while others come above', async () => {
  const notifications = ['second', 'first'].map((postId) => ({ action: 'won', postId }));
  global.fetch = jest.fn(async () => {
    const data = { notifications };
    return new Response(JSON.stringify({ status: 'success', data, total: notifications.length }));
  });
  // Fake timers stand still until they are advanced; `act` lets the resulting renders finish
  // before the test reads the list.
  const pass = () => act(() => jest.advanceTimersByTimeAsync(3_000));
  /** By its name the list knows a row again. */
  const nameOf = (postId: string) =>
    mockList.items.find((row) => !row.heading && row.notification.postId === postId)?._id;
  navigation.reset([{ name: routes.bellNotifications }]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <BellNotificationsController />
    </RouteContext>,
  );
  await pass();
  const name = nameOf('first');
  // This moves "first" from position 1 to position 2, so an id built from the position would
  // change and fail the last check.
  notifications.unshift({ action: 'won', postId: 'third' });
  await act(async () => comeBack());
  await pass();
  expect(nameOf('third')).toBeDefined();
  expect(nameOf('first')).toBe(name);
});
