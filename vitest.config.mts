import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const path = (relative: string) => fileURLToPath(new URL(relative, import.meta.url));

// Unit tests run the browser build's modules: react-native-web and the `.web` implementations.
export default defineConfig({
  define: { __DEV__: 'false', 'process.env.EXPO_OS': JSON.stringify('web') },
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      // Its side effects prepare Metro's runtime, which tests don't run on.
      { find: /^\.\.?\/Expo\.fx$/, replacement: 'expo-modules-core' },
      { find: /^@\//, replacement: path('./src/') },
    ],
    extensions: ['.web.ts', '.web.tsx', '.web.js', '.ts', '.tsx', '.mjs', '.js', '.jsx', '.json'],
    mainFields: ['browser', 'module', 'main'],
  },
  test: {
    environment: 'jsdom',
    // `npm test` builds the app at the same time.
    testTimeout: 20_000,
    hookTimeout: 20_000,
    // Testing Library clears the page after each test through them.
    globals: true,
    include: ['{src,sandbox,tests}/**/*.test.{ts,tsx}'],
    setupFiles: ['./vitest.setup.ts'],
    server: {
      deps: {
        inline: [
          /react-native/,
          /@react-navigation/,
          /@gorhom\/portal/,
          /@shopify\/flash-list/,
          /[\\/]expo(-[a-z-]+)?[\\/]/,
        ],
      },
    },
  },
});
