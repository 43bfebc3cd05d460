import { mustRun } from './run.mjs';

console.log('Types, lint, format, unused code, texts');
await Promise.all([
  mustRun('tsc', ['--noEmit'], {}, { quiet: true }),
  mustRun('oxlint', ['-c', 'oxlint.config.mts'], {}, { quiet: true }),
  mustRun('prettier', ['--check', '--cache', '--log-level', 'warn', '.'], {}, { quiet: true }),
  mustRun('knip', [], {}, { quiet: true }),
  mustRun('node', ['scripts/check-texts.mjs'], {}, { quiet: true }),
]);
