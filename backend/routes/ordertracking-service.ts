import { createService, refuse } from '../request.ts';
import { kitDeliveryOf } from '../rules/kit-delivery.ts';

/** Tells members where their test kit is. */
export const orderTrackingService = createService();

orderTrackingService.get('/public/track/me/kit', (c) => {
  const { member, clock } = c.var;
  if (!member.study) return refuse(404, 'No kit was ordered.');
  const { preparedAt, dispatchedAt, deliveredAt } = kitDeliveryOf(member, clock.now());
  return c.json({
    kit_preparation_at: preparedAt,
    dispatched_at: dispatchedAt,
    delivered_at: deliveredAt,
    tracking_number: dispatchedAt ? `KIV-${member.id}`.toUpperCase() : null,
  });
});
