import { call, emit } from '../../callables';
import { host, isIOS, nothing, soon } from '../../host';
import { keyboard } from '../../keyboard';
import { listeners, type PackageFake } from '../../modules';
import { activity } from './activity';

const ROOT = 11;
const OPENING = 20;

type State = 'active' | 'inactive' | 'background';

/** An iPhone is still opening the app when its first line runs. */
let state: State = host.isOpened ? (isIOS ? 'inactive' : 'active') : 'background';
const getState = () => ({ app_state: state });

function move(to: State) {
  if (state === to) return;
  state = to;
  emit('appStateDidChange', getState());
}

let isDrawn = false;

function draw(link?: string) {
  if (isDrawn) return;
  isDrawn = true;
  activity.open({ link });
  call('AppRegistry', 'runApplication', 'main', { rootTag: ROOT, initialProps: {} }, 0);
}

let tasks = 0;

/** What the phone does with the app as a whole. */
export const life = {
  isActive: () => state === 'active',
  /** The app's first lines have run. An iPhone draws it even if nobody looks. */
  begin() {
    if (isIOS || host.isOpened) draw(host.link);
    if (host.isOpened) host.after(OPENING, () => move('active'));
  },
  comeIntoSight(link?: string) {
    draw(link);
    move('active');
    if (link) emit('url', { url: link });
  },
  leaveSight: () => move('background'),
  pressBack() {
    if (!keyboard.close()) emit('hardwareBackPress');
  },
  /** Android's way to let an app work without a screen. */
  runTask(name: string, data: object) {
    tasks += 1;
    call('AppRegistry', 'startHeadlessTask', tasks, name, data);
  },
};

const links = {
  getInitialURL: () => soon(activity.getIntent().link ?? null),
  openURL: () => soon(true),
};

export const lifeModules: PackageFake = {
  modules: {
    AppState: {
      getConstants: () => ({ initialAppState: state }),
      getCurrentAppState: (tell: (state: object) => void) => tell(getState()),
      ...listeners,
    },
    [isIOS ? 'LinkingManager' : 'IntentAndroid']: { ...links, ...(isIOS && listeners) },
    DeviceEventManager: { invokeDefaultBackPressHandler: life.leaveSight },
    HeadlessJsTaskSupport: { notifyTaskFinished: nothing },
  },
  absent: [isIOS ? 'IntentAndroid' : 'LinkingManager'],
};
