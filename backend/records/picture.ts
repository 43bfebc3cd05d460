import type { Context } from 'hono';

import type { Photo } from '../kept/custom-recipes.ts';

/** Where a file in assets/images is to be had, as whoever asks can reach it. */
export const pictureAddress = (c: Context, file: string): string =>
  new URL(`/cms/pictures/${file}`, c.req.url).href;

const OWN_PICTURES = /^\/(cms\/pictures|photo-store|(gateway|unified)\/userphoto-service)\//;

/**
 * An address that a member’s record holds, if it is that of a picture of ours. Nobody’s phone loads any other: whoever
 * wrote it there would learn who looks at the recipe, and when.
 */
export function ownPictureAddress(c: Context, address: string | null | undefined): string | undefined {
  if (!address || !URL.canParse(address, c.req.url)) return undefined;
  const { pathname } = new URL(address, c.req.url);
  return OWN_PICTURES.test(pathname) ? new URL(pathname, c.req.url).href : undefined;
}

/** A photo of a member’s record, if there is one at its address. */
export const photoRecord = (c: Context, photo: Photo) => {
  const url = ownPictureAddress(c, photo.url);
  return url === undefined ? [] : [{ id: photo.id ?? undefined, url }];
};
