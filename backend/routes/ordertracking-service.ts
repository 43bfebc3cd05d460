import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';

import { participantEvents } from '../data/participant-events.ts';
import { createService, refuse } from '../request.ts';
import { kitDeliveryOf } from '../rules/kit-delivery.ts';

/** Tells members where their test kit is. */
export const orderTrackingService = createService();

orderTrackingService.get('/public/track/me/kit', (c) => {
  const { database, member, clock } = c.var;
  if (!member.study) return refuse(404, 'No kit was ordered.');
  const scan = { username: member.id, event_type: ParticipantEventKey.BoxScanned };
  const isScanned = participantEvents(database).count(scan) > 0;
  const { preparedAt, dispatchedAt, deliveredAt } = kitDeliveryOf(member.createdAt, isScanned, clock.now());
  return c.json({
    kit_preparation_at: preparedAt,
    dispatched_at: dispatchedAt,
    delivered_at: deliveredAt,
    tracking_number: dispatchedAt ? `KIV-${member.id}`.toUpperCase() : null,
  });
});
