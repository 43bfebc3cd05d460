import { notEmpty } from '../utils/not-empty';

export const DescriptorSeparator = ' · ';

/** A line of small facts, such as "5 min · Lunch"; what is absent is left out. */
export const getDescriptor = (descriptor: string | (string | null | undefined)[]) =>
  typeof descriptor === 'string' ? descriptor : descriptor.filter(notEmpty).join(DescriptorSeparator);
