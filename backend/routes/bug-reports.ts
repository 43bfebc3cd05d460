import { z } from 'zod';

import type { Answer } from '../answers.ts';
import { bugReports } from '../kept/bug-reports.ts';
import { isJpeg } from '../kept/photos.ts';
import { refuse } from '../refusals.ts';
import { check, createService, readForm, type Everyone } from '../request.ts';

/** Receives bug reports from members and testers. `/dev` shows the latest ones. */
export const bugReportsService = createService<Everyone>();

const choice = z.object({ key: z.string(), text: z.string(), tag: z.string() });
const report = z.object({
  id: z.string().min(1).max(100),
  username: z.string().optional(),
  answers: z.record(z.string(), z.union([z.string().max(10_000), choice])),
  metadata: z.record(z.string(), z.string().max(10_000)),
});

bugReportsService.post('/', async (c): Promise<Answer<unknown>> => {
  const { report: text, ...files } = await readForm(c);
  const pictures = await Promise.all(Object.values(files).map(readPicture));
  const content = check(z.string().transform(parse).pipe(report), text);
  const receivedAt = c.var.clock.now().toISOString();
  // If the response was lost, the app sends the report again with the same id. It then replaces the first
  // one.
  bugReports(c.var.database).save({ ...content, receivedAt, pictures });
  return c.json({ id: content.id });
});

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return refuse(400, 'The report is not JSON.');
  }
}

async function readPicture(file: unknown): Promise<string> {
  const bytes = file instanceof File ? Buffer.from(await file.arrayBuffer()) : undefined;
  return bytes && isJpeg(bytes) ? bytes.toString('base64') : refuse(400, 'A picture isn’t a JPEG file.');
}
