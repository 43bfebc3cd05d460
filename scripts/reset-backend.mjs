import { rmSync } from 'node:fs';
import { join } from 'node:path';

import { root } from './run.mjs';

rmSync(join(root, 'backend/.data'), { recursive: true, force: true });
console.log('Deleted the backend’s data. If the backend is running, restart it.');
