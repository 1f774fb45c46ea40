import { host, isIOS } from '../host';
import { keyboard } from '../keyboard';
import { boxOf } from '../layout';
import type { PackageFake } from '../modules';
import { fire, type Drawing, type Props, type View } from '../views';

interface Detent {
  value: number;
  kind: string;
  insetTop: number;
  /** Only the app moves the sheet there. */
  programmatic: boolean;
}

/** In a place that is so high. */
function heightOf({ kind, value, insetTop }: Detent, height: number, content: number): number {
  const room = height - insetTop;
  return Math.min(kind === 'content' ? content : value, room);
}

const detentsOf = (props: Props) => (props.detents ?? []) as Detent[];

/** The height of what lies in the sheet: up to the mark that the package sets at its end. */
function findContentHeight(children: readonly Drawing[]): number {
  const wrapper = children.find(({ view }) => view.name === 'BottomSheetContentWrapperView');
  const mark = wrapper?.children.at(-1);
  return mark ? boxOf(mark.view).top : 0;
}

/** Where each sheet stands, or is on its way to. */
const places = new WeakMap<View, number>();

function goTo(view: View, index: number) {
  if (places.get(view) === index) return;
  places.set(view, index);
  host.after(1000 * Number(view.drawn?.props.settleDuration), () => {
    if (places.get(view) === index) fire(view, 'topSettle', { index });
  });
}

const follow = (view: View) => goTo(view, Number(view.drawn?.props.index));

/** Down to the lowest place that a finger may leave it in. */
function pulled(view: View) {
  const index = detentsOf(view.drawn?.props ?? {}).findIndex(({ programmatic }) => !programmatic);
  if (places.get(view) === index) return;
  if (isIOS) keyboard.blur();
  goTo(view, index);
  fire(view, 'topIndexChange', { index });
}

/** A sheet stands at the foot of its place, as high as it is wanted. */
function shift(view: View): readonly number[] {
  const { props = {}, children = [] } = view.drawn ?? {};
  const detent = detentsOf(props)[places.get(view) ?? 0];
  const { height } = boxOf(view);
  if (!detent) return [0, height];
  return [0, height - heightOf(detent, height, findContentHeight(children))];
}

export const bottomSheet: PackageFake = {
  views: {
    BottomSheetView: {
      appeared: follow,
      changed: (view, { index }) => void (index !== view.drawn?.props.index && follow(view)),
      pulled,
      shift,
      /** What lies in it has no more room than the sheet will take. */
      style(props) {
        const heights = detentsOf(props).map((detent) =>
          heightOf(detent, host.height, host.height),
        );
        return { paddingBottom: host.height - Math.max(0, ...heights) };
      },
    },
  },
};
