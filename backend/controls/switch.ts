import { z, type ZodRawShape } from 'zod';

import type { Member } from '../kept/members.ts';
import type { Everyone } from '../request.ts';

type Services = Everyone['Variables'];
type Reach = Services & {
  /** The member whom the change names; it is refused if there is none. */
  findMember: () => Member;
};

/** What a service lets testers change on /dev. */
export interface Switch {
  /** Every one is optional: changes of other services come without them. */
  fields: ZodRawShape;
  /** Shown on /dev. */
  examples: string[];
  apply: (change: unknown, reach: Reach) => void;
  /** How things stand, by name. */
  state?: (services: Services) => Record<string, unknown>;
}

export const createSwitch = <Shape extends ZodRawShape>(
  control: Omit<Switch, 'fields' | 'apply'> & {
    fields: Shape;
    apply: (change: z.infer<z.ZodObject<Shape>>, reach: Reach) => void;
  },
): Switch => ({
  ...control,
  apply: (change, reach) => control.apply(z.object(control.fields).parse(change), reach),
});
