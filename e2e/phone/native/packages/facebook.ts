import { soon } from '../host';
import { constants, listeners, quiet, type PackageFake } from '../modules';

const parts = [
  'AccessToken',
  'AuthenticationToken',
  'AppLink',
  'GameRequestDialog',
  'GraphRequest',
];
parts.push('LoginManager', 'MessageDialog', 'Profile', 'ShareDialog', 'AEMReporter');

export const facebook: PackageFake = {
  modules: {
    // The package reads all of its modules, whichever is used.
    ...Object.fromEntries(parts.map((name) => [`FB${name}`, listeners])),
    FBSettings: { setAdvertiserTrackingEnabled: () => soon(true) },
    FBAppEventsLogger: { ...constants({}), ...quiet('logEvent') },
  },
};
