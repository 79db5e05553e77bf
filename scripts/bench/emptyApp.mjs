import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { run, stop } from '../run.mjs';

const FOLDER = 'build/bench/empty';

const FILES = {
  'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.js' }),
  'app.json': JSON.stringify({
    expo: { name: 'Empty', slug: 'empty', web: { bundler: 'metro', output: 'single' } },
  }),
  'babel.config.js': "module.exports = { presets: ['babel-preset-expo'] };\n",
  'metro.config.js': `const { getDefaultConfig } = require('expo/metro-config');
const config = getDefaultConfig(__dirname);
config.watchFolders = [${JSON.stringify(resolve('node_modules'))}];
module.exports = config;
`,
  'index.js': `import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
registerRootComponent(() => <View><Text>Empty</Text></View>);
`,
};

/** A screen with one word, built by the same tools: what no React Native app can do without. */
export async function buildEmptyApp() {
  rmSync(FOLDER, { recursive: true, force: true });
  mkdirSync(FOLDER, { recursive: true });
  for (const [name, text] of Object.entries(FILES)) writeFileSync(`${FOLDER}/${name}`, text);
  const expo = resolve('node_modules/expo/bin/cli');
  const { ok, output } = await run(
    process.execPath,
    [expo, 'export', '--platform', 'web', '--output-dir', 'web'],
    { cwd: FOLDER, env: { CI: '1' } },
  );
  if (!ok) stop(`The empty app could not be built:\n${output.trim()}`);
  return `${FOLDER}/web`;
}
