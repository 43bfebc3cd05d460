import { Hono } from 'hono';
import { z } from 'zod';

import { flags } from '../data/flags.ts';
import { incidents } from '../data/incidents.ts';
import { members } from '../data/members.ts';
import { memberships } from '../data/memberships.ts';
import { settings } from '../data/settings.ts';
import { found, readBody, readQuery, refuse, type Everyone } from '../request.ts';
import { dayOf } from '../rules/days.ts';
import { startOfStudy } from '../rules/study.ts';
import { FAULTS, type Fault } from './faults.ts';
import { recognitionControls, RECOGNITIONS } from './recognition.ts';
import { instant } from '../times.ts';

// Changes that no member can make, for tests and for trying things out: open /dev?… in the browser, or send the same
// fields as JSON to /dev. Several go together.

const EXAMPLES = [
  '/dev?fault=500&path=/rewards-service/&times=1',
  '/dev?fault=slow&path=*recognition',
  '/dev?fault=none',
  '/dev?time=2026-12-31T08:00:00Z',
  '/dev?time=true',
  '/dev?member=rosa&study_day=40',
  '/dev?member=rosa&payment=unpaid',
  '/dev?member=lars&access=true',
  '/dev?flag=scoring_diet_score&variation=treatment',
  '/dev?incident=Meals are slow&message=We are on it',
  '/dev?incident=none',
  '/dev?recognition=not-identified',
  '/dev?recognition=normal&recognition_pause=8000',
  '/dev?tried_meal_starts_streak=true',
  '/dev?min_native_version=9.0.0',
];

const changes = z.strictObject({
  fault: z.enum([...FAULTS, 'none']).optional(),
  path: z.string().default(''),
  times: z.coerce.number().int().positive().optional(),
  time: z.union([z.literal('true'), instant]).optional(),
  member: z.string().optional(),
  study_day: z.coerce.number().int().min(0).max(1000).optional(),
  payment: z.enum(['regular', 'free_trial', 'unpaid']).optional(),
  access: z.enum(['true', 'false']).optional(),
  flag: z.string().optional(),
  variation: z.string().optional(),
  incident: z.string().optional(),
  message: z.string().default('We are looking into it.'),
  recognition: z.enum(RECOGNITIONS).optional(),
  recognition_pause: z.coerce.number().int().min(0).max(60_000).optional(),
  tried_meal_starts_streak: z.enum(['true', 'false']).optional(),
  min_native_version: z.string().optional(),
  min_update_date: instant.optional(),
});
type Changes = z.infer<typeof changes>;

export function createControls(faults: Fault[]) {
  const controls = new Hono<Everyone>();
  controls.get('/', (c) => {
    apply(c.var, readQuery(c, changes));
    return c.json(stateOf(c.var));
  });
  controls.post('/', async (c) => {
    apply(c.var, await readBody(c, changes));
    return c.json(stateOf(c.var));
  });

  const stateOf = ({ clock, database }: Everyone['Variables']) => ({
    time: clock.now().toISOString(),
    faults,
    flags: flags(database).all(),
    incidents: incidents(database).all(),
    recognition: recognitionControls(database),
    examples: EXAMPLES,
  });

  function apply({ clock, database }: Everyone['Variables'], change: Changes) {
    if (change.time) clock.moveTo(change.time === 'true' ? undefined : new Date(change.time));

    if (change.fault === 'none') faults.length = 0;
    else if (change.fault) faults.push({ fault: change.fault, path: change.path, times: change.times });

    if (change.member !== undefined) {
      const { id, study } = found(members(database).get(change.member), 'member');
      if (!study || (change.study_day === undefined && !change.payment && !change.access))
        return refuse(400, 'Name a member with a study, and a study_day, a payment or access.');
      if (change.study_day !== undefined) {
        const startAt = startOfStudy(dayOf(clock.now(), 'UTC'), change.study_day);
        members(database).update(id, { study: { ...study, startAt } });
      }
      if (change.payment) {
        const payment = change.payment === 'regular' ? undefined : change.payment;
        memberships(database).update(id, { payment });
      }
      if (change.access) members(database).update(id, { hasAccess: change.access === 'true' });
    }

    if (change.flag && change.variation)
      flags(database).save({ id: change.flag, variation: change.variation });

    if (change.incident === 'none') incidents(database).remove({});
    else if (change.incident) {
      const updatedAt = clock.now().toISOString();
      incidents(database).save({
        id: change.incident,
        name: change.incident,
        message: change.message,
        updatedAt,
      });
    }

    if (change.recognition) settings(database).save({ id: 'recognition', value: change.recognition });
    if (change.recognition_pause !== undefined)
      settings(database).save({ id: 'recognition-pause', value: String(change.recognition_pause) });

    if (change.tried_meal_starts_streak)
      settings(database).save({ id: 'tried-meal-starts-streak', value: change.tried_meal_starts_streak });

    if (change.min_native_version) {
      settings(database).save({ id: 'min-native-version', value: change.min_native_version });
    }
    if (change.min_update_date)
      settings(database).save({ id: 'min-update-date', value: change.min_update_date });
  }
  return controls;
}
