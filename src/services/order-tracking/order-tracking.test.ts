import { startBackend } from 'test/backend';

import { orderTrackingEndpoints } from './endpoints';

const { getOrderTracking } = orderTrackingEndpoints.endpoints;

test('a scanned box counts as delivered, and members without an order have nothing to track', async () => {
  const { store } = await startBackend('paula');
  const kit = await store.dispatch(getOrderTracking.initiate()).unwrap();
  expect(kit).toMatchObject({ delivered_at: expect.any(String), tracking_number: 'KIV-PAULA' });

  const free = await startBackend('frank');
  const { error } = await free.store.dispatch(getOrderTracking.initiate());
  expect(error).toMatchObject({ status: 404 });
});
