/*
 * Draws a linear gradient over the whole of its place as an SVG. The colours become stops spread
 * evenly along the line from `start` to `end`, so three of them sit at 0, 0.5 and 1. Alpha is
 * split off each colour and handed to the stop as its opacity.
 */
import { useId } from 'react';
import { getOpacityFromColor } from './getOpacityFromColor';
import type { GradientFillProps } from './GradientFill';
import { Defs, LinearGradient, Rect, Stop, Svg } from './svg/svg';

export function GradientFill({ colors, start, end, borderRadius }: GradientFillProps) {
  // SVG ids count for the whole page. With a fixed one, two gradients on a page would both be
  // painted with the first one's stops.
  const id = useId();
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <LinearGradient id={id} x1={start.x} y1={start.y} x2={end.x} y2={end.y}>
          {colors.map((color, at) => (
            <Stop
              key={at}
              offset={at / (colors.length - 1)}
              stopColor={withoutAlpha(color)}
              stopOpacity={getOpacityFromColor(color)}
            />
          ))}
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" rx={borderRadius} fill={`url(#${id})`} />
    </Svg>
  );
}

/** A browser would multiply a colour's own alpha with the stop's. */
const withoutAlpha = (color: string) =>
  color
    .replace(/rgba?\(([^,]+,[^,]+,[^,]+),[^)]*\)/, 'rgb($1)')
    .replace(/^(#[0-9a-f]{6})[0-9a-f]{2}$/i, '$1');
