import type { Context } from 'hono';

/** Where a file in assets/images is to be had, as whoever asks can reach it. */
export const pictureAddress = (c: Context, file: string): string =>
  new URL(`/cms/pictures/${file}`, c.req.url).href;
