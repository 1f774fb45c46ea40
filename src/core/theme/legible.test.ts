/*
 * Holds the theme's colours to the READABLE contrast. The first test crosses each listed text
 * colour with each listed ground, in both themes; the second puts light and dark text on the light
 * theme's fills and checks what getLegible makes of them.
 */
import { getContrast, getLegible, lay, READABLE } from './legible';
import { getTheme, type Colors } from './themes';

const texts = [
  'labelsPrimary',
  'labelsSecondary',
  'labelsTertiary',
  'labelsLink',
  'labelsGreen',
  'labelsOrange',
  'labelsRed',
  'labelsViolet',
] as const;
const grounds = [
  'backgroundPrimary',
  'backgroundSecondary',
  'backgroundTertiary',
  'backgroundThemePrimary',
  'backgroundThemeSecondary',
  'backgroundThemeTertiary',
  'groupedBackgroundPrimary',
  'groupedBackgroundSecondary',
  'groupedBackgroundTertiary',
] as const;

test.each([
  ['dark', true],
  ['light', false],
])('every text can be read on every ground of the %s theme', (_name, isDark) => {
  const colors = getTheme(isDark);
  // Pairs that fall short are gathered by name, as in "labelsRed on backgroundPrimary", so that
  // one failure shows them all.
  const faint = texts.flatMap((text) =>
    grounds
      .filter((ground) => getContrast(colors[text], colors[ground]) < READABLE)
      .map((ground) => `${text} on ${ground}`),
  );
  expect(faint).toEqual([]);
});

test('a button can be read whatever colours it is given, and keeps those that can', () => {
  const { backgroundPrimary: page, ...colors } = getTheme(false);
  const { nonAdaptableLightText: white, nonAdaptableDarkText: black } = colors;
  // Picked by prefix, so a new colour named this way is tested without a change here.
  const fills = Object.keys(colors).filter((name) =>
    /^(shades|fill)/.test(name),
  ) as (keyof Colors)[];
  for (const name of fills) {
    for (const wanted of [white, black]) {
      const { fill, ink } = getLegible(getTheme(false)[name], wanted, page);
      // A fill may let the page through, so contrast is measured on the two laid together. The
      // name stands on both sides only so that a failure tells which colour it was.
      expect([name, getContrast(ink, lay(fill, page)) >= READABLE]).toEqual([name, true]);
    }
  }
  const { shadesSaffron, shadesGreen, shadesViolet, shadesDarkCoffee } = colors;
  const known = { fill: shadesSaffron, ink: black };
  expect(getLegible(shadesSaffron, black, page)).toEqual(known);
  expect(getLegible(shadesDarkCoffee, white, page).fill).toBe(shadesDarkCoffee);
  // White stays under the contrast of 3 from which a fill is deepened for it, so the green is kept
  // and the text turns dark.
  expect(getLegible(shadesGreen, white, page)).toEqual({ fill: shadesGreen, ink: black });
  // White stays on violet, which gets a little deeper.
  expect(getLegible(shadesViolet, white, page).ink).toBe(white);
});
