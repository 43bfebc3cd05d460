import { newDateWithArgs } from '~/utils/dates';

/** The date of a text, or none: an unreadable one, which the reader reports, costs that property alone. */
export function readDate(text: string | null | undefined): Date | undefined {
  if (text == null) return undefined;
  try {
    const date = newDateWithArgs(text);
    return Number.isNaN(date.getTime()) ? undefined : date;
  } catch {
    return undefined;
  }
}
