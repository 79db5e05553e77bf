const importModule = require('expo/internal/async-require-module');

/**
 * What `import()` is compiled to. In the browser build, whatever two late parts of the app have in
 * common lies in one script, which grows with every screen. It loads before the first such part, and
 * the first screen needs none.
 */
module.exports = (...request) => {
  const { sharedScript, __loadBundleAsync: load } = globalThis;
  if (!sharedScript) return importModule(...request);
  // Both scripts come side by side.
  importModule.prefetch(...request);
  return load(sharedScript).then(() => importModule(...request));
};
