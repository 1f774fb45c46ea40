/*
 * Checks that a text style follows its name and the theme it is asked for, and that stylesFor
 * keeps one sheet for each theme.
 */
import { stylesFor } from './stylesFor';
import { textStyles } from './textStyles';
import { getTheme, type Colors } from './themes';

test('texts are drawn in the colour of the theme that is on', () => {
  expect(textStyles(getTheme(true)).bodyBold).toMatchObject({
    fontFamily: 'Urbanist-Bold',
    fontSize: 14,
    color: '#FFFFFF',
  });
  expect(textStyles(getTheme(false)).bodyBold.color).toBe('#0D0D0D');
  expect(textStyles(getTheme(true)).caption2ExtraBold).toMatchObject({
    fontFamily: 'Urbanist-ExtraBold',
    fontSize: 10,
  });
  expect(textStyles(getTheme(true)).paytoneLarge).toMatchObject({ fontSize: 50, lineHeight: 60 });
});

test('a style sheet is built once per theme', () => {
  const build = jest.fn((colors: Colors) => ({ color: colors.labelsPrimary }));
  const styles = stylesFor(build);
  // Compares identity, so it also needs getTheme to give the same record each time: sheets are
  // kept by that record.
  expect(styles(getTheme(true))).toBe(styles(getTheme(true)));
  expect(styles(getTheme(false))).not.toBe(styles(getTheme(true)));
  // Four calls above, two themes, two builds.
  expect(build).toHaveBeenCalledTimes(2);
});
