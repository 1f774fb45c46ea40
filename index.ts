import { addFonts } from '@/assets/fonts';
import { App } from '@/core/app/App';
import { installBackgroundNotificationHandler } from '@/core/services/pushNotifications';

// The package's front door would bring 5 kB of other things along to the browser's first load.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const { default: registerRootComponent } = require('expo/src/launch/registerRootComponent') as {
  default: typeof import('expo').registerRootComponent;
};

installBackgroundNotificationHandler();
// Nobody waits for them: a text appears when its font is there.
addFonts();
registerRootComponent(App);
