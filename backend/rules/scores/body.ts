import type { Food } from '../../tables/foods.ts';

/** Substances that are measured in the blood after a meal. */
export type Blood = 'glucose' | 'fat';

/** Test results about a member's body. Missing fields stand for an average body. */
export interface Body {
  /** Control of blood sugar and blood fat, from 0 to 100. Higher is better. */
  control?: Readonly<Record<Blood, number>>;
  /** Foods that feed the member's good gut bacteria (`boosters`), and foods that feed the bad ones. */
  gutFoods?: Readonly<Record<'boosters' | 'suppressors', ReadonlySet<Food>>>;
}

export const AVERAGE_BODY: Body = {};

const AVERAGE_CONTROL = 65;

/**
 * The most by which a member's control differs from `AVERAGE_CONTROL`. At this difference, food has a third more
 * or less effect than on average.
 */
const MAX_CONTROL_DIFFERENCE = 30;

/**
 * Returns how strongly food affects the member's blood sugar or blood fat. 1 is average, and less is better.
 */
export const foodEffectOn = ({ control }: Body, blood: Blood): number =>
  1 + (AVERAGE_CONTROL - (control?.[blood] ?? AVERAGE_CONTROL)) / (3 * MAX_CONTROL_DIFFERENCE);
