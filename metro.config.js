const { getDefaultConfig } = require('expo/metro-config');
const { keepScreensApart } = require('./scripts/keepScreensApart');

keepScreensApart();

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('lottie', 'riv', 'wasm');

// The browser's `Animated` brings lists along that the app does not animate: 15 kB of the first load.
const animatedLists = /^\.\/components\/Animated(Flat|Section)List$/;
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && animatedLists.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// A module runs when it is first used: the start does without most, and the page draws in between.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...request) => {
  const { transform, ...rest } = await getTransformOptions(...request);
  return { ...rest, transform: { ...transform, inlineRequires: true } };
};

module.exports = config;
