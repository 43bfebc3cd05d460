// Finds queries whose data has a default value. With a default, a failed or unfinished request looks like an
// empty response: a member with three meals would be asked to log their first.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { root } from './run.mjs';

const DEFAULT = /\{[^{}]*\b(?:data|currentData)(?::\s*\w+)?\s*=[^>][^{}]*\}\s*=\s*use\w*(?:Query|Answer)\b/g;

const files = readdirSync(join(root, 'src'), { recursive: true }).filter((file) => /\.tsx?$/.test(file));
const faults = files.flatMap((file) => {
  const code = readFileSync(join(root, 'src', file), 'utf8');
  return [...code.matchAll(DEFAULT)].map(
    ({ index }) => `src/${file}:${code.slice(0, index).split('\n').length}`,
  );
});
for (const fault of faults)
  console.error(`${fault}: the data of a query must not have a default value; use Loaded to show them`);
process.exitCode = faults.length > 0 ? 1 : 0;
