import type { Food } from '../tables/foods.ts';

/** What a blood test looks at after a meal. */
export type Blood = 'glucose' | 'fat';

/** The body of whoever eats, as far as tests have told; the average one where they haven’t. */
export interface Body {
  /** How well it copes with sugar and with fat in the blood, from 0 to 100. */
  control?: Readonly<Record<Blood, number>>;
  /** The foods that feed the good bacteria in its gut, and those that feed the others. */
  gutFoods?: Readonly<Record<'boosters' | 'suppressors', ReadonlySet<Food>>>;
}

export const AVERAGE_BODY: Body = {};

const AVERAGE_CONTROL = 65;

/** Nobody’s control is further from the average one, and what they eat does a third more or less to them. */
const FURTHEST = 30;

/** How much the same food does to this blood: 1 on average, less where the body copes well with it. */
export const strainOn = ({ control }: Body, blood: Blood): number =>
  1 + (AVERAGE_CONTROL - (control?.[blood] ?? AVERAGE_CONTROL)) / (3 * FURTHEST);
