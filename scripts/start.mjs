import { BACKEND, findFreePort } from './backend.mjs';
import { buildWebApp } from './build-web.mjs';
import { run } from './run.mjs';

await buildWebApp();
const port = await findFreePort(Number(process.env.PORT ?? 4000));
process.exit(await run('node', BACKEND, { PORT: port, WEB_APP: 'dist' }));
