/** Jest runs no `import()`: in tests it becomes a late `require`. */
const importAsRequire = ({ template, types }) => ({
  visitor: {
    CallExpression(path) {
      const [file] = path.node.arguments;
      if (types.isImport(path.node.callee))
        path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${file}))`);
    },
  },
});

/** These do not start without a phone, so a test reads them only when it calls them. Bundles stay as they are. */
const lazyImports = [
  '@react-native-firebase/crashlytics',
  '@react-native-firebase/messaging',
  '@react-native-firebase/remote-config',
  '@react-native-google-signin/google-signin',
  'expo-video',
  'react-native',
  'react-native-fbsdk-next',
  'react-native-notify-kit',
];

module.exports = (api) => {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false, lazyImports }]],
    env: { test: { plugins: [importAsRequire] } },
  };
};
