import { orderTrackingApi } from './client';

/** The progress of the member's test kit. Each time is missing until that step has happened. */
export interface KitTracking {
  kit_preparation_at?: string | null;
  dispatched_at?: string | null;
  delivered_at?: string | null;
  /** Number for the courier's website. */
  tracking_number?: string | null;
}

export const orderTrackingEndpoints = orderTrackingApi.injectEndpoints({
  endpoints: (build) => ({
    getOrderTracking: build.query<KitTracking, void>({ query: () => 'track/me/kit' }),
  }),
});

export const { useGetOrderTrackingQuery } = orderTrackingEndpoints;
