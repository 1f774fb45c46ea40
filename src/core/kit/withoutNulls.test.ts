/*
 * Checks that null goes from records and lists at every depth, while 0, '' and emptied lists stay.
 */
import { withoutNulls } from './withoutNulls';

test('null is absent, in records and lists, however deep', () => {
  const answer = {
    list: [null, { otherInfo: null, amount: 0, name: '' }, [null]],
    savingsInfo: null,
    isPaused: false,
  };
  expect(withoutNulls(answer)).toStrictEqual({
    list: [{ amount: 0, name: '' }, []],
    isPaused: false,
  });
});
