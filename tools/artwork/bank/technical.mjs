// Signs, circuits, wheels and charts.
import { letters } from '../drawing/lettering.mjs';
import { scene, tile } from './grounds.mjs';

const INK = '#2A1B5E';
/**
 * The path may hold several separate strokes, which then share one width and colour.
 */
const line = (d, width = 8, color = INK) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * Turns an angle in radians into a point as path text. Angle 0 points right, and larger angles go
 * clockwise because y grows downwards.
 */
const at = (cx, cy, r, turn) =>
  `${(cx + r * Math.cos(turn)).toFixed(2)} ${(cy + r * Math.sin(turn)).toFixed(2)}`;

/** The rim of a toothed wheel; `turn` shifts it by a part of a tooth. */
function toothed(cx, cy, radius, teeth, depth, turn = 0) {
  // Four points a tooth, as shares of its step: the valley runs from 0 to 0.42, the flank rises to
  // 0.54 and the top lasts to 0.88. The other flank is the line to the start of the next tooth.
  const tooth = (_, index) => {
    const step = (2 * Math.PI) / teeth;
    const start = (index + turn) * step;
    return [
      at(cx, cy, radius, start),
      at(cx, cy, radius, start + step * 0.42),
      at(cx, cy, radius + depth, start + step * 0.54),
      at(cx, cy, radius + depth, start + step * 0.88),
    ].join('L');
  };
  // The closing z draws the falling flank of the last tooth.
  return `M${Array.from({ length: teeth }, tooth).join('L')}z`;
}

/**
 * Two half circles, since a single arc cannot end where it starts. It is appended to a rim in the
 * same path, and the evenodd rule then leaves it empty.
 */
const hole = (cx, cy, r) =>
  `M${cx - r} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

function gears() {
  // The centres are 86 apart, which is 38 + 48: the tips of one wheel just reach the valleys of
  // the next. A new radius or depth needs new centres.
  const wheel = (cx, color, turn) =>
    `<path d="${toothed(cx, 96, 38, 12, 10, turn)}${hole(cx, 96, 11)}" fill="${color}" fill-rule="evenodd" stroke="${INK}" stroke-width="2.4" stroke-linejoin="round"/>`;
  // The turns differ by half a tooth. With -0.71 the middle of a tooth top points straight to the
  // side, and with -0.21 the middle of a valley does, so the teeth fit into the gaps.
  return scene(
    'paper',
    wheel(74, '#FF9F43', -0.71) +
      wheel(160, '#4DA3FF', -0.21) +
      wheel(246, '#FF9F43', -0.71) +
      line('M44 34A48 48 0 0 1 104 34', 5, '#D7263D') +
      line('M93 33 105 35 106 23', 5, '#D7263D') +
      letters('?', { x: 246, y: 40, size: 36, color: '#D7263D', anchor: 'middle' }),
  );
}

function lamps() {
  // Places the lamps at 55, 125, 195 and 265, evenly about the middle at 160. The glow comes first
  // so that it lies behind the glass.
  const lamp = ([value, isOn], index) => {
    const x = 55 + index * 70;
    const glass = isOn ? '#FFD93B' : '#5C5682';
    return (
      (isOn ? `<circle cx="${x}" cy="66" r="40" fill="#FFE77A" opacity=".28"/>` : '') +
      `<path d="M${x - 11} 92q0-8-7-15a25 25 0 1 1 36 0q-7 7-7 15z" fill="${glass}" stroke="#fff" stroke-width="2"/>` +
      `<path d="M${x - 10} 95h20v6h-20zM${x - 8} 103h16v5h-16z" fill="#C9C4E0"/>` +
      letters(String(value), { x, y: 152, size: 34, anchor: 'middle' })
    );
  };
  // The lit lamps stand for 8 + 2 = 10.
  const values = [
    [8, true],
    [4, false],
    [2, true],
    [1, false],
  ];
  // The body must follow the spread to replace the one from scene. What else scene returns is
  // kept, and a dark ground of 320 x 180 is painted instead.
  return {
    ...scene('violet', ''),
    body: `<path d="M0 0H320V180H0z" fill="#241552"/>${values.map(lamp).join('')}`,
  };
}

function pieChart() {
  // Start and end as shares of the whole, here 40, 25, 20 and 15 percent. Each part has to start
  // where the last one ended.
  const parts = [
    [0, 0.4, '#FF9F43'],
    [0.4, 0.65, '#4DA3FF'],
    [0.65, 0.85, '#3CCB83'],
    [0.85, 1, '#F0588D'],
  ];
  const slice = ([from, to, color]) => {
    // Taking off a quarter starts the chart at the top: share 0 becomes 160, 16.
    const [start, end] = [from, to].map((share) => at(160, 90, 74, (share - 0.25) * 2 * Math.PI));
    // The first 0 before the end point picks the shorter arc, so no part may exceed half of the
    // circle.
    return `<path d="M160 90L${start}A74 74 0 0 1 ${end}z" fill="${color}" stroke="#fff" stroke-width="3" stroke-linejoin="round"/>`;
  };
  return scene('paper', parts.map(slice).join(''));
}

const sign = (body) => tile('paper', body);
const dot = (x, y, r) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${INK}"/>`;

const signs = {
  sign_power: sign(line('M50 12V48M31 25A34 34 0 1 0 69 25')),
  sign_wireless: sign(line('M12 42Q50 6 88 42M26 58Q50 34 74 58') + dot(50, 76, 8)),
  sign_settings: sign(
    `<path d="${toothed(50, 50, 30, 8, 11)}${hole(50, 50, 13)}" fill="${INK}" fill-rule="evenodd"/>`,
  ),
  sign_share: sign(
    line('M74 24 28 50 74 76', 7) + dot(74, 24, 12) + dot(28, 50, 12) + dot(74, 76, 12),
  ),
};

/**
 * Apart from the switch, which lies at 60, the wires enter and leave at height 50. The cross in
 * the lamp ends on its circle: 50 - 26 x 0.707 is about 31.6.
 */
const circuits = {
  circuit_resistor: sign(line('M2 50H20L25 34 35 66 45 34 55 66 65 34 75 66 80 50H98', 5)),
  circuit_cell: sign(line('M2 50H42M42 22V78M58 50H98', 5) + line('M58 36V64', 10)),
  circuit_lamp: sign(
    line('M2 50H24M76 50H98M31.6 31.6 68.4 68.4M68.4 31.6 31.6 68.4', 5) +
      `<circle cx="50" cy="50" r="26" fill="none" stroke="${INK}" stroke-width="5"/>`,
  ),
  circuit_switch: sign(line('M2 60H28M72 60H98M28 60 68 32', 5) + dot(28, 60, 5) + dot(72, 60, 5)),
};

export const technical = {
  gears: gears(),
  binary_lamps: lamps(),
  pie_chart: pieChart(),
  ...signs,
  ...circuits,
};
