const { withAndroidManifest } = require('expo/config-plugins');

const VIEWED = ['https', 'http', 'market', 'mailto'];

/** Android answers "can this link be opened?" only for kinds of links that the manifest names. */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    const intent = VIEWED.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [{ intent }];
    return android;
  });
