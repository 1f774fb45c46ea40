import { defaultTheme } from './defaultTheme';

/** What texts need against their ground, so that people can read them. */
export const READABLE = 4.5;

type Channels = [red: number, green: number, blue: number, alpha: number];

function read(color: string): Channels {
  const [red, green, blue, alpha = 1] =
    color[0] === '#'
      ? [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16))
      : (color.match(/[\d.]+/g) ?? []).map(Number);
  return [red, green, blue, alpha];
}

const write = ([red, green, blue]: Channels) =>
  `#${[red, green, blue].map((part) => Math.round(part).toString(16).padStart(2, '0')).join('')}`;

/** How a colour looks that lets something of the ground through. */
export function lay(color: string, ground: string): string {
  const under = read(ground);
  const [red, green, blue, alpha] = read(color);
  const mix = (part: number, at: number) => part * alpha + under[at] * (1 - alpha);
  return write([mix(red, 0), mix(green, 1), mix(blue, 2), 1]);
}

function getLight(color: string): number {
  const [red, green, blue] = read(color).map((part) => {
    const share = part / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** From 1, the same, to 21, black on white. */
export function getContrast(ink: string, ground: string): number {
  const lights = [getLight(lay(ink, ground)), getLight(ground)];
  return (Math.max(...lights) + 0.05) / (Math.min(...lights) + 0.05);
}

const { systemGrey0: white, systemGrey950: black } = defaultTheme;

/**
 * The colours of a button as they are wanted, or the nearest that can be read: white on a fill that
 * is a little too light gets a deeper one, on a bright fill the text turns dark.
 */
export function getLegible(fill: string, ink: string, ground: string) {
  let seen = lay(fill, ground);
  const contrast = getContrast(ink, seen);
  if (contrast >= READABLE) return { fill, ink };
  const isNear = contrast >= 3 && getLight(ink) > getLight(seen);
  const other = getContrast(white, seen) > getContrast(black, seen) ? white : black;
  const text = isNear ? ink : other;
  if (getContrast(text, seen) >= READABLE) return { fill, ink: text };
  const shade = text === black ? 'rgba(255, 255, 255, 0.03)' : 'rgba(0, 0, 0, 0.03)';
  while (getContrast(text, seen) < READABLE) seen = lay(shade, seen);
  return { fill: seen, ink: text };
}
