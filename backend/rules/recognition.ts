import { once } from 'node:events';
import { MessageChannel, Worker } from 'node:worker_threads';

import { photographedDishes, type PhotographedDish } from '../data/photographed-dishes.ts';
import type { Question } from './example-pictures.ts';

let examplePictures: Worker | undefined;

/**
 * Knows the example dishes, however their pictures were photographed. Any other photo shows nothing that it knows: better
 * no dish than a wrong one.
 */
export async function recogniseDish(photo: Uint8Array): Promise<PhotographedDish | undefined> {
  examplePictures ??= startWorker();
  const { port1: answered, port2: answer } = new MessageChannel();
  examplePictures.postMessage({ photo, answer } satisfies Question, [answer]);
  const [picture] = await once(answered, 'message');
  answered.close();
  return photographedDishes.find((dish) => picture && dish.picture === picture);
}

function startWorker() {
  const worker = new Worker('./backend/rules/example-pictures.ts');
  // Only a photo that waits for its answer keeps the process running.
  worker.unref();
  return worker;
}
