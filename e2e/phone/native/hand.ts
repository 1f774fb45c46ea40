import { host } from './host';
import { isOpen } from './packages/screens';
import { fire, getScreen, type Drawing, type View } from './views';

const isScreen = ({ view }: Drawing) => view.name === 'RNSScreen';

/** What can be seen of all that lies side by side. A screen hides those below it. */
export function inSight(drawings: readonly Drawing[]): Drawing[] {
  const top = drawings.findLast(isOpen);
  return drawings.filter(
    (drawing) => drawing.props.display !== 'none' && (!isScreen(drawing) || drawing === top),
  );
}

/** What the player sees, with all that stands around it. */
function* look(drawings = getScreen(), around: Drawing[] = []): Generator<Drawing[]> {
  for (const drawing of inSight(drawings)) {
    const path = [drawing, ...around];
    yield path;
    yield* look(drawing.children, path);
  }
}

export const readText = ({ view, props, children }: Drawing): string =>
  view.name === 'RCTRawText' ? String(props.text) : children.map(readText).join('');

const find = (id: string, text?: string) =>
  Array.from(look()).filter(
    ([drawing]) => drawing.props.testID === id && (!text || readText(drawing) === text),
  );

/** The player's eye: what is on the screen. */
export const eye = {
  sees: (id: string, text?: string) => find(id, text).length > 0,
  /** Everything that has an id, for a journey that waits in vain. */
  survey: () =>
    Array.from(look())
      .flatMap(([{ props }]) => (props.testID ? String(props.testID) : []))
      .join(' '),
};

const TAP = 50;

/**
 * Nothing is laid out here: what lies side by side is as near as the letters of a word, and all else far. Two
 * taps on one place are a double tap.
 */
const findPlace = ([drawing, parent = drawing]: Drawing[]) => ({
  pageX: 100 * parent.view.tag,
  pageY: 20,
  locationX: 5,
  locationY: 5,
});

type Place = ReturnType<typeof findPlace>;

function touch(view: View, event: string, place: Place, isDown: boolean) {
  const finger = { identifier: 0, target: view.tag, timestamp: performance.now(), ...place };
  const touches = isDown ? [finger] : [];
  fire(view, event, { ...finger, touches, changedTouches: [finger], targetTouches: touches });
}

export const isInput = ({ view }: Drawing) => /TextInput/.test(view.name);
const findInput = (drawing: Drawing): Drawing | undefined =>
  isInput(drawing) ? drawing : drawing.children.map(findInput).find(Boolean);

/** Nobody presses what does not take a press yet. */
const isShut = ({ props }: Drawing) =>
  props.pointerEvents === 'none' ||
  (props.accessibilityState as { disabled?: boolean } | undefined)?.disabled === true;

/** A dialog or a sheet lies over what screen readers are to pass by. */
const isCovered = ({ props }: Drawing) =>
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants';

let isDown = false;
let letters = 0;

/** A finger on the first of them, which lies in the others. */
export function tap(path: Drawing[]): void {
  const [{ view }] = path;
  const place = findPlace(path);
  touch(view, 'topTouchStart', place, true);
  isDown = true;
  host.after(TAP, () => {
    touch(view, 'topTouchEnd', place, false);
    isDown = false;
  });
}

/** The player's hand. Each says whether there was something to take. */
export const hand = {
  press(id: string, text?: string): boolean {
    const [path] = find(id, text);
    if (!path || path.some(isShut) || path.slice(1).some(isCovered)) return false;
    tap(path);
    return true;
  },

  /** React Native gives a touch to one view at a time: a second finger would press in vain. */
  hasLeft: () => !isDown,

  type(id: string, text: string): boolean {
    const input = find(id)
      .map(([drawing]) => findInput(drawing))
      .find(Boolean);
    if (!input) return false;
    letters += 1;
    fire(input.view, 'topFocus');
    fire(input.view, 'topChange', { text, eventCount: letters });
    fire(input.view, 'topEndEditing', { text });
    fire(input.view, 'topBlur');
    return true;
  },
};
