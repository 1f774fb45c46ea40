const { getDefaultConfig } = require('expo/metro-config');
const { keepScreensApart } = require('./scripts/keepScreensApart');

keepScreensApart();

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('lottie', 'riv', 'wasm');

// What packages bring along and the browser does without, 23 kB of the first load: lists that can be
// animated, and the rules of tabs and drawers.
const unused = /^\.\/(components\/Animated(Flat|Section)List|(Drawer|Tab)Router\.js)$/;
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && unused.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// A module runs when it is first used: the start does without most, and the page draws in between.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...request) => {
  const { transform, ...rest } = await getTransformOptions(...request);
  return { ...rest, transform: { ...transform, inlineRequires: true } };
};

module.exports = config;
