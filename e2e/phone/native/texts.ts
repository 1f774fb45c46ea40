import type { MeasureFunction } from 'yoga-layout/load';
import { host } from './host';
import type { Drawing, Props } from './views';

const SIZE = 14;

/** What a text inherits from the one around it. */
const takeOver = (props: Props, from: Props): Props => ({
  fontFamily: props.fontFamily ?? from.fontFamily,
  fontSize: props.fontSize ?? from.fontSize,
  letterSpacing: props.letterSpacing ?? from.letterSpacing,
  lineHeight: props.lineHeight ?? from.lineHeight,
  textTransform: props.textTransform ?? from.textTransform,
});

const fontOf = ({ fontFamily }: Props) => host.findFont(String(fontFamily ?? ''));

function getLineHeight(style: Props): number {
  const size = Number(style.fontSize ?? SIZE);
  return Number(style.lineHeight ?? size * fontOf(style).lineHeight);
}

/** A word, the room between two, or the end of a line. */
interface Piece {
  text: string;
  width: number;
  lineHeight: number;
}

function cut({ view, props, children }: Drawing, around: Props): Piece[] {
  const style = takeOver(props, around);
  if (view.name !== 'RCTRawText') return children.flatMap((child) => cut(child, style));
  const text = String(props.text ?? '');
  const font = fontOf(style);
  const size = Number(style.fontSize ?? SIZE);
  const spacing = Number(style.letterSpacing ?? 0);
  const widthOf = (piece: string) =>
    Array.from(piece).reduce((sum, letter) => sum + size * font.widthOf(letter) + spacing, 0);
  return (style.textTransform === 'uppercase' ? text.toUpperCase() : text)
    .split(/(\n|[^\S\n]+|(?<=-))/)
    .filter(Boolean)
    .map((piece) => ({ text: piece, width: widthOf(piece), lineHeight: getLineHeight(style) }));
}

/** How much room a text takes in a column of that width. */
export function measureText(drawing: Drawing): MeasureFunction {
  const pieces = cut(drawing, {});
  const most = Number(drawing.props.numberOfLines) || Infinity;
  const least = getLineHeight(drawing.props);
  return (room, mode) => {
    const end = mode === host.yoga.MEASURE_MODE_UNDEFINED ? Infinity : room;
    const lines = [{ width: 0, height: 0 }];
    let at = 0;
    for (const { text, width, lineHeight } of pieces) {
      const isRoom = !text.trim();
      if (text === '\n' || (!isRoom && at > 0 && at + width > end)) {
        lines.push({ width: 0, height: 0 });
        at = 0;
      }
      if (text === '\n') continue;
      const line = lines[lines.length - 1];
      at += width;
      // What hangs over at the end of a line takes no room.
      if (!isRoom) line.width = at;
      line.height = Math.max(line.height, lineHeight);
    }
    const widest = Math.max(...lines.map(({ width }) => width));
    return {
      // Up to a whole dot, as phones do: the layout counts less exactly.
      width: Math.min(end, Math.ceil(widest * host.scale) / host.scale),
      height: lines.slice(0, most).reduce((sum, { height }) => sum + (height || least), 0),
    };
  };
}

/** A field is as high as one line of what stands in it. */
export const measureField =
  ({ props }: Drawing): MeasureFunction =>
  (width) => ({ width, height: getLineHeight(props) });
