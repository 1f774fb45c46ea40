import { host } from './host';
import { keyboard } from './keyboard';
import { boxOf, forget, layOut } from './layout';
import { keepHold, takeHold } from './scrolling';
import { fire, getScreen, show, walk, type Drawing, type View } from './views';

/** React draws several times in a row. The phone tells of the new sizes when it is done. */
const SOON = 1;

const told = new WeakMap<View, string>();
let isSettling = false;

function tellSizes() {
  walk(({ view, props }) => {
    if (!props.onLayout) return;
    const { left: x, top: y, width, height } = boxOf(view);
    const layout = { x, y, width, height };
    const news = JSON.stringify(layout);
    if (told.get(view) === news) return;
    told.set(view, news);
    fire(view, 'topLayout', { layout });
  });
}

/** Puts onto the screen what React has drawn. */
export function draw(drawings: Drawing[]): void {
  const holds = takeHold();
  const gone = show(drawings);
  layOut(getScreen());
  forget(gone);
  keyboard.follow();
  holds.forEach(keepHold);
  if (isSettling) return;
  isSettling = true;
  host.after(SOON, () => {
    isSettling = false;
    tellSizes();
  });
}
