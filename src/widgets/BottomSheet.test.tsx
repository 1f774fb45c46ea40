/*
 * Drives BottomSheet through its ref, the back key, the backdrop and the phone's own sheet events,
 * with BottomSheetHost rendered beside it because the sheet itself draws nothing in place. Most
 * checks go by what a screen reader could find, so a covered layer counts as absent although it is
 * still mounted. Closing takes two steps, leaving and then gone, and fake timers carry the tests
 * from one to the other.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable, Text } from 'react-native';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { BottomSheet } from './BottomSheet';
import { BottomSheetHost } from './BottomSheetHost';
import { UnderLayers } from './layers/UnderLayers';
import { createBottomSheetRef } from '@/core/kit/createBottomSheetRef';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The mock prefix lets the factory below use this list, since Jest lifts jest.mock above the
 * imports and refuses other outside variables.
 */
const mockListeners: (() => boolean)[] = [];
jest.mock('@/platform/backKey', () => ({
  backKey: {
    on(listener: () => boolean) {
      // The newest listener goes first, so the layer opened last is asked before those beneath it.
      mockListeners.unshift(listener);
      return () => mockListeners.splice(mockListeners.indexOf(listener), 1);
    },
  },
}));
/**
 * some() stops at the first listener that returns true, which is how a layer uses up the key
 * press.
 */
const pressBack = () => act(() => void mockListeners.some((listener) => listener()));

/**
 * Queries pass over elements hidden from screen readers unless told otherwise.
 */
const pressBeside = () =>
  fireEvent.press(screen.getByTestId('bottomSheet.backdrop', { includeHiddenElements: true }));

/**
 * Holds state of its own, so the number shows whether the content was kept or mounted anew.
 */
function Counter() {
  const [count, setCount] = useState(0);
  return (
    <Pressable testID="count" onPress={() => setCount(count + 1)}>
      <Text>{`pressed ${count}`}</Text>
    </Pressable>
  );
}

/**
 * Renders a closed sheet, opens it and checks both states on the way. lock() rerenders with the
 * same ref and the same onChange, so the sheet stays open while the setting changes.
 */
function open({ enableManualClose = false } = {}) {
  const sheet = createBottomSheetRef();
  const onChange = jest.fn();
  const draw = (locked: boolean) => (
    <>
      <BottomSheet bottomSheetRef={sheet} enableManualClose={locked} onChange={onChange}>
        <Counter />
      </BottomSheet>
      <BottomSheetHost />
    </>
  );
  const { rerender } = render(draw(enableManualClose));
  expect(screen.queryByTestId('bottomSheet')).toBeNull();
  act(sheet.present);
  expect(onChange).toHaveBeenLastCalledWith(0);
  return { sheet, onChange, lock: (locked: boolean) => rerender(draw(locked)) };
}

/** Nothing moves in a test, so the sheet goes when it would have left at the latest. */
const leave = () => act(() => jest.advanceTimersByTime(500));

function expectGone(onChange: jest.Mock) {
  leave();
  expect(screen.queryByTestId('bottomSheet')).toBeNull();
  expect(onChange).toHaveBeenLastCalledWith(-1);
}

/** What the phone says when the player has pulled the sheet to one of its places. */
const tell = (event: 'indexChange' | 'settle', index: number) =>
  fireEvent(screen.getByTestId('bottomSheet'), event, { nativeEvent: { index } });

test.each([
  ['the back key', pressBack],
  ['a press beside it', pressBeside],
])('%s closes the sheet, unless only the program may', (_, close) => {
  // Three stages: locked, the player's attempt does nothing; unlocked, the same attempt closes;
  // locked again, dismiss() from the program still closes.
  const { sheet, onChange, lock } = open({ enableManualClose: true });
  close();
  expect(screen.getByTestId('bottomSheet')).toBeOnTheScreen();
  lock(false);
  close();
  expectGone(onChange);

  act(sheet.present);
  lock(true);
  act(sheet.dismiss);
  expectGone(onChange);
});

test('pulled down, the sheet goes as soon as the phone has moved it away', () => {
  const { onChange } = open();
  // The phone counts places differently from onChange: its 0 is the place where the sheet is away,
  // while onChange reports 0 for a sheet that shows. Reaching that place is not enough; the sheet
  // stays until the phone has settled there.
  tell('indexChange', 0);
  expect(screen.getByTestId('bottomSheet')).toBeOnTheScreen();
  tell('settle', 0);
  // No timer was advanced, so it is the settle event that removed the sheet.
  expect(screen.queryByTestId('bottomSheet')).toBeNull();
  expect(onChange).toHaveBeenLastCalledWith(-1);
});

test('screen readers pass by what lies below an open sheet', () => {
  const sheet = createBottomSheetRef();
  render(
    <>
      <UnderLayers>
        <Text>screen</Text>
      </UnderLayers>
      <BottomSheet bottomSheetRef={sheet}>
        <Text>sheet</Text>
      </BottomSheet>
      <BottomSheetHost />
    </>,
  );
  act(sheet.present);
  screen.getByText('sheet');
  expect(screen.queryByText('screen')).toBeNull();
  // The screen below becomes readable again once the sheet has left, hence the wait before the
  // last query.
  act(sheet.close);
  leave();
  screen.getByText('screen');
});

test('the content starts afresh at every opening', () => {
  const { sheet, onChange } = open();
  fireEvent.press(screen.getByTestId('count'));
  screen.getByText('pressed 1');
  act(sheet.close);
  expectGone(onChange);
  act(sheet.present);
  screen.getByText('pressed 0');
});

test('a sheet that is opened again while it leaves stays', () => {
  const { sheet, onChange } = open();
  act(sheet.close);
  act(sheet.present);
  // Twice the time a leaving sheet is given, so a timer left over from close() would have taken it
  // away by now.
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByTestId('bottomSheet')).toBeOnTheScreen();
  // Just the first opening was reported: a leaving sheet still counts as shown, so close and
  // present together change nothing for the listener.
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('two sheets stack, and back closes the upper one first', () => {
  const sheets = [createBottomSheetRef(), createBottomSheetRef()];
  render(
    <>
      {sheets.map((sheet, at) => (
        <BottomSheet key={at} bottomSheetRef={sheet}>
          <Text>{`sheet ${at}`}</Text>
        </BottomSheet>
      ))}
      <BottomSheetHost />
    </>,
  );
  // Opened in the reverse of the order they are rendered in, which shows that the stack follows
  // the openings.
  act(sheets[1].present);
  act(sheets[0].present);
  expect(screen.queryByText('sheet 1')).toBeNull();
  pressBack();
  leave();
  expect(screen.queryByText('sheet 0')).toBeNull();
  screen.getByText('sheet 1');
});

test('a sheet waits with its screen while another covers it, and leaves the back key alone', () => {
  // Ties the sheet to the first route. Pushing settings then puts another screen on top, and the
  // host keeps the layer mounted but out of sight until that screen is popped.
  const [route] = navigation.getRoutes();
  const sheet = createBottomSheetRef();
  render(
    <>
      <RouteContext value={route}>
        <BottomSheet bottomSheetRef={sheet}>
          <Text>waiting</Text>
        </BottomSheet>
      </RouteContext>
      <BottomSheetHost />
    </>,
  );
  act(sheet.present);
  act(() => navigation.push(routes.settings));
  expect(screen.queryByText('waiting')).toBeNull();
  pressBack();
  act(() => navigation.pop());
  screen.getByText('waiting');
});

test('a sheet that is opened anew while it leaves starts afresh', () => {
  const { sheet } = open();
  fireEvent.press(screen.getByTestId('count'));
  act(sheet.close);
  // No time passes after close(), so the layer was never removed. The count restarts because each
  // opening gives the content a new key.
  act(sheet.present);
  expect(screen.getByText('pressed 0')).toBeTruthy();
});
