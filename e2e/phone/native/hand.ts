import { hasLeft, pull, tap } from './finger';
import { keyboard } from './keyboard';
import { placeOf } from './places';
import { fire, getScreen, uncovered, type Drawing, type View } from './views';

/** What the player sees, with all that stands around it. */
function* look(drawings = getScreen(), around: Drawing[] = []): Generator<Drawing[]> {
  for (const drawing of uncovered(drawings)) {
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
  /** How far below the top of the window it stands. */
  topOf: (id: string) => find(id).map(([{ view }]) => placeOf(view).y)[0],
  /** Everything that has an id, for a journey that waits in vain. */
  survey: () =>
    Array.from(look())
      .flatMap(([{ props }]) => (props.testID ? String(props.testID) : []))
      .join(' '),
};

export const isInput = ({ view }: Drawing) => /TextInput/.test(view.name);
const findInput = (drawing: Drawing): Drawing | undefined =>
  isInput(drawing) ? drawing : drawing.children.map(findInput).find(Boolean);

/** Nobody presses what does not take a press yet. */
const isShut = ({ props }: Drawing) =>
  props.pointerEvents === 'none' ||
  (props.accessibilityState as { disabled?: boolean } | undefined)?.disabled === true;

let letters = 0;
/** The field that the player has tapped, and that has not taken the keyboard yet. */
let wanted: View | undefined;

/** The player's hand. Each says whether there was something to take. */
export const hand = {
  press(id: string, text?: string, time?: number): boolean {
    const [path] = find(id, text);
    if (!path || path.some(isShut)) return false;
    return tap(path[0].view, time);
  },

  hasLeft,

  pullDown(id: string): boolean {
    const [path] = find(id);
    return path !== undefined && pull(path[0].view);
  },

  type(id: string, text: string): boolean {
    const input = find(id)
      .map(([drawing]) => findInput(drawing))
      .find(Boolean);
    if (!input) return false;
    if (keyboard.getField() !== input.view) {
      if (wanted !== input.view && tap(input.view)) wanted = input.view;
      return false;
    }
    wanted = undefined;
    return hand.write(text);
  },

  /** Into the field that has the keyboard. */
  write(text: string): boolean {
    const field = keyboard.getField();
    if (!field) return false;
    letters += 1;
    fire(field, 'topChange', { text, eventCount: letters });
    return true;
  },
};
