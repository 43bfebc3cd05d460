import type { Food } from '../tables/foods.ts';

/** What a blood test looks at after a meal. */
export type Blood = 'glucose' | 'fat';

/** The body of whoever eats. */
export interface Body {
  /** How well it copes with sugar and with fat in the blood, from 0 to 100. */
  control: Readonly<Record<Blood, number>>;
  /** What feeds the good bacteria in its gut, once a test has told. */
  gutBoosters?: ReadonlySet<Food>;
}

/** Stands in for everybody whose results aren’t there. */
export const AVERAGE_BODY: Body = { control: { glucose: 65, fat: 65 } };

/** Nobody’s control is further from the average one, and what they eat does a third more or less to them. */
const FURTHEST = 30;

/** How much the same food does to this blood: 1 on average, less where the body copes well with it. */
export const strainOn = ({ control }: Body, blood: Blood): number =>
  1 + (AVERAGE_BODY.control[blood] - control[blood]) / (3 * FURTHEST);
