import { rmSync } from 'node:fs';
import { join } from 'node:path';

import { root } from './run.mjs';

rmSync(join(root, 'backend/.data'), { recursive: true, force: true });
console.log('The local backend starts afresh. If it is running, start it again.');
