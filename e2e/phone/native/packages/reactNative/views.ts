import { host, isIOS, nothing } from '../../host';
import { keyboard } from '../../keyboard';
import { roomOf, scrollTo, slideTo } from '../../scrolling';
import { measureField } from '../../texts';
import { fireLater, type View, type ViewFake } from '../../views';
import type { PackageFake } from '../../modules';

const textInput: ViewFake = {
  measure: measureField,
  commands: {
    focus: (view) => void host.after(1, () => keyboard.focus(view)),
    blur: (view) => void host.after(1, () => keyboard.blur(view)),
    setTextAndSelection: nothing,
  },
};

const DOWNLOAD = 20;

const image: ViewFake = {
  appeared(view) {
    if (!isIOS && !view.drawn?.props.shouldNotifyLoadEvents) return;
    fireLater(view, 'topLoad', { source: { width: 100, height: 100, uri: '' } }, DOWNLOAD);
    fireLater(view, 'topLoadEnd', {}, DOWNLOAD);
  },
};

const scroll = (view: View, isSliding: unknown, ...to: readonly number[]) =>
  void host.after(1, () => (isSliding ? slideTo : scrollTo)(view, ...to));

const scrollView: ViewFake = {
  commands: {
    scrollTo: (view, x, y, isSliding) => scroll(view, isSliding, Number(x), Number(y)),
    scrollToEnd: (view, isSliding) => scroll(view, isSliding, ...roomOf(view)),
    flashScrollIndicators: nothing,
  },
};

export const views: PackageFake = {
  views: {
    AndroidTextInput: textInput,
    RCTSinglelineTextInputView: textInput,
    RCTMultilineTextInputView: textInput,
    RCTImageView: image,
    RCTScrollView: scrollView,
    AndroidHorizontalScrollView: scrollView,
  },
};
