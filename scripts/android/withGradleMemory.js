const { withGradleProperties } = require('expo/config-plugins');

/** Expo's project leaves Gradle too little room for the classes of a release build this size. */
const JVM_ARGUMENTS = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';

module.exports = (config) =>
  withGradleProperties(config, (android) => {
    const key = 'org.gradle.jvmargs';
    const others = android.modResults.filter((line) => line.key !== key);
    android.modResults = [...others, { type: 'property', key, value: JVM_ARGUMENTS }];
    return android;
  });
