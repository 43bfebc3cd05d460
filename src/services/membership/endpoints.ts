import { membershipApi } from './client';
import { formatMembershipResponse, formatPaymentsResponse } from './formatters';
import type { Membership, Payments } from './types';

export const membershipEndpoints = membershipApi.injectEndpoints({
  endpoints: (build) => ({
    getMembership: build.query<Membership, void>({
      query: () => 'public/membership',
      transformResponse: formatMembershipResponse,
    }),
    getPayments: build.query<Payments, void>({
      query: () => 'public/payments',
      transformResponse: formatPaymentsResponse,
    }),
    getIsMembershipTier: build.query<{ is_membership_tier: boolean }, void>({
      query: () => 'public/membership/is_membership_tier',
    }),
  }),
});

export const { useGetMembershipQuery, useGetPaymentsQuery, useGetIsMembershipTierQuery } =
  membershipEndpoints;
