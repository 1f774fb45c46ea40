import { queueMicrotask } from '../../engine';
import { host, nothing } from '../../host';
import { constants, quiet, type PackageFake } from '../../modules';
import { dom, elements } from '../../painter';

const FREE = 20;

/** What React Native adds to the engine in C++. */
export const engineParts: PackageFake = {
  modules: {
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: (deadline: object) => void) =>
        host.after(FREE, () => work({ didTimeout: false, timeRemaining: () => FREE })),
      cancelIdleCallback: (stop: () => void) => stop(),
    },
    // Every flag as the app brings it along.
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { has: () => true, get: () => nothing }),
    NativeDOMCxx: {
      ...elements,
      ...dom,
      linkRootNode: (tag: number) => ({ tag }),
    },
    BlobModule: {
      ...constants({ BLOB_URI_SCHEME: null, BLOB_URI_HOST: null }),
      ...quiet('createFromParts', 'release', 'addNetworkingHandler'),
    },
    FileReaderModule: {},
  },
  // Only its clock would be used, and the engine has one.
  absent: ['NativePerformanceCxx'],
};
