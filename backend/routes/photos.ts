import { z } from 'zod';

import type { photosApi } from '~/services/monolith/photo-upload';

import type { AnswerTo } from '../answers.ts';
import { photoAddress } from '../records/photo-address.ts';
import { check, createService, readForm } from '../request.ts';
import { savePhoto } from './photo-store.ts';
import { readFormFile } from './userphoto-service.ts';

/** Receives photos of meals, foods and test samples. Returns a URL that works without signing in. */
export const photosService = createService();

photosService.post('/', async (c): Promise<AnswerTo<typeof photosApi, 'uploadImage'>> => {
  const { id } = check(z.object({ id: z.string().min(1).max(100) }), await readForm(c));
  savePhoto(c.var.database, id, c.var.member.id, await readFormFile(c, 'image'));
  return c.json({ id, url: photoAddress(c, id) });
});
