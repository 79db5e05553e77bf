// Renders the packed pictures from their SVG sources.
// node scripts/draw/pictures.mjs [part of a name …]
import { mkdir, readFile, readdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { compress } from './compress.mjs';
import { assets, openBoard, source } from './render.mjs';
import { templates } from './templates.mjs';

const wanted = process.argv.slice(2);
const files = (await readdir(source, { recursive: true })).filter(
  (file) =>
    file.endsWith('.svg') &&
    file !== 'parts.svg' &&
    (wanted.length === 0 || wanted.some((name) => file.includes(name))),
);

const board = await openBoard();
let count = 0;
for (const file of files) {
  const drawing = await readFile(join(source, file), 'utf8');
  for (const picture of templates[file] ?? [{ name: file.replace('.svg', '') }]) {
    const { name, values = {}, scales = [1, 2, 3] } = picture;
    const svg = drawing.replace(/\{\{(\w+)\}\}/g, (_, key) => values[key]);
    await mkdir(dirname(join(assets, name)), { recursive: true });
    for (const scale of scales) {
      const suffix = scale === 1 ? '' : `@${scale}x`;
      const png = compress(await board.draw(svg, scale));
      await writeFile(join(assets, `${name}${suffix}.png`), png);
    }
    count++;
  }
}
await board.close();
console.log(`${count} pictures`);
