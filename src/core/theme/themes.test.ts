import { stylesFor } from './stylesFor';
import { textStyles } from './textStyles';
import { darkTheme, lightTheme } from './themes';

test('texts are drawn in the colour of the theme that is on', () => {
  expect(textStyles(darkTheme).bodyBold).toMatchObject({
    fontFamily: 'Urbanist-Bold',
    fontSize: 14,
    color: '#FFFFFF',
  });
  expect(textStyles(lightTheme).bodyBold.color).toBe('#0D0D0D');
  expect(Object.keys(textStyles(darkTheme))).toHaveLength(42);
});

test('a style sheet is built once per theme', () => {
  const build = jest.fn((colors: typeof darkTheme) => ({ color: colors.labelsPrimary }));
  const styles = stylesFor(build);
  expect(styles(darkTheme)).toBe(styles(darkTheme));
  expect(styles(lightTheme)).not.toBe(styles(darkTheme));
  expect(build).toHaveBeenCalledTimes(2);
});
