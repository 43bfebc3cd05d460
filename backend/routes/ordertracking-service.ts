import type { orderTrackingEndpoints } from '~/services/order-tracking/endpoints';

import type { AnswerTo } from '../answers.ts';
import { ownKitDelivery } from '../kept/testing-cycles.ts';
import { refuse } from '../refusals.ts';
import { createService } from '../request.ts';

/** Tells members where their test kit is. */
export const orderTrackingService = createService();

orderTrackingService.get(
  '/public/track/me/kit',
  (c): AnswerTo<typeof orderTrackingEndpoints, 'getOrderTracking'> => {
    const { member } = c.var;
    if (!member.study) return refuse(404, 'No kit was ordered.');
    const { preparedAt, dispatchedAt, deliveredAt } = ownKitDelivery(c.var);
    return c.json({
      kit_preparation_at: preparedAt,
      dispatched_at: dispatchedAt,
      delivered_at: deliveredAt,
      tracking_number: dispatchedAt ? `KIV-${member.id}`.toUpperCase() : null,
    });
  },
);
