import { isIOS } from './host';
import { innerShiftOf, placeIn, type Place } from './places';
import { uncovered, type Drawing, type Props } from './views';

/*
 * What lies on what. React Native makes a view of the phone only where something needs one, and only some of these
 * hold what lies in them. All else lies side by side, however deep it stands in the app's own tree.
 */

const has = (props: Props, names: RegExp) =>
  Object.entries(props).some(([name, value]) => value && names.test(name));

const needsOwnView = new RegExp(
  [
    '^on(Click|MoveShould|Pointer|Responder|ShouldBlock|StartShould|Touch)',
    `^(accessible|accessibilityElementsHidden|nativeID|transform${isIOS ? '' : '|elevation'})$`,
  ].join('|'),
);

/** Whether the phone has a view of its own for it that holds its children. */
function holdsChildren({ view, props }: Drawing, parent?: Drawing): boolean {
  const { opacity = 1, pointerEvents, importantForAccessibility: importance = 'auto' } = props;
  return (
    view.name !== 'RCTView' ||
    parent?.props.collapsableChildren === false ||
    props.collapsable === false ||
    opacity !== 1 ||
    importance !== 'auto' ||
    typeof props.zIndex === 'number' ||
    props.isolation === 'isolate' ||
    pointerEvents === 'none' ||
    pointerEvents === 'box-only' ||
    /hidden|scroll/.test(String(props.overflow)) ||
    has(props, needsOwnView)
  );
}

const visible = /^(backgroundColor|border\w*Width|boxShadow|outlineWidth|testID|focusable)$/;

export interface Layer {
  drawing: Drawing;
  place: Place;
  /** What it holds. */
  inner: readonly Drawing[];
}

function spread(
  drawings: readonly Drawing[],
  parent: Place,
  shift: readonly number[],
  around?: Drawing,
): Layer[] {
  return uncovered(drawings).flatMap((drawing) => {
    const { view, props, children } = drawing;
    const place = placeIn(drawing, parent, shift);
    if (holdsChildren(drawing, around)) return [{ drawing, place, inner: children }];
    const own = has(props, visible) ? [{ drawing, place, inner: [] }] : [];
    return [...own, ...spread(children, place, innerShiftOf(view), drawing)];
  });
}

const heightOf = ({ drawing: { props } }: Layer) => Number(props.zIndex ?? 0);

/** What lies side by side there, from the topmost to the lowest. */
export const fromAbove = (...there: Parameters<typeof spread>): Layer[] =>
  spread(...there)
    .reverse()
    .sort((one, other) => heightOf(other) - heightOf(one));
