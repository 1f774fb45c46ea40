import type { PackageFake } from './modules';
import { asyncStorage } from './packages/asyncStorage';
import { bottomSheet } from './packages/bottomSheet';
import { expo } from './packages/expo/expo';
import { facebook } from './packages/facebook';
import { firebase } from './packages/firebase';
import { googleAdverts } from './packages/googleAdverts';
import { lottie } from './packages/lottie';
import { notifyKit } from './packages/notifyKit';
import { razorpay } from './packages/razorpay';
import { animated } from './packages/reactNative/animated';
import { device } from './packages/reactNative/device';
import { engineParts } from './packages/reactNative/engineParts';
import { lifeModules } from './packages/reactNative/life';
import { sockets } from './packages/reactNative/sockets';
import { views } from './packages/reactNative/views';
import { safeArea } from './packages/safeArea';
import { screens } from './packages/screens';
import { share } from './packages/share';
import { slider } from './packages/slider';
import { viewShot } from './packages/viewShot';
import { webView } from './packages/webView';

/** Every package that brings native code along. */
export const packages: PackageFake[] = [
  animated,
  device,
  engineParts,
  lifeModules,
  sockets,
  views,
  asyncStorage,
  bottomSheet,
  expo,
  facebook,
  firebase,
  googleAdverts,
  lottie,
  notifyKit,
  razorpay,
  safeArea,
  screens,
  share,
  slider,
  viewShot,
  webView,
];
