// Writes the control icons and the makers' marks as tables of outlines. Usage: node icons.mjs outDir
import { createRequire } from 'node:module';
import { camelCase, writeModule } from './writing.mjs';

/**
 * An ES module has no `require` of its own; this one loads the JSON of the icon sets.
 */
const load = createRequire(import.meta.url);
const icons = load('@iconify-json/ic/icons.json').icons;
const logos = load('@iconify-json/logos/icons.json');
const out = process.argv[2];

/**
 * Names as in the set, without the "round-" that outlineOf puts before them. Space and line breaks
 * both separate them.
 */
const CONTROLS = `
  arrow-back arrow-forward close share volume-up volume-off lock keyboard-arrow-down expand-more expand-less
  chevron-right chevron-left info error check check-circle check-box check-box-outline-blank
  radio-button-checked radio-button-unchecked visibility visibility-off phone email handshake groups person wc
  cake interests edit delete palette translate card-giftcard new-releases help description privacy-tip logout
  login calendar-month schedule people quiz notifications settings photo-camera cloud-upload search
  currency-rupee content-copy feedback download play-arrow pause mic alarm image add bookmark bookmark-border
  drag-indicator cached more-vert emoji-events sports-esports school history support star star-border
  remove refresh wifi-off home language dark-mode light-mode key
`;
// Called otherwise in the app than in the set.
const RENAMED = { filter: 'filter-list' };

/**
 * Two half arcs from the leftmost point and back, since a single arc that ends where it starts
 * draws nothing. Centre 12, 12 with radius 10 gives M2 12, then arcs of 20 and -20.
 */
const circle = ({ cx, cy, r }) =>
  `M${cx - r} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;
/**
 * Takes attributes in double quotes, hyphens in the name allowed. The values stay strings.
 */
const attributesOf = (tag) =>
  Object.fromEntries(
    [...tag.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, key, value]) => [key, value]),
  );

// A path may begin with a relative move, which would start where the path before it ends.
const fromOrigin = (outline) => outline.replace(/^m/, 'M');

/** All shapes of an icon as one outline. */
function outlineOf(name) {
  // An unknown name stops the run while the table is still being made, so no half-filled icons.ts
  // is written.
  const body = icons[`round-${name}`]?.body;
  if (!body) throw new Error(`no icon named ${name}`);
  // Picks self-closing paths and circles in their order, so the joined outline keeps the order of
  // the drawing.
  return [...body.matchAll(/<(path|circle)([^>]*)\/>/g)]
    .map(([, tag, rest]) => {
      const attributes = attributesOf(rest);
      return tag === 'path'
        ? fromOrigin(attributes.d)
        : circle({ cx: +attributes.cx, cy: +attributes.cy, r: +attributes.r });
    })
    .join('');
}

/** A mark's coloured outlines; a fill of two colours runs from top to bottom. */
function markOf(name) {
  // An icon carries its own size only where it differs from the size of the whole set, hence the
  // fallbacks.
  const { body, width = logos.width, height = logos.height } = logos.icons[name];
  // Keyed by the very text that a path has as its fill, such as url(#a), so that the lookup below
  // needs no parsing. A plain colour is not found there and stays as it is.
  const gradients = Object.fromEntries(
    [...body.matchAll(/<linearGradient ([^>]*)>(.*?)<\/linearGradient>/g)].map(
      ([, start, stops]) => {
        const { id, y1 } = attributesOf(start);
        const colors = [...stops.matchAll(/stop-color="([^"]*)"/g)].map(([, color]) => color);
        // A gradient with y1 at 100% starts at the bottom, so its colours are turned round to put
        // the top one first.
        return [`url(#${id})`, y1 === '100%' ? colors.reverse() : colors];
      },
    ),
  );
  const shapes = [...body.matchAll(/<path ([^>]*)\/>/g)].map(([, rest]) => {
    const { d, fill } = attributesOf(rest);
    return { d, fill: gradients[fill] ?? fill };
  });
  return { viewBox: `0 0 ${width} ${height}`, shapes };
}

/**
 * Renamed icons are added before sorting, so the written order does not depend on the lists above.
 * Their keys are used as they stand, without camelCase.
 */
const controls = CONTROLS.trim()
  .split(/\s+/)
  .map((name) => [camelCase(name), outlineOf(name)])
  .concat(Object.entries(RENAMED).map(([name, source]) => [name, outlineOf(source)]))
  .sort(([a], [b]) => a.localeCompare(b));

await writeModule(
  `${out}/icons.ts`,
  `/** Control icons: each an outline in a view box of 24 x 24. */
  export const icons = ${JSON.stringify(Object.fromEntries(controls))} as const;

  export type IconName = keyof typeof icons;`,
);

/**
 * The key is the app's name for the mark, the argument its name in the logo set. A name that the
 * set lacks fails in markOf.
 */
const marks = {
  google: markOf('google-icon'),
  whatsapp: markOf('whatsapp-icon'),
  telegram: markOf('telegram'),
  youtube: markOf('youtube-icon'),
  instagram: markOf('instagram-icon'),
};
/**
 * The quoted keys form the union type of the written table, so a mark added above needs no second
 * entry.
 */
const names = Object.keys(marks).map((name) => `'${name}'`);
await writeModule(
  `${out}/brandMarks.ts`,
  `export type BrandMark = {
    viewBox: string;
    /** A fill of two colours runs from top to bottom. */
    shapes: { d: string; fill: string | [top: string, bottom: string] }[];
  };

  /** Marks of other makers, to be shown unchanged and only on the buttons that lead to them. */
  export const brandMarks: Record<${names.join(' | ')}, BrandMark> = ${JSON.stringify(marks)};`,
);
