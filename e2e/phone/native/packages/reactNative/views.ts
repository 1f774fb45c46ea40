import { isIOS, nothing } from '../../host';
import { fireLater, type View, type ViewFake } from '../../views';
import type { PackageFake } from '../../modules';

const textInput: ViewFake = {
  commands: {
    focus: (view) => fireLater(view, 'topFocus'),
    blur: (view) => fireLater(view, 'topBlur'),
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

const scrollView: ViewFake = {
  commands: { scrollTo: nothing, scrollToEnd: nothing, flashScrollIndicators: nothing },
};

export const views: PackageFake = {
  views: {
    AndroidTextInput: textInput,
    RCTSinglelineTextInputView: textInput,
    RCTMultilineTextInputView: textInput,
    RCTImageView: image,
    RCTScrollView: scrollView,
    AndroidHorizontalScrollView: scrollView,
    RCTModalHostView: { appeared: (view: View) => fireLater(view, 'topShow') },
  },
};
