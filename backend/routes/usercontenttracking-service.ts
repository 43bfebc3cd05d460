import { randomUUID } from 'node:crypto';

import { z } from 'zod';

import type { Answer } from '../answers.ts';
import { trackedContent } from '../kept/tracked-content.ts';
import { createService, readBody } from '../request.ts';

/** Records which lessons and cards members have viewed, tapped or completed. */
export const userContentTrackingService = createService();

userContentTrackingService.post('/public/tracked_content', async (c): Promise<Answer<unknown>> => {
  const tracked = await readBody(
    c,
    z.object({
      content_id: z.string().max(500),
      content_type: z.string().max(200),
      interaction_type: z.enum(['TAPPED', 'VIEWED', 'COMPLETED']),
    }),
  );
  trackedContent(c.var.database).save({
    id: randomUUID(),
    username: c.var.member.id,
    contentId: tracked.content_id,
    contentType: tracked.content_type,
    interaction: tracked.interaction_type,
    at: c.var.clock.now().toISOString(),
  });
  return c.json({});
});
