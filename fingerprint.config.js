const { relative } = require('node:path');

const googleServices = process.env.TAVIO_GOOGLE_SERVICES;

/**
 * Tells which script bundles fit which installed builds. What only sets the flavours of one build
 * apart does not count, because one bundle serves them all.
 */
module.exports = {
  sourceSkips: ['ExpoConfigExtraSection', 'PackageJsonScriptsAll', 'GitIgnore'],
  ignorePaths: googleServices ? [relative('', googleServices)] : [],
  fileHookTransform: (source, content) => {
    if (source.id !== 'expoConfig') return content;
    const { updates, ...config } = JSON.parse(content);
    delete config.android.googleServicesFile;
    return JSON.stringify(config);
  },
};
