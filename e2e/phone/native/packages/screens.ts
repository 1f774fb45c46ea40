import { findUnder, isWithin } from '../finger';
import { host, isIOS } from '../host';
import type { PackageFake } from '../modules';
import { fire, fireLater, getScreen, isOpen, type Drawing, type View } from '../views';

const findScreens = (drawings: readonly Drawing[]): Drawing[][] =>
  drawings.flatMap(({ view, children }) => [
    ...(view.name === 'RNSScreenStack' ? [children.filter(isOpen)] : []),
    ...findScreens(children),
  ]);

/**
 * A finger moves to the right. Since iOS 26 that takes the topmost screen away wherever it begins,
 * unless the screen says otherwise, or the finger lies on something that stands over all screens.
 */
export function swipe(from: 'middle' | 'edge'): void {
  const stack = findScreens(getScreen()).findLast((screens) => screens.length > 1);
  const top = stack?.at(-1);
  if (!isIOS || !top || top.props.gestureEnabled === false) return;
  const x = from === 'edge' ? 1 : host.width / 2;
  if (!isWithin(findUnder({ x, y: host.height / 2 }), top.view)) return;
  if (from === 'middle' && top.props.fullScreenSwipeEnabled === 'false') return;
  const event = top.props.preventNativeDismiss ? 'topNativeDismissCancelled' : 'topDismissed';
  fire(top.view, event, { dismissCount: 1 });
}

const appeared = (view: View) => {
  fireLater(view, 'topWillAppear');
  fireLater(view, 'topAppear');
};

export const screens: PackageFake = {
  modules: { RNSModule: {} },
  views: {
    RNSScreen: { appeared, style: () => ({ position: 'absolute', width: '100%', height: '100%' }) },
  },
};
