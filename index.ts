import { App } from '@/app/App';
import { installBackgroundNotificationHandler } from '@/app/openings/pushNotifications';
import { start } from '@/app/start';
import { launch } from '@/platform/launch';

// Read before anything starts: `import()` needs it. The package's front door would bring 5 kB of other
// things along to the browser's first load.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const { default: registerRootComponent } = require('expo/src/launch/registerRootComponent') as {
  default: typeof import('expo').registerRootComponent;
};

installBackgroundNotificationHandler();
launch.begin(start, () => registerRootComponent(App));
