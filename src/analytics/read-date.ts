import { newDateWithArgs } from '~/utils/dates';

/**
 * Returns the date of a text, or `undefined` if it is missing or invalid. `newDateWithArgs` reports invalid
 * ones.
 */
export function readDate(text: string | null | undefined): Date | undefined {
  if (text == null) return undefined;
  try {
    const date = newDateWithArgs(text);
    return Number.isNaN(date.getTime()) ? undefined : date;
  } catch {
    return undefined;
  }
}
