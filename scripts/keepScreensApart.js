const { existsSync, readFileSync } = require('node:fs');
const Module = require('node:module');
const { dirname, join } = require('node:path');

const file = join(
  dirname(require.resolve('@expo/metro-config/package.json')),
  'build/serializer/serializeChunks.js',
);
const gathering = 'const commonChunk = extractCommonChunk(chunks, graph, options);';

/**
 * Expo gathers whatever two lazily read screens share into one script that the page reads at the
 * start: with a hundred screens that is most of the app. Here each screen's script brings its own
 * copy; only the first copy of a module that arrives is used. There is no setting for it.
 *
 * A release of Expo that splits scripts in another way is left as it is: the page then reads more at
 * its start. Phones have one script, and lose nothing.
 */
function keepScreensApart() {
  const source = existsSync(file) ? readFileSync(file, 'utf8') : '';
  if (!source.includes(gathering)) {
    console.warn(`This release of Expo splits the page's scripts anew: see ${file}`);
    return;
  }
  const changed = new Module(file, module);
  changed.filename = file;
  changed.paths = Module._nodeModulePaths(dirname(file));
  changed._compile(source.replace(gathering, 'const commonChunk = undefined;'), file);
  require(file).graphToSerialAssetsAsync = changed.exports.graphToSerialAssetsAsync;
}

module.exports = { keepScreensApart };
