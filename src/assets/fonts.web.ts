// Written by tools/artwork: change it there.
/* eslint-disable @typescript-eslint/no-require-imports */
const ranges = {
  latin: 'U+20-FF, U+2010-203F, U+20AC, U+20B9, U+2122, U+2212',
  'latin-more': 'U+100-36F, U+1E00-1EFF',
  devanagari: 'U+900-97F, U+200C-200D, U+25CC',
};

type Parts = Record<keyof typeof ranges, string>;

const fonts: Record<string, Parts> = {
  'Urbanist-Bold': {
    latin: require('./fonts/Urbanist-Bold.latin.woff2'),
    'latin-more': require('./fonts/Urbanist-Bold.latin-more.woff2'),
    devanagari: require('./fonts/Urbanist-Bold.devanagari.woff2'),
  },
  'Urbanist-ExtraBold': {
    latin: require('./fonts/Urbanist-ExtraBold.latin.woff2'),
    'latin-more': require('./fonts/Urbanist-ExtraBold.latin-more.woff2'),
    devanagari: require('./fonts/Urbanist-ExtraBold.devanagari.woff2'),
  },
  'Urbanist-Medium': {
    latin: require('./fonts/Urbanist-Medium.latin.woff2'),
    'latin-more': require('./fonts/Urbanist-Medium.latin-more.woff2'),
    devanagari: require('./fonts/Urbanist-Medium.devanagari.woff2'),
  },
  'Urbanist-Regular': {
    latin: require('./fonts/Urbanist-Regular.latin.woff2'),
    'latin-more': require('./fonts/Urbanist-Regular.latin-more.woff2'),
    devanagari: require('./fonts/Urbanist-Regular.devanagari.woff2'),
  },
  'Urbanist-SemiBold': {
    latin: require('./fonts/Urbanist-SemiBold.latin.woff2'),
    'latin-more': require('./fonts/Urbanist-SemiBold.latin-more.woff2'),
    devanagari: require('./fonts/Urbanist-SemiBold.devanagari.woff2'),
  },
  'VornelleDisplay-Regular': {
    latin: require('./fonts/VornelleDisplay-Regular.latin.woff2'),
    'latin-more': require('./fonts/VornelleDisplay-Regular.latin-more.woff2'),
    devanagari: require('./fonts/VornelleDisplay-Regular.devanagari.woff2'),
  },
};

const load = (names: readonly string[]) =>
  Promise.allSettled(names.map((name) => document.fonts.load(`16px "${name}"`, 'a')));

/** What the first screens are written in. */
const first = ['Urbanist-Bold', 'Urbanist-ExtraBold', 'Urbanist-SemiBold'];

/**
 * Makes the fonts known to the page. The browser fetches their other parts by itself when a text first
 * needs them; without a connection it draws with fonts of its own.
 */
export function addFonts(): void {
  const ruleOf = (name: string, part: keyof Parts) =>
    `@font-face{font-family:"${name}";src:url("${fonts[name][part]}");unicode-range:${ranges[part]}}`;
  const parts = Object.keys(ranges) as (keyof Parts)[];
  // As a style sheet, so that whoever makes a picture of the page finds them.
  const sheet = document.createElement('style');
  sheet.textContent = Object.keys(fonts)
    .flatMap((name) => parts.map((part) => ruleOf(name, part)))
    .join('');
  document.head.append(sheet);
  void load(first);
}

/** Fetches the Latin letters of all, before a later screen needs them. */
export const loadFonts = () => load(Object.keys(fonts));
