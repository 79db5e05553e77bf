import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const SHARED_SCRIPT = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
const START_SCRIPT = /<script src="([^"]*\/index-[^"]*)" defer><\/script>/;
/** Has Chromium compile a whole script while it arrives, and not each function when it is called. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';
/** Scripts are compiled side by side. */
const PARTS = 4;

/** Cuts a bundle between modules, each of which begins a line. */
function cut(bundle) {
  const size = Math.ceil(bundle.length / PARTS);
  const parts = [];
  for (let start = 0; start < bundle.length;) {
    const next = bundle.indexOf('\n__d(', start + size);
    const end = next < 0 ? bundle.length : next + 1;
    parts.push(bundle.slice(start, end));
    start = end;
  }
  return parts;
}

/** Addresses of the scripts in the folder whose modules need no other module: texts and animations. */
function findIndependent(build, folder) {
  const isIndependent = (file) => {
    const modules = readFileSync(join(build, folder, file), 'utf8').match(/^__d\(.*$/gm);
    return modules?.every((module) => module.endsWith(',[]);'));
  };
  return readdirSync(join(build, folder))
    .filter(isIndependent)
    .map((file) => `${folder}/${file}`);
}

/** Changes an exported browser build so that its first screen comes sooner. */
export function speedUpStart(build) {
  const page = join(build, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, address] = START_SCRIPT.exec(html);
  const tags = cut(readFileSync(join(build, address), 'utf8')).map((part, index) => {
    const name = address.replace('.js', `-${index + 1}.js`);
    writeFileSync(join(build, name), COMPILE_AHEAD + part);
    return tag.replace(address, name);
  });
  rmSync(join(build, address));
  const independent = JSON.stringify(findIndependent(build, dirname(address)));
  const faster = html
    .replace(tag, tags.join(''))
    // What the other screens share would come before the first. `import()` loads it later.
    .replace(
      SHARED_SCRIPT,
      `<script>sharedScript = "$1"; independentScripts = ${independent};</script>`,
    );
  writeFileSync(page, faster);
}
