// Texts load with the code that uses them, so each file must import the text tables for its keys. If one is
// missing, members can see the key instead of the text.
import '../backend/alias.mjs';

import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { tables } from '../src/translations/tables.ts';
import { root } from './run.mjs';

const TABLES = 'src/translations/en';
const KEY = /['"`](?:translation:)?([\w-]+)\.([\w.-]*)(['"`]|\$\{)/g;

const tableOf = new Map();
for (const file of readdirSync(join(root, TABLES)).filter((name) => name.endsWith('.ts'))) {
  const known = new Set(Object.keys(tables.en ?? {}));
  await import(`../${TABLES}/${file}`);
  for (const family of Object.keys(tables.en)) if (!known.has(family)) tableOf.set(family, file.slice(0, -3));
}

/**
 * Whether the table contains the key. If the key contains a placeholder, only checks the complete names
 * before it.
 */
function isText(family, rest, end) {
  const names = rest.split('.').slice(0, end === '${' ? -1 : undefined);
  return names.reduce((place, name) => place?.[name], tables.en[family]) !== undefined;
}

function missingImports(file) {
  const code = readFileSync(join(root, file), 'utf8');
  const missing = new Map();
  for (const [, family, rest, end] of code.matchAll(KEY)) {
    const table = tableOf.get(family);
    if (!table || code.includes(`import '~/translations/en/${table}';`)) continue;
    if (isText(family, rest, end)) missing.set(table, `${family}.${rest}`);
  }
  return [...missing].map(([table, key]) => `${file}: "${key}" needs import '~/translations/en/${table}';`);
}

const files = readdirSync(join(root, 'src'), { recursive: true })
  .filter((file) => /\.tsx?$/.test(file) && !file.startsWith('translations'))
  .map((file) => join('src', file));
const faults = files.flatMap(missingImports);
if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exit(1);
}
