/**
 * A page hears of the back button only when an entry of its own history goes. So one entry, the
 * guard, lies on top: going back takes it away, and it is put back when somebody used the press.
 */
const GUARD = 'backKeyGuard';

const listeners: (() => boolean)[] = [];

function guard() {
  if (history.state !== GUARD) history.pushState(GUARD, '');
}

function onBack() {
  const isUsed = [...listeners].reverse().some((listener) => listener());
  if (isUsed) {
    guard();
    return;
  }
  history.back();
  // On the very first page of a tab there is nowhere to go: guard the page again once it is used.
  addEventListener('pointerdown', guard, { once: true, capture: true });
}

export const backKey = {
  on(listener: () => boolean): () => void {
    if (listeners.length === 0) {
      guard();
      addEventListener('popstate', onBack);
    }
    listeners.push(listener);
    return () => {
      const index = listeners.lastIndexOf(listener);
      if (index >= 0) listeners.splice(index, 1);
      if (listeners.length === 0) removeEventListener('popstate', onBack);
    };
  },
};
