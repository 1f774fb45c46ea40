/*
 * Keeps the keyboard inside the newest visible box over the screen. Each mounted box joins the
 * shared `open` list and listens on the document, but only the last one with a height acts on a
 * key. Unmounting takes it off the list and returns the focus.
 */
import { useEffect, type ComponentRef, type RefObject } from 'react';
import type { View } from 'react-native';
import { useStableCallback } from '@/core/kit/useStableCallback';

const open: HTMLElement[] = [];

const focusable = 'a[href], button, input, textarea, [tabindex]:not([tabindex="-1"])';

/** A dialog without a name of its own has that of what stands first in it. */
function name(box: HTMLElement) {
  const [first] = box.innerText.trim().split('\n');
  if (first) box.ariaLabel = first;
}

/** The keyboard stays in what has opened over the screen, and goes back where it was afterwards. */
export function useDialogFocus(
  ref: RefObject<ComponentRef<typeof View> | null>,
  onEscape: () => void,
) {
  const escape = useStableCallback(onEscape);
  useEffect(() => {
    const box = ref.current as unknown as HTMLElement | null;
    if (!box) return;
    // Read before the box takes the focus, or the way back would be lost.
    const before = document.activeElement;
    const onKeyDown = (event: KeyboardEvent) => {
      const top = open.findLast((each) => each.offsetHeight > 0);
      // The body counts as ours, since keys go there when no element has the focus.
      const isOurs = event.target === document.body || box.contains(event.target as Node);
      if (top !== box || !isOurs) return;
      if (event.key === 'Escape') escape();
      if (event.key === 'Tab') stayInside(box, event);
    };
    // Content may come later and change the box's size, so the name is then read again.
    const growth = new ResizeObserver(() => name(box));
    if (box.role === 'dialog' && !box.ariaLabel) {
      name(box);
      growth.observe(box);
    }
    open.push(box);
    box.focus({ preventScroll: true });
    document.addEventListener('keydown', onKeyDown);
    return () => {
      growth.disconnect();
      document.removeEventListener('keydown', onKeyDown);
      open.splice(open.indexOf(box), 1);
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [ref, escape]);
}

function stayInside(box: HTMLElement, event: KeyboardEvent) {
  const stops = [...box.querySelectorAll<HTMLElement>(focusable)];
  // Tab on the last stop leads to the first, Shift+Tab on the first to the last.
  const [next, end] = event.shiftKey ? [stops.at(-1), stops[0]] : [stops[0], stops.at(-1)];
  const here = document.activeElement;
  // The box itself has the focus after opening, so the first Tab is led to a stop too.
  const isAtEnd = here === end || here === box || !box.contains(here);
  if (!isAtEnd) return;
  // Also done when there are no stops, which keeps the focus from leaving.
  event.preventDefault();
  next?.focus();
}
