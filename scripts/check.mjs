import { run } from './run.mjs';

console.log('Types, lint, format, unused code, texts');
const checks = [
  ['tsc', '--noEmit'],
  ['oxlint', '-c', 'oxlint.config.mts'],
  ['prettier', '--check', '--cache', '--log-level', 'warn', '.'],
  ['knip'],
  ['node', 'scripts/check-texts.mjs'],
  ['node', 'scripts/check-queries.mjs'],
];
// All checks run to the end, so that one run shows all problems.
const codes = await Promise.all(checks.map(([command, ...args]) => run(command, args, {}, { quiet: true })));
process.exitCode = Math.max(...codes);
if (process.exitCode === 0) console.log('No problems found');
