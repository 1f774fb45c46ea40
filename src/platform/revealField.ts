import { TextInput, type HostInstance, type ScrollView } from 'react-native';

type Element = NonNullable<HostInstance['parentElement']>;
type Scroller = Element & Pick<ScrollView, 'scrollTo'>;

/** What stays free above and below the field. */
const MARGIN = 16;

const canScroll = (view: Element): view is Scroller =>
  'scrollTo' in view && view.scrollHeight > view.clientHeight;

/** The nearest view around the field that can bring it up; none for a field outside of the room. */
function findScroller(field: HostInstance, room: unknown) {
  let scroller: Scroller | undefined;
  for (let view = field.parentElement; view; view = view.parentElement) {
    if (!scroller && canScroll(view)) scroller = view;
    if (view === room) return scroller;
  }
  return undefined;
}

/**
 * Scrolls the field that is typed in to where it can be seen. Android mostly does so by itself,
 * iPhones leave it below the edge when the keyboard takes room away.
 */
export function revealField({ currentTarget }: { currentTarget: unknown }) {
  const field = TextInput.State.currentlyFocusedInput() as HostInstance | null;
  const scroller = field && findScroller(field, currentTarget);
  if (!scroller) return;
  const { top, bottom } = field.getBoundingClientRect();
  const view = scroller.getBoundingClientRect();
  const above = top - MARGIN - view.top;
  const below = bottom + MARGIN - view.bottom;
  // Of a field that is higher than its place, the beginning shows.
  const way = below > 0 ? Math.min(below, above) : Math.min(above, 0);
  if (way !== 0) scroller.scrollTo({ y: Math.max(0, scroller.scrollTop + way) });
}
