import { readdir } from 'node:fs/promises';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { dirname, join } from 'node:path';
import type { Feature } from './feature';

const here = dirname(fileURLToPath(import.meta.url));

/** Every file in `features/` and `services/` belongs to the sandbox by lying there. */
export async function loadFeatures(): Promise<Feature[]> {
  const files = await Promise.all(
    ['services', 'features'].map(async (folder) =>
      (await readdir(join(here, folder)))
        .filter((name) => name.endsWith('.ts') && !name.endsWith('.test.ts'))
        .sort()
        .map((name) => pathToFileURL(join(here, folder, name)).href),
    ),
  );
  const modules = await Promise.all(
    files.flat().map((file) => import(file) as Promise<{ default: Feature }>),
  );
  return modules.map((module) => module.default);
}
