export const DescriptorSeparator = ' · ';

/** Joins short facts, as in "5 min · Lunch". Leaves out `null` and `undefined`. */
export const getDescriptor = (facts: string | readonly (string | null | undefined)[]): string =>
  typeof facts === 'string' ? facts : facts.filter((fact) => fact != null).join(DescriptorSeparator);
