import { Hono } from 'hono';
import { z } from 'zod';

import { members } from '../kept/members.ts';
import { found, refuse } from '../refusals.ts';
import { check, readBody, type Everyone } from '../request.ts';
import { instant } from '../times.ts';
import { FAULTS, type Fault } from './faults.ts';
import * as switches from './switches/index.ts';

// Lets developers and tests change what members can't. Open /dev?… in the browser, or send the same fields as
// JSON to /dev. Several changes can be combined. Changes that concern a single service are in switches/.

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
  /** Username of the member to change. */
  member: z.string().optional(),
});

const services = Object.values(switches);
const changes = z.strictObject(Object.assign({}, general.shape, ...services.map(({ fields }) => fields)));

const OWN_HOST = /^(localhost|[\d.]+|\[.+\])$/;

export function createControls(faults: Fault[]) {
  const controls = new Hono<Everyone>();
  controls.use(async (c, next) => {
    // Refuses requests from other websites: a link there could change things here. For addresses that are
    // typed into the browser, `sec-fetch-site` is "none".
    const site = c.req.header('sec-fetch-site') ?? 'none';
    if (site !== 'none' && site !== 'same-origin') refuse(403, 'Type this address yourself.');
    // Another website can point its own domain at this computer. The browser then treats both as the same
    // site.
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
