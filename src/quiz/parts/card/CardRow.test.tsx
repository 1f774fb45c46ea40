import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { CardRow } from './CardRow';

const VIEW = 560;
const WIDTH = 234;
const STEP = 250;

const itemsOf = (letters: string) => [...letters].map((_id) => ({ _id }));
const rowOf = (letters: string) => (
  <CardRow
    testID="row"
    items={itemsOf(letters)}
    cardWidth={WIDTH}
    height={100}
    renderCard={({ _id }) => <View testID={_id} />}
  />
);

type Node = ReturnType<typeof screen.getByTestId>;

/** What the phone itself has as the children of a view. */
const viewsIn = ({ children }: Node): Node[] =>
  children.flatMap((child: Node | string) =>
    typeof child === 'string' ? [] : typeof child.type === 'string' ? [child] : viewsIn(child),
  );

type Child = { name: string; x: number; width: number };
type Content = { children: Child[]; width: number; from?: number };

/** Where everything lies: side by side, as wide as its style says. */
function layOut(): Content {
  const list = screen.getByTestId('row');
  const { paddingHorizontal = 0, ...row }: ViewStyle = StyleSheet.flatten(
    list.props.contentContainerStyle,
  );
  const [start, end] = [row.paddingLeft, row.paddingRight].map((one) =>
    Number(one ?? paddingHorizontal),
  );
  const styles = viewsIn(viewsIn(list)[0]).map((child) => ({
    name: within(child).queryByTestId(/^[a-z]$/)?.props.testID,
    style: StyleSheet.flatten<ViewStyle>(child.props.style),
  }));
  let x = start;
  const children = styles.map(({ name, style: { position, left, width } }, at) => {
    const isFlowing = position !== 'absolute';
    const child = {
      name: name ?? (isFlowing ? `${at}` : 'held'),
      x: isFlowing ? x : Number(left),
      width: Number(width),
    };
    if (isFlowing) x += child.width;
    return child;
  });
  const width = x + end;
  return {
    width,
    from: list.props.maintainVisibleContentPosition?.minIndexForVisible,
    // What is as wide as the content.
    children: children.map((one) => (one.width ? one : { ...one, width: width - one.x })),
  };
}

const lastOffset = ({ width }: Content) => Math.max(0, width - VIEW);

/**
 * What the phones do with `maintainVisibleContentPosition`: the first child that is seen, or the last of all, is held.
 * Android cuts the result to the length of the content. An iPhone has cut it before, and takes any result; a child
 * that has gone is there in use again as another, which is somewhere.
 */
const systems = {
  android: (offset: number, way: number | undefined, content: Content) =>
    Math.min(Math.max(0, offset + (way ?? 0)), lastOffset(content)),
  ios: (offset: number, way: number | undefined, content: Content) =>
    Math.min(offset, lastOffset(content)) + (way ?? 1234),
};

function scrollBy(system: keyof typeof systems, offset: number, before: Content) {
  const content = layOut();
  if (before.from === undefined) return Math.min(offset, lastOffset(content));
  const choice = before.children.slice(before.from);
  const held = choice.find(({ x, width }) => x + width > offset) ?? choice.at(-1);
  const now = content.children.find(({ name }) => name === held?.name);
  return systems[system](offset, now && held && now.x - held.x, content);
}

const tellOffset = (x: number) =>
  fireEvent.scroll(screen.getByTestId('row'), { nativeEvent: { contentOffset: { x, y: 0 } } });

const placeOf = (card: string, offset: number) =>
  (layOut().children.find(({ name }) => name === card)?.x ?? NaN) - offset;

const end = 32 + 8 * STEP - VIEW;

describe.each(['android', 'ios'] as const)('on %s', (system) => {
  test.each<[string, number, string, string, string, number]>([
    ['one before it goes', 500, 'abcdefgh', 'bcdefgh', 'c', 0],
    ['one before it goes that is still half seen', 400, 'abcdefgh', 'acdefgh', 'c', 0],
    ['others come before it', 500, 'abcdefgh', 'abxycdefgh', 'c', 0],
    ['others come before the first', 1, 'abcdefgh', 'xyabcdefgh', 'a', 0],
    ['one before it goes and the row is at its end', end, 'abcdefgh', 'bcdefgh', 'g', 0],
    ['it is the next after one that goes', 500, 'abcdefgh', 'abdefgh', 'd', 0],
    ['others after it go', 500, 'abcdefgh', 'abcdef', 'c', 0],
    // Who is at the start sees what comes first.
    ['others come before the first at the start', 0, 'abcdefgh', 'xyabcdefgh', 'a', 2 * STEP],
    // Where there is no room, it moves as little as possible.
    ['the first goes', 0, 'abcdefgh', 'bcdefgh', 'b', -STEP],
    ['the first goes and is half seen', 150, 'abcdefgh', 'bcdefgh', 'b', 150 - STEP],
    ['one comes into a short row', 0, 'a', 'xa', 'a', STEP],
    ['most others go', end, 'abcdefgh', 'abg', 'g', STEP],
  ])('the card stays when %s', (_, offset, before, after, card, way) => {
    const { rerender } = render(rowOf(before));
    tellOffset(offset);
    const place = placeOf(card, offset);
    const content = layOut();
    rerender(rowOf(after));
    const moved = scrollBy(system, offset, content);
    expect(placeOf(card, moved) - place).toBe(way);
    // The phone tells where it stands now, and nothing is left of what was there before.
    const then = layOut();
    if (moved !== offset) tellOffset(moved);
    const last = scrollBy(system, moved, then);
    expect(placeOf(card, last) - place).toBe(way);
    expect(layOut().width).toBe(32 + after.length * STEP);
    expect([last >= 0, last <= lastOffset(layOut())]).toEqual([true, true]);
  });

  test('other cards begin at the first', () => {
    const { rerender } = render(rowOf('abcdefgh'));
    tellOffset(500);
    const content = layOut();
    rerender(rowOf('stuvwxyz'));
    expect(scrollBy(system, 500, content)).toBe(0);
  });
});

test('the card stays when the row changes below another screen, where Android moves nothing', () => {
  const route = navigation.getCurrentRoute();
  const draw = (letters: string) => <RouteContext value={route}>{rowOf(letters)}</RouteContext>;
  const { rerender } = render(draw('abcdefgh'));
  tellOffset(500);
  const place = placeOf('c', 500);
  act(() => navigation.push(routes.settings));
  rerender(draw('bcdefgh'));
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
  act(() => navigation.pop());
  const [{ x }] = jest.mocked(scrollTo).mock.lastCall;
  expect(placeOf('c', x)).toBe(place);
});
