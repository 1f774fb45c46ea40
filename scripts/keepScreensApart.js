const { readFileSync } = require('node:fs');
const Module = require('node:module');
const { dirname } = require('node:path');

const file = require.resolve('@expo/metro-config/build/serializer/serializeChunks.js');
const gathering = 'const commonChunk = extractCommonChunk(chunks, graph, options);';

/**
 * Expo gathers whatever two lazily read screens share into one script that the page reads at the
 * start: with a hundred screens that is most of the app. Here each screen's script brings its own
 * copy; only the first copy of a module that arrives is used. There is no setting for it.
 */
function keepScreensApart() {
  const source = readFileSync(file, 'utf8');
  if (!source.includes(gathering))
    throw new Error(`This release of Expo splits scripts anew: see ${file}`);
  const changed = new Module(file, module);
  changed.filename = file;
  changed.paths = Module._nodeModulePaths(dirname(file));
  changed._compile(source.replace(gathering, 'const commonChunk = undefined;'), file);
  require(file).graphToSerialAssetsAsync = changed.exports.graphToSerialAssetsAsync;
}

module.exports = { keepScreensApart };
