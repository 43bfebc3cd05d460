import { z } from 'zod';

// Reckoning goes some years on from what a client names, which must not lead out of the calendar.
const isWithinReach = (text: string) => text >= '1900' && text < '2200';
const OUT_OF_REACH = 'Too long ago, or too far ahead';

/** yyyy-MM-dd */
export const day = z.iso.date().refine(isWithinReach, OUT_OF_REACH);

/** A moment as the client wrote it, with the offset of its time zone. */
export const instant = z.iso.datetime({ offset: true }).refine(isWithinReach, OUT_OF_REACH);

/** The same in milliseconds. */
export const milliseconds = instant.transform((text) => Date.parse(text));
