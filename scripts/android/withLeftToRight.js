const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** No language of the app runs from right to left, so a phone in Arabic must not mirror its screens. */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    application.$['android:supportsRtl'] = 'false';
    return android;
  });
