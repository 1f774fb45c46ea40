const { getDefaultConfig } = require('expo/metro-config');
const { checkRelease } = require('./scripts/checkRelease');
const { keepScreensApart } = require('./scripts/keepScreensApart');

checkRelease();
keepScreensApart();

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('lottie', 'riv', 'wasm');

// They are written into the scripts: without this, a script kept from an earlier build holds old ones.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
);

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
