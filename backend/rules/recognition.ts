import { MessageChannel, Worker } from 'node:worker_threads';

import { photographedDishes, type PhotographedDish } from '../tables/photographed-dishes.ts';
import type { Question } from './example-pictures.ts';

let examplePictures: Worker | undefined;

/**
 * Knows the example dishes, however their pictures were photographed. Any other photo shows nothing that it knows: better
 * no dish than a wrong one.
 */
export async function recogniseDish(photo: Uint8Array): Promise<PhotographedDish | undefined> {
  const worker = (examplePictures ??= startWorker());
  const { port1: answered, port2: answer } = new MessageChannel();
  worker.postMessage({ photo, answer } satisfies Question, [answer]);
  const picture = await new Promise<string | undefined>((resolve, reject) => {
    answered.once('message', resolve);
    // The worker’s end closes with the worker. The next photo gets a new one.
    answered.once('close', () => {
      if (examplePictures === worker) examplePictures = undefined;
      reject(new Error('Nobody could look at the photo.'));
    });
  });
  answered.removeAllListeners('close').close();
  return photographedDishes.find((dish) => picture && dish.picture === picture);
}

function startWorker() {
  const worker = new Worker('./backend/rules/example-pictures.ts');
  worker.on('error', (error) => console.error('The worker that looks at photos failed.', error));
  // Only a photo that waits for its answer keeps the process running.
  worker.unref();
  return worker;
}
