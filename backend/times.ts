import { z } from 'zod';

// Calculations add days and months to the dates that clients send. Near the year 9999, the result would be an
// invalid date.
const isWithinReach = (text: string) => text >= '1900' && text < '2200';
const OUT_OF_REACH = 'Too long ago, or too far ahead';

/** yyyy-MM-dd */
export const day = z.iso.date().refine(isWithinReach, OUT_OF_REACH);

/** An ISO time with the offset of its time zone, as the client sent it. */
export const instant = z.iso.datetime({ offset: true }).refine(isWithinReach, OUT_OF_REACH);

/** Like `instant`, but converted to milliseconds. */
export const milliseconds = instant.transform((text) => Date.parse(text));
