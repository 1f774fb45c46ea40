import { emit } from './callables';
import { host, isIOS } from './host';
import { fire, isUncovered, type View } from './views';

/*
 * The phone's keyboard. It comes with the field that is typed in, covers the foot of the window, and goes when
 * the app takes the focus from the field, or the field goes.
 */

/** How high it is, with its row of suggestions. */
const HEIGHT = isIOS ? 336 : 270;
/** iPhones say beforehand what will happen. */
const SLIDE = isIOS ? 250 : 0;

let field: View | undefined;
let isUp = false;
let isMoving = false;

/** Where the keyboard begins; else the window's end. */
export const getKeyboardTop = (): number => host.height - (isUp ? HEIGHT : 0);

function move(isWanted: boolean) {
  if (isUp === isWanted) return;
  isUp = isWanted;
  const screenY = getKeyboardTop();
  const end = { screenX: 0, screenY, width: host.width, height: host.height - screenY };
  const event = { duration: SLIDE, easing: 'keyboard', startCoordinates: end, endCoordinates: end };
  const name = isUp ? 'Show' : 'Hide';
  if (isIOS) emit(`keyboardWill${name}`, event);
  isMoving = true;
  host.after(SLIDE, () => {
    isMoving = false;
    emit(`keyboardDid${name}`, event);
  });
}

export const keyboard = {
  /** Nobody presses before the page has come to rest. */
  isMoving: () => isMoving || (isUp && !field),
  /** What is typed in. */
  getField: () => (isUp && field?.drawn ? field : undefined),

  focus(view: View) {
    if (field !== view || !view.drawn) {
      keyboard.blur(field);
      field = view;
      fire(view, 'topFocus');
    }
    move(view.drawn?.props.showSoftInputOnFocus !== false);
  },

  /** Brings it back to the field that has kept the focus. The app hears of no new one. */
  touch(view: View) {
    if (field === view) keyboard.focus(view);
  },

  /** Another field may take it over in the same moment. */
  blur(view = field) {
    if (!view || view !== field) return;
    field = undefined;
    fire(view, 'topEndEditing', { text: '' });
    fire(view, 'topBlur');
    host.after(1, () => move(field !== undefined));
  },

  /** A field that has gone, or lies below another screen, is typed in no more. */
  follow() {
    if (field && !isUncovered(field)) keyboard.blur();
  },

  /** Android's key for going back closes it first. The field keeps the focus. */
  close(): boolean {
    const wasUp = isUp && field !== undefined;
    move(false);
    return wasUp;
  },
};
