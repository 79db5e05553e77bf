import { existsSync, readdirSync } from 'node:fs';
import expo from 'eslint-config-expo/flat.js';

// Imports go one way: a folder may import from those listed before it, never from those after.
const layers = [
  ['utils'],
  ['platform'],
  ['constants', 'core'],
  ['domain'],
  ['data', 'stores'],
  ['wallet'],
  ['design-system'],
  ['navigation', 'container'],
  ['root', 'gallery'],
];

const layerZones = layers.flatMap((folders, level) => {
  const later = layers.slice(level + 1).flat();
  return later.length === 0
    ? []
    : folders.map((folder) => ({
        target: `./src/${folder}`,
        from: later.map((name) => `./src/${name}`),
        message: 'Imports go from screens to design system, data, core and platform, never back.',
      }));
});

const features = existsSync('src/container') ? readdirSync('src/container') : [];
const featureZones = features.map((feature) => ({
  target: features.filter((other) => other !== feature).map((other) => `./src/container/${other}`),
  from: `./src/container/${feature}`,
  except: ['./index.ts'],
  message: "A feature reaches another only through its folder's index.ts.",
}));

export default [
  { ignores: ['**/*.json', 'build/**', 'android/**', 'node_modules/**'] },
  ...expo,
  {
    files: ['**/*.ts', '**/*.tsx'],
    settings: { 'import/resolver': { typescript: { project: './tsconfig.json' } } },
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      'import/no-restricted-paths': [
        'error',
        {
          zones: [
            ...layerZones,
            ...featureZones.filter((zone) => zone.target.length > 0),
            { target: './src', from: './sandbox', message: 'The app never imports the sandbox.' },
          ],
        },
      ],
      '@typescript-eslint/no-explicit-any': 'error',
      // A failure that nobody waits for is lost. Where that is meant, `void` says so.
      '@typescript-eslint/no-floating-promises': 'error',
      // The compiler checks what is exported; these would read every package a second time for it.
      'import/default': 'off',
      'import/export': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      // A constant record and the type of its values share a name. The compiler finds real doubles.
      '@typescript-eslint/no-redeclare': 'off',
    },
  },
];
