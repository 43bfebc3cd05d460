import { orderTrackingApi } from './client';

/** Where the member's test kit is: each time stands once that step has happened. */
export interface KitTracking {
  kit_preparation_at?: string | null;
  dispatched_at?: string | null;
  delivered_at?: string | null;
  /** The courier's. */
  tracking_number?: string | null;
}

export const orderTrackingEndpoints = orderTrackingApi.injectEndpoints({
  endpoints: (build) => ({
    getOrderTracking: build.query<KitTracking, void>({ query: () => 'track/me/kit' }),
  }),
});

export const { useGetOrderTrackingQuery } = orderTrackingEndpoints;
