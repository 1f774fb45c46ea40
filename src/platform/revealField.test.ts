/*
 * Checks how far a focused field is scrolled, using plain objects for the views: a field in a row,
 * in a scrolling page, in a room. The mocked focus supplies the field, and the expected offsets
 * follow from the rectangles.
 */
import { TextInput } from 'react-native';
import { revealField } from './revealField';

const place = (top: number, bottom: number) => ({
  getBoundingClientRect: () => ({ top, bottom }),
});

const room = { parentElement: null };

/** On a page of 2000 points that shows 400 of them, between 100 and 500, after 300 have gone by. */
function focusField({ top, height }: { top: number; height: number }) {
  const scrollTo = jest.fn();
  const page = {
    ...place(100, 500),
    scrollTo,
    scrollTop: 300,
    scrollHeight: 2000,
    parentElement: room,
  };
  // The row has no scrollTo and is passed over; its parent qualifies because 2000 is more than
  // 400.
  const row = { ...place(top, top + height), parentElement: { ...page, clientHeight: 400 } };
  const field = { ...place(top, top + height), parentElement: row };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  return scrollTo;
}

// Each result is the old offset of 300 plus the way to go, with a margin of 16. The first field
// ends at 650, so it moves 650 + 16 - 500 = 166, to 466. The third would need 816 for its end but
// only 284 for its top; the smaller wins, giving 584.
test.each([
  ['below the edge comes up', { top: 600, height: 50 }, 300 + 650 + 16 - 500],
  ['above the edge comes down', { top: 40, height: 50 }, 300 + 40 - 16 - 100],
  ['that is too high shows its beginning', { top: 400, height: 900 }, 300 + 400 - 16 - 100],
])('a field %s', (_, field, y) => {
  const scrollTo = focusField(field);
  revealField({ currentTarget: room });
  expect(scrollTo).toHaveBeenCalledWith({ y });
});

test('a field in sight stays where it is', () => {
  const scrollTo = focusField({ top: 200, height: 50 });
  revealField({ currentTarget: room });
  expect(scrollTo).not.toHaveBeenCalled();
});

test('a message or a dialog that is laid out elsewhere does not scroll the page back to its field', () => {
  const scrollTo = focusField({ top: 600, height: 50 });
  // This target is not among the field's parents, so the page is not used although it could
  // scroll.
  revealField({ currentTarget: { parentElement: null } });
  expect(scrollTo).not.toHaveBeenCalled();
});
