import { App } from '@/core/app/App';
import { start } from '@/core/app/start';
import { installBackgroundNotificationHandler } from '@/core/services/pushNotifications';
import { launch } from '@/platform/launch';

// Read before anything starts: `import()` needs it. The package's front door would bring 5 kB of other
// things along to the browser's first load.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const { default: registerRootComponent } = require('expo/src/launch/registerRootComponent') as {
  default: typeof import('expo').registerRootComponent;
};

installBackgroundNotificationHandler();
launch.begin(start, () => registerRootComponent(App));
