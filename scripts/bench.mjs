import { installMissing } from './install.mjs';
import { mustRun } from './run.mjs';

await installMissing();
await mustRun('node', [
  '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON',
  '--import',
  './backend/alias.mjs',
  'bench/run.ts',
]);
