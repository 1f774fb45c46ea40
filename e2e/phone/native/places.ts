import { boxOf } from './layout';
import { offsetOf } from './scrolling';
import { viewFakes, type Drawing, type Props, type View } from './views';
import { movedBy } from './packages/reactNative/animated';

/** Where something stands in the window. */
export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Move = Record<string, unknown>;

/** Of all that a style can turn and stretch, only what moves a view takes it from under a finger. */
function shiftOf(props: Props): readonly number[] {
  const moves = Array.isArray(props.transform) ? (props.transform as Move[]) : [];
  const sum = (name: string) => moves.reduce((total, move) => total + (Number(move[name]) || 0), 0);
  return [sum('translateX'), sum('translateY')];
}

/** Where it stands inside of a view that stands there. */
export function placeIn({ view, props }: Drawing, parent: Place, shift: readonly number[]): Place {
  const { left, top, width, height } = boxOf(view);
  const [x, y] = shiftOf({ ...props, ...movedBy(view) });
  return { x: parent.x + left + x + shift[0], y: parent.y + top + y + shift[1], width, height };
}

/** How far a view moves what lies in it. */
export const innerShiftOf = (view: View): readonly number[] =>
  viewFakes.get(view.name)?.shift?.(view) ?? offsetOf(view).map((value) => -value);

export const corner: Place = { x: 0, y: 0, width: 0, height: 0 };

export function placeOf(view: View): Place {
  if (!view.drawn) return corner;
  const { parent } = view;
  return placeIn(
    view.drawn,
    parent ? placeOf(parent) : corner,
    parent ? innerShiftOf(parent) : [0, 0],
  );
}
