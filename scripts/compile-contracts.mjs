// Compiles the sandbox's contracts. Run it after changing a .sol file and commit what it writes:
// the interfaces for the app and the bytecode for the sandbox's chain.
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import solc from 'solc';

const root = fileURLToPath(new URL('..', import.meta.url));
const sourceFolder = `${root}sandbox/chain/contracts/`;
const interfaceFolder = `${root}src/wallet/contracts/abi/`;

const deployed = ['VosselV1', 'VunoV1', 'SolvaneV1', 'VosselMinter', 'VunoMinter'];
const interfaces = ['interfaces/ISolvane', 'interfaces/IVuno'];
const nameOf = (path) => path.split('/').pop();

const input = {
  language: 'Solidity',
  sources: Object.fromEntries(
    [...deployed, ...interfaces].map((path) => [
      `${path}.sol`,
      { content: readFileSync(`${sourceFolder}${path}.sol`, 'utf8') },
    ]),
  ),
  settings: {
    optimizer: { enabled: true, runs: 200 },
    metadata: { bytecodeHash: 'none', appendCBOR: false },
    outputSelection: { '*': { '*': ['abi', 'evm.bytecode.object'] } },
  },
};

const findImport = (path) => {
  const file = path.startsWith('@') ? `${root}node_modules/${path}` : `${sourceFolder}${path}`;
  return { contents: readFileSync(file, 'utf8') };
};

const output = JSON.parse(solc.compile(JSON.stringify(input), { import: findImport }));
// Warnings are about parameter names, which are part of the interfaces.
const errors = (output.errors ?? []).filter((message) => message.severity === 'error');
errors.forEach((error) => console.error(error.formattedMessage));
if (errors.length > 0) process.exit(1);

const compiled = (path) => output.contracts[`${path}.sol`][nameOf(path)];

for (const path of [...deployed, ...interfaces]) {
  const name = nameOf(path);
  const entries = compiled(path).abi.map((entry) => `  ${JSON.stringify(entry)},\n`);
  writeFileSync(
    `${interfaceFolder}${name}.ts`,
    `// Written by scripts/compile-contracts.mjs.\nexport const ${name}Abi = [\n${entries.join('')}] as const;\n`,
  );
}

const bytecode = Object.fromEntries(
  deployed.map((path) => [path, `0x${compiled(path).evm.bytecode.object}`]),
);
writeFileSync(
  `${root}sandbox/chain/contracts/bytecode.json`,
  `${JSON.stringify(bytecode, null, 2)}\n`,
);
for (const [name, code] of Object.entries(bytecode)) {
  console.log(`${name}: ${code.length / 2 - 1} bytes`);
}
