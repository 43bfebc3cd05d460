export const DescriptorSeparator = ' · ';

/** A line of small facts, such as "5 min · Lunch"; what is absent is left out. */
export const getDescriptor = (facts: string | readonly (string | null | undefined)[]): string =>
  typeof facts === 'string' ? facts : facts.filter((fact) => fact != null).join(DescriptorSeparator);
