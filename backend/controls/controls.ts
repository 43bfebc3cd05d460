import { Hono } from 'hono';
import { z } from 'zod';

import { members } from '../kept/members.ts';
import { found, refuse } from '../refusals.ts';
import { check, readBody, type Everyone } from '../request.ts';
import { instant } from '../times.ts';
import { FAULTS, type Fault } from './faults.ts';
import * as switches from './switches/index.ts';

// Changes that no member can make, for tests and for trying things out: open /dev?… in the browser, or send the same
// fields as JSON to /dev. Several go together. What belongs to one service has a file in switches/.

const EXAMPLES = [
  '/dev?fault=500&path=/rewards-service/&times=1',
  '/dev?fault=slow&path=*recognition',
  '/dev?fault=none',
  '/dev?time=2026-12-31T08:00:00Z',
  '/dev?time=true',
];

const general = z.object({
  fault: z.enum([...FAULTS, 'none']).optional(),
  path: z.string().default(''),
  times: z.coerce.number().int().positive().optional(),
  time: z.union([z.literal('true'), instant]).optional(),
  /** Whom the change is about. */
  member: z.string().optional(),
});

const services = Object.values(switches);
const changes = z.strictObject(Object.assign({}, general.shape, ...services.map(({ fields }) => fields)));

const OWN_HOST = /^(localhost|[\d.]+|\[.+\])$/;

export function createControls(faults: Fault[]) {
  const controls = new Hono<Everyone>();
  controls.use(async (c, next) => {
    // The address bar counts as no site. A link on somebody's page could change things, too.
    const site = c.req.header('sec-fetch-site') ?? 'none';
    if (site !== 'none' && site !== 'same-origin') refuse(403, 'Type this address yourself.');
    // Somebody’s page can let its own name lead here, and then counts as this site.
    if (!OWN_HOST.test(new URL(c.req.url).hostname))
      refuse(403, 'Say localhost, or the number of this computer.');
    await next();
  });
  controls.get('/', (c) => {
    apply(c.var, check(changes, c.req.query()));
    return c.json(stateOf(c.var));
  });
  controls.post('/', async (c) => {
    apply(c.var, await readBody(c, changes));
    return c.json(stateOf(c.var));
  });

  const stateOf = (reach: Everyone['Variables']) => ({
    time: reach.clock.now().toISOString(),
    faults,
    ...Object.assign({}, ...services.map(({ state }) => state?.(reach))),
    examples: [...EXAMPLES, ...services.flatMap(({ examples }) => examples)],
  });

  function apply(reach: Everyone['Variables'], change: unknown) {
    const { fault, path, times, time, member } = general.parse(change);
    if (time) reach.clock.moveTo(time === 'true' ? undefined : new Date(time));
    if (fault === 'none') faults.length = 0;
    else if (fault) faults.push({ fault, path, times });

    const findMember = () =>
      found(members(reach.database).get(member ?? refuse(400, 'Say which member.')), 'member');
    for (const service of services) service.apply(change, { ...reach, findMember });
  }
  return controls;
}
