import { Hono, type Context } from 'hono';

import type { Database } from '../data/database.ts';
import { members } from '../data/members.ts';
import { isJpeg, LARGEST_PHOTO, photos, pictureTypeOf } from '../data/photos.ts';
import { readToken, signToken, type Purpose } from '../identity/tokens.ts';
import { found, refuse, type Everyone } from '../request.ts';

/** Keeps the files of photos. Who has a signed address may send or read the one photo that it names, for a time. */
export const photoStore = new Hono<Everyone>();

type Caller = Pick<Context<Everyone>, 'req' | 'var'>;
type PhotoPurpose = Extract<Purpose, 'photo-upload' | 'photo-read'>;

const SECONDS: Record<PhotoPurpose, number> = { 'photo-upload': 15 * 60, 'photo-read': 365 * 24 * 3600 };
const SIZE_RANGE = `0,${LARGEST_PHOTO}`;

export function signedPhotoAddress(c: Caller, purpose: PhotoPurpose, username: string, photo: string) {
  const iat = Math.floor(c.var.clock.now().getTime() / 1000);
  const claims = { sub: username, iat, exp: iat + SECONDS[purpose], photo };
  return new URL(`/photo-store/${signToken(c.var.database, purpose, claims)}`, c.req.url).href;
}

photoStore.put('/:token', async (c) => {
  const { id, username } = photoOfToken(c, 'photo-upload');
  if (c.req.header('x-goog-content-length-range') !== SIZE_RANGE) {
    return refuse(403, 'The address was signed for another range of sizes.');
  }
  savePhoto(c.var.database, id, username, new Uint8Array(await c.req.arrayBuffer()));
  return c.json({});
});

photoStore.get('/:token', (c) => {
  const { id, username } = photoOfToken(c, 'photo-read');
  return answerWithPhoto(c, id, username);
});

function photoOfToken(c: Context<Everyone, '/:token'>, purpose: PhotoPurpose) {
  const claims = readToken(c.var.database, purpose, c.req.param('token'), c.var.clock.earliest());
  const member = claims && members(c.var.database).get(claims.sub);
  if (!member) return refuse(403, 'This address is not valid, or not any more.');
  return { id: String(claims.photo), username: member.id };
}

/** Keeps the file under the id, unless that is another member's. */
export function savePhoto(database: Database, id: string, username: string, file: Uint8Array): void {
  if (!isJpeg(file)) refuse(415, 'The photo is not a JPEG.');
  savePicture(database, id, username, file);
}

/** As a photo, but of any kind that browsers show. */
export function savePicture(database: Database, id: string, username: string, file: Uint8Array): void {
  if (file.length > LARGEST_PHOTO) refuse(413, 'The photo is too large.');
  if (!pictureTypeOf(file)) refuse(415, 'The file is no picture.');
  const present = photos(database).get(id);
  if (present && present.username !== username) refuse(409, 'This id is taken.');
  photos(database).save({ id, username, jpeg: Buffer.from(file).toString('base64') });
}

export function answerWithPhoto(c: Caller, id: string, username: string): Response {
  const photo = photos(c.var.database).get(id);
  const { jpeg } = found(photo?.username === username ? photo : undefined, 'photo');
  const file = Buffer.from(jpeg, 'base64');
  const type = pictureTypeOf(file) ?? 'application/octet-stream';
  return new Response(file, { headers: { 'Content-Type': type, 'Cache-Control': 'private, max-age=86400' } });
}
