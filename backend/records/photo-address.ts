import type { Context } from 'hono';

import { signToken, type Claims, type Purpose } from '../identity/tokens.ts';
import type { Everyone, MembersOnly } from '../request.ts';

type Caller = Pick<Context<Everyone>, 'req' | 'var'>;
export type PhotoPurpose = Extract<Purpose, 'photo-upload' | 'photo-read'>;

const UPLOAD_SECONDS = 15 * 60;
const NO_END = Date.parse('9999-12-31') / 1000;

const signedAddress = (c: Caller, purpose: PhotoPurpose, claims: Claims) =>
  new URL(`/photo-store/${signToken(c.var.database, purpose, claims)}`, c.req.url).href;

/** Where the member may send the photo to. */
export function uploadAddress(c: Context<MembersOnly>, photo: string) {
  const iat = Math.floor(c.var.clock.now().getTime() / 1000);
  return signedAddress(c, 'photo-upload', { sub: c.var.member.id, iat, exp: iat + UPLOAD_SECONDS, photo });
}

/**
 * Where the photo can be read, for as long as it is there: diaries keep the address for years. It is always the same, so
 * that nobody loads the photo again. Whoever sees it in the community can’t tell from it whose it is.
 */
export const photoAddress = (c: Caller, photo: string) =>
  signedAddress(c, 'photo-read', { sub: 'anyone', iat: 0, exp: NO_END, photo });
