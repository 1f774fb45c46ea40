import { isIOS, soon } from '../../host';
import type { Members, PackageFake } from '../../modules';
import { fetchModule } from './fetch';
import { files } from './files';
import { film } from './film';
import { imageManipulator } from './imageManipulator';
import { imagePicker } from './imagePicker';
import { mediaLibrary } from './mediaLibrary';
import { network } from './network';
import { secureStore } from './secureStore';
import { sound } from './sound';

/** Each system has constants of its own: the others are undefined. */
const constants = (values: Members): Members => new Proxy(values, { has: () => true });

const granted = { granted: true, status: 'granted' };

const idOfDevice = isIOS
  ? { getIosIdForVendorAsync: () => soon('iphone 1') }
  : { androidId: 'android 1' };

let appIcon: string | null = null;

export const expo: PackageFake = {
  expoModules: {
    ExpoAlternateAppIcons: {
      supportsAlternateIcons: isIOS,
      getAppIconName: () => appIcon,
      setAlternateAppIcon(name: string | null) {
        appIcon = name;
        return soon(name);
      },
    },
    ExpoApplication: {
      applicationId: 'com.vornelle',
      applicationName: 'Vornelle',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      ...idOfDevice,
    },
    ExpoAsset: { downloadAsync: soon },
    ExpoAudio: sound,
    ExpoDevice: constants(isIOS ? { modelId: 'iPhone17,1' } : { designName: 'panther' }),
    ExpoFetchModule: fetchModule,
    ExpoImageManipulator: imageManipulator,
    ExponentImagePicker: imagePicker,
    ExponentConstants: constants({
      manifest: '{}',
      getWebViewUserAgentAsync: () => soon('a phone'),
    }),
    // The name of its view lies beside the module.
    ExpoLinearGradient: { ViewPrototypes: {} },
    ExpoMediaLibraryNext: mediaLibrary,
    ExpoNetwork: network as unknown as Members,
    ExpoScreenCapture: { preventScreenCapture: soon, allowScreenCapture: soon },
    ExpoSecureStore: secureStore,
    ExpoTrackingTransparency: isIOS ? { requestPermissionsAsync: () => soon(granted) } : {},
    ExpoVideo: film,
    FileSystem: files,
  },
  // Only Expo's own app and packages that we do not use bring these along.
  absent: ['ExpoUpdates', 'ExpoGo', 'EXDevLauncher', 'NativeModulesProxy', 'NativeUnimoduleProxy'],
};
