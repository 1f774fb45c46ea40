// Countries as shapes, from the public-domain maps of Natural Earth.
import { createRequire } from 'node:module';
import { feature } from 'topojson-client';
import { scene, tile } from './grounds.mjs';

const atlas = createRequire(import.meta.url)('world-atlas/countries-50m.json');

/**
 * The shoelace formula; the remainder joins the last point to the first, and the absolute value
 * makes the direction of the ring irrelevant.
 */
const areaOf = (ring) =>
  Math.abs(
    ring.reduce(
      (sum, [x, y], index) =>
        sum + x * ring[(index + 1) % ring.length][1] - y * ring[(index + 1) % ring.length][0],
      0,
    ),
  ) / 2;

/** The land of a country in a square of `side`, without specks of islands. */
export function shapeOf(name, side) {
  // The name must match the map's spelling exactly.
  const country = atlas.objects.countries.geometries.find(
    ({ properties }) => properties.name === name,
  );
  const { type, coordinates } = feature(atlas, country).geometry;
  // A single polygon is wrapped to look like several. Only outer rings are kept, so holes in the
  // land are filled.
  const rings = (type === 'Polygon' ? [coordinates] : coordinates).map(([outer]) => outer);
  const largest = Math.max(...rings.map(areaOf));
  // Drops whatever has at most a sixtieth of the largest ring's area.
  const land = rings.filter((ring) => areaOf(ring) > largest / 60);
  const latitudes = land.flat().map(([, y]) => y);
  // A degree of longitude shrinks with the cosine of the latitude: at 60 degrees it is half as
  // wide. The middle latitude serves for the whole country.
  const narrow = Math.cos(
    (((Math.min(...latitudes) + Math.max(...latitudes)) / 2) * Math.PI) / 180,
  );
  // The sign of y turns because latitude grows upwards and SVG downwards.
  const flat = land.map((ring) => ring.map(([x, y]) => [x * narrow, -y]));
  const [xs, ys] = [0, 1].map((axis) => flat.flat().map((point) => point[axis]));
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  const [width, height] = [Math.max(...xs) - left, Math.max(...ys) - top];
  // The longer side fills the square; place centres the shorter one.
  const scale = side / Math.max(width, height);
  const place = ([x, y]) =>
    `${((x - left - width / 2) * scale + side / 2).toFixed(2)} ${((y - top - height / 2) * scale + side / 2).toFixed(2)}`;
  return flat.map((ring) => `M${ring.map(place).join('L')}z`).join('');
}

/**
 * The first path is a shadow, moved a little, and must come before the land that covers it.
 */
const land = (name, side, color) =>
  `<path d="${shapeOf(name, side)}" fill="#140a2e" opacity=".3" transform="translate(1.5 2.5)"/>` +
  `<path d="${shapeOf(name, side)}" fill="${color}" stroke="#fff" stroke-width="1" stroke-linejoin="round"/>`;

const island = (name) => tile('sky', land(name, 100, '#FFD55A'));

export const outlines = {
  outline_italy: scene(
    'sky',
    `<g transform="translate(82 12)">${land('Italy', 156, '#FFD55A')}</g>`,
  ),
  outline_madagascar: island('Madagascar'),
  outline_australia: island('Australia'),
  outline_iceland: island('Iceland'),
  outline_sri_lanka: island('Sri Lanka'),
};
