import { tap } from './finger';
import { isInput, readText } from './hand';
import { complain, isIOS } from './host';
import { fire, getScreen, uncovered, type Drawing, type View } from './views';

/** A place where a screen reader stops, and what it says there. */
interface Stop {
  drawing: Drawing;
  role: string;
  name: string;
  value: string;
  /** What the player can do there besides pressing, by the names that they hear. */
  actions: Map<string, string>;
}

interface Aids {
  accessibilityState?: { disabled?: boolean };
  accessibilityValue?: { text?: string };
  accessibilityActions?: { name: string; label?: string }[];
}
const aidsOf = ({ props }: Drawing) => props as Aids;

const isText = ({ view }: Drawing) => /Text$/.test(view.name);
const isHidden = ({ props }: Drawing) =>
  isIOS
    ? props.accessibilityElementsHidden === true
    : props.importantForAccessibility === 'no-hide-descendants';

/** What is quite clear is no more there to hear than to see. */
const isOutOfSight = ({ props }: Drawing) => props.opacity === 0 && props.pointerEvents === 'none';

/** An iPhone knows some roles by their older name only. */
function roleOf({ props }: Drawing): string {
  const role = String(props.role ?? props.accessibilityRole ?? '');
  if (role === 'adjustable') return 'slider';
  return role === 'slider' && isIOS ? '' : role;
}

/** A text without a word takes no room. */
const isEmpty = (drawing: Drawing) => isText(drawing) && !readText(drawing);

/** What takes a press or a text. */
const isControl = (drawing: Drawing) =>
  drawing.props.focusable === true ||
  isInput(drawing) ||
  /^(button|link|slider)$/.test(roleOf(drawing));

const isElement = (drawing: Drawing) =>
  (drawing.props.accessible === true && !isEmpty(drawing)) || (!isIOS && isControl(drawing));

/** Its own name, or the texts in it; on Android without those that have a stop of their own. */
function nameOf(drawing: Drawing): string {
  const { props, children } = drawing;
  const own = props.accessibilityLabel || (isText(drawing) && readText(drawing));
  if (own || isInput(drawing)) return String(own || props.placeholder || '');
  return children
    .filter((child) => !isHidden(child) && (isIOS || !isElement(child)))
    .map(nameOf)
    .filter(Boolean)
    .join(', ');
}

/** An iPhone moves every slider by single steps; all else is what the app offers. */
const actionsOf = (drawing: Drawing) => {
  const own = isIOS && roleOf(drawing) === 'slider' ? ['increment', 'decrement'] : [];
  const offered = aidsOf(drawing).accessibilityActions ?? [];
  return new Map([
    ...own.map((name) => [name, name] as const),
    ...offered.map(({ name, label = name }) => [label, name] as const),
  ]);
};

const describe = (drawing: Drawing): Stop => ({
  drawing,
  role: roleOf(drawing),
  name: nameOf(drawing),
  value: aidsOf(drawing).accessibilityValue?.text ?? '',
  actions: actionsOf(drawing),
});

const controlsIn = (drawings: Drawing[]): Drawing[] =>
  drawings.flatMap((drawing) =>
    isHidden(drawing)
      ? []
      : [...(isControl(drawing) ? [drawing] : []), ...controlsIn(drawing.children)],
  );

/** Names what nobody can reach or tell apart by ear. */
function judgeStop({ drawing, name }: Stop, at: number, stops: Stop[]) {
  const place = `"${name}" ${String(drawing.props.testID ?? '')}`;
  const before = stops[at - 1]?.name;
  if (!name.trim()) complain(`A screen reader says nothing after "${before}": ${place}`);
  if (!isIOS) {
    // Android hands a view that takes no finger none that explores either.
    if (/^(none|box-only)$/.test(String(drawing.props.pointerEvents)))
      complain(`TalkBack finds ${place} by swiping only`);
    return;
  }
  controlsIn(drawing.children).forEach((lost) =>
    complain(`VoiceOver does not reach "${nameOf(lost)}" in ${place}`),
  );
}

/**
 * Every stop from the first to the last. VoiceOver takes an element with all that lies in it for one; TalkBack
 * goes on inside, to whatever can be pressed, and stops at texts that belong to nothing.
 */
function* listen(drawings = getScreen(), isInside = false): Generator<Stop> {
  for (const drawing of uncovered(drawings)) {
    if (isOutOfSight(drawing)) continue;
    // On iPhones this hides what lies in a view, not the view itself.
    if (isHidden(drawing) && !(isIOS && isElement(drawing) && !isText(drawing))) continue;
    const hasWords =
      (isText(drawing) && !isEmpty(drawing)) || Boolean(drawing.props.accessibilityLabel);
    const isStop = isElement(drawing) || (!isIOS && !isInside && hasWords);
    if (isStop) yield describe(drawing);
    if (isText(drawing)) yield* drawing.children.filter(isControl).map(describe);
    else if (!isStop || !isIOS) yield* listen(drawing.children, isInside || isStop);
  }
}

function* findEscapes(drawings: readonly Drawing[]): Generator<Drawing> {
  for (const drawing of uncovered(drawings)) {
    if (isHidden(drawing)) continue;
    if (drawing.props.onAccessibilityEscape) yield drawing;
    yield* findEscapes(drawing.children);
  }
}

const said: string[] = [];

/** For the app's own announcements. */
export const say = (text: string): void => void said.push(text);

/** TalkBack says the texts of a card with its name. */
const isCalled = (stop: Stop, name: string) =>
  stop.name === name || (!isIOS && stop.name.startsWith(`${name}, `));

function find(role: string, name: string, after?: string) {
  const stops = Array.from(listen());
  const from = after === undefined ? 0 : stops.findIndex((stop) => isCalled(stop, after));
  if (from < 0) return undefined;
  return stops.slice(from).find((stop) => stop.role === role && isCalled(stop, name));
}

/** Nobody presses before they have heard what it is. */
let heard: View | undefined;

/** The player's ear, with a screen reader. `after` is the name of the stop from which they move on. */
export const ear = {
  /** All that is there to hear, and what was said last, for a journey that waits in vain. */
  tellAll: () =>
    [
      ...Array.from(listen(), ({ role, name, value }) => [role, name, value].join(' ').trim()),
      ...said.slice(-9).map((text) => `Said: ${text}`),
    ].join(' | '),
  judge: () => Array.from(listen()).forEach(judgeStop),
  hears: (role: string, name: string) => find(role, name) !== undefined,
  valueOf: (role: string, name: string) => find(role, name)?.value,
  hasSaid: (text: string) => said.some((each) => each.includes(text)),
  choose(role: string, name: string, after?: string): boolean {
    const { drawing } = find(role, name, after) ?? {};
    const isNews = drawing?.view !== heard;
    heard = drawing?.view;
    if (!drawing || isNews || aidsOf(drawing).accessibilityState?.disabled) return false;
    if (isIOS && drawing.props.onAccessibilityTap) fire(drawing.view, 'topAccessibilityTap');
    else if (!isIOS && drawing.props.focusable) fire(drawing.view, 'topClick');
    else return tap(drawing.view);
    return true;
  },
  /** Two fingers draw a Z: what has opened over the screen closes. */
  escape(): void {
    const stop = Array.from(findEscapes(getScreen())).at(-1);
    if (stop) fire(stop.view, 'topAccessibilityEscape');
  },
  act(role: string, name: string, action: string): boolean {
    const { drawing, actions } = find(role, name) ?? {};
    const actionName = actions?.get(action);
    if (!drawing || !actionName) return false;
    fire(drawing.view, 'topAccessibilityAction', { actionName });
    return true;
  },
};
