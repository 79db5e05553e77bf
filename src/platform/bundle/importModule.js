const importModule = require('expo/internal/async-require-module');

/**
 * What `import()` is compiled to. In the browser build, whatever two late parts of the app have in
 * common lies in one script, which grows with every screen. It loads before the first such part, and
 * the first screen needs none. Texts and animations need nothing of it, so they don't wait for it.
 */
module.exports = (...request) => {
  const { sharedScript, independentScripts, __loadBundleAsync: load } = globalThis;
  const [id, paths] = request;
  if (!sharedScript || independentScripts.includes(paths?.[id])) return importModule(...request);
  // Both scripts come side by side.
  importModule.prefetch(...request);
  return load(sharedScript).then(() => importModule(...request));
};
