/** @jest-environment jsdom */
import { backKey } from './backKey.web';

/**
 * Going back is asynchronous, so this waits for popstate. The listener of backKey was added
 * earlier and therefore has run before the promise resolves.
 */
const goBack = () =>
  new Promise((resolve) => {
    addEventListener('popstate', resolve, { once: true });
    history.back();
  });

describe('the back button of the browser', () => {
  const stops: (() => void)[] = [];
  const listen = (listener: () => boolean) => stops.push(backKey.on(listener));
  // Emptying the list also makes backKey drop its popstate listener, so each test starts without
  // one.
  afterEach(() => stops.splice(0).forEach((stop) => stop()));

  it('asks the newest listener first, until one uses the press, and never leaves the page then', async () => {
    const asked: string[] = [];
    const tell = (name: string, isUsed: boolean) => () => {
      asked.push(name);
      return isUsed;
    };
    listen(tell('home', true));
    listen(tell('screen', true));
    listen(tell('sheet', false));

    await goBack();
    await goBack();

    // Each press stops at 'screen', so 'home' is not asked. The second press is heard only because
    // the guard entry was put back.
    expect(asked).toEqual(['sheet', 'screen', 'sheet', 'screen']);
  });

  it('lets the page go when nobody uses the press', async () => {
    listen(() => false);
    const leave = jest.spyOn(history, 'back');

    await goBack();

    // One call comes from goBack, the other from backKey passing the unused press on.
    expect(leave).toHaveBeenCalledTimes(2);
  });
});
