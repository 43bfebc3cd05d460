import { createService, readForm, refuse } from '../request.ts';
import { savePhoto, signedPhotoAddress } from './photo-store.ts';
import { readFormFile } from './userphoto-service.ts';

/** Photos of meals, foods and test samples that the app shows by a plain address. */
export const photosService = createService();

photosService.post('/', async (c) => {
  const { id } = await readForm(c);
  if (typeof id !== 'string' || id === '') return refuse(400, 'The form has no "id".');
  savePhoto(c.var.database, id, c.var.member.id, await readFormFile(c, 'image'));
  return c.json({ id, url: signedPhotoAddress(c, 'photo-read', c.var.member.id, id) });
});
