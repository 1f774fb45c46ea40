import { say } from '../../ear';
import { complain, host, isIOS, soon } from '../../host';
import { constants, listeners, quiet, type PackageFake } from '../../modules';

const reactNativeVersion = { major: 0, minor: 86, patch: 3, prerelease: null };
const { width, height, scale } = host;
const screen = { width, height, scale, fontScale: 1 };
const pixels = { ...screen, width: scale * width, height: scale * height, densityDpi: 480 };

const no = (tell: (isSo: boolean) => void) => tell(false);

/** The phone itself: its size, its language, its settings. */
export const device: PackageFake = {
  modules: {
    PlatformConstants: constants(
      isIOS
        ? { osVersion: '26.1', systemName: 'iOS', interfaceIdiom: 'phone', reactNativeVersion }
        : { Version: 36, Release: '16', uiMode: 'normal', reactNativeVersion },
    ),
    DeviceInfo: constants({
      Dimensions: isIOS
        ? { window: screen, screen }
        : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      isEdgeToEdge: true,
    }),
    SourceCode: constants({ scriptURL: 'file:///app/main.jsbundle' }),
    I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
    Appearance: { getColorScheme: () => 'light', ...listeners },
    StatusBarManager: {
      ...constants({ HEIGHT: 24 }),
      ...quiet('setStyle', 'setColor', 'setHidden', 'setTranslucent'),
      ...quiet('setNetworkActivityIndicatorVisible'),
      ...listeners,
    },
    AccessibilityInfo: {
      isReduceMotionEnabled: no,
      isTouchExplorationEnabled: no,
      announceForAccessibility: say,
    },
    AccessibilityManager: {
      getCurrentReduceMotionState: no,
      getCurrentVoiceOverState: no,
      announceForAccessibilityWithOptions: say,
    },
    KeyboardObserver: listeners,
    ImageLoader: { prefetchImage: () => soon(true) },
    SoundManager: quiet('playTouchSound'),
    Vibration: quiet('vibrate'),
    PermissionsAndroid: {
      requestPermission: () => soon('granted'),
      shouldShowRequestPermissionRationale: () => soon(false),
    },
    DialogManagerAndroid: {},
    ExceptionsManager: {
      reportException: ({ message }: { message: string }) => complain(`Not caught: ${message}`),
    },
  },
  absent: ['FrameRateLogger'],
};
