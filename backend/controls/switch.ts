import { z, type ZodRawShape } from 'zod';

import type { Member } from '../kept/members.ts';
import type { Everyone } from '../request.ts';

type Services = Everyone['Variables'];
type Reach = Services & {
  /** Returns the member that the change names. Refuses the change if there is none. */
  findMember: () => Member;
};

/** The part of `/dev` that belongs to one service. */
export interface Switch {
  /** All fields must be optional, because changes to other services don't contain them. */
  fields: ZodRawShape;
  /** Shown on /dev. */
  examples: string[];
  apply: (change: unknown, reach: Reach) => void;
  /** Returns the current values, which `/dev` shows by name. */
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
