const functional = /rgba?\(\d+, \d+, \d+, (\d*\.?\d+)\)/;
const withAlpha = /^#[0-9a-f]{6}([0-9a-f]{2})$/i;

/** How opaque a colour of the palette is, from 0 to 1. */
export function getOpacityFromColor(color: string): number {
  const alpha = functional.exec(color)?.[1];
  if (alpha !== undefined) return Number(alpha);
  const digits = withAlpha.exec(color)?.[1];
  return digits === undefined ? 1 : parseInt(digits, 16) / 255;
}
