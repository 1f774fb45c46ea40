import { nothing } from '../host';
import { quiet, type PackageFake } from '../modules';
import { fireLater, type View } from '../views';

const LOADING = 50;

/** An empty page: what the app writes into it stays there. */
const appeared = (view: View) =>
  fireLater(view, 'topLoadingFinish', { url: '', loading: false, title: '' }, LOADING);

export const webView: PackageFake = {
  modules: {
    RNCWebViewModule: quiet('isFileUploadSupported', 'shouldStartLoadWithLockIdentifier'),
  },
  views: { RNCWebView: { appeared, commands: { injectJavaScript: nothing } } },
};
