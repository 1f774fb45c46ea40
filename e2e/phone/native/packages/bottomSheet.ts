import { host } from '../host';
import { boxOf } from '../layout';
import type { PackageFake } from '../modules';
import type { Drawing, Props, View } from '../views';

interface Detent {
  value: number;
  kind: string;
  insetTop: number;
}

/** In a place that is so high. */
function heightOf({ kind, value, insetTop }: Detent, height: number, content: number): number {
  const room = height - insetTop;
  const wanted = { content, percentage: (value / 100) * room }[kind] ?? value;
  return Math.min(wanted, room);
}

const detentsOf = (props: Props) => (props.detents ?? []) as Detent[];

/** The height of what lies in the sheet: up to the mark that the package sets at its end. */
function findContentHeight(children: readonly Drawing[]): number {
  const wrapper = children.find(({ view }) => view.name === 'BottomSheetContentWrapperView');
  const mark = wrapper?.children.at(-1);
  return mark ? boxOf(mark.view).top : 0;
}

/** A sheet stands at the foot of its place, as high as it is wanted. */
function shift(view: View): readonly number[] {
  const { props = {}, children = [] } = view.drawn ?? {};
  const detent = detentsOf(props)[Number(props.index)];
  const { height } = boxOf(view);
  if (!detent) return [0, height];
  return [0, height - heightOf(detent, height, findContentHeight(children))];
}

export const bottomSheet: PackageFake = {
  views: {
    BottomSheetView: {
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
