import { membershipApi } from './client';
import { formatMembershipResponse, formatPaymentsResponse } from './formatters';
import type { Membership, Payments, ServerMembership, ServerPayments } from './types';

export const membershipEndpoints = membershipApi.injectEndpoints({
  endpoints: (build) => ({
    getMembership: build.query<Membership, void, ServerMembership>({
      query: () => 'public/membership',
      transformResponse: formatMembershipResponse,
    }),
    getPayments: build.query<Payments, void, ServerPayments>({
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
