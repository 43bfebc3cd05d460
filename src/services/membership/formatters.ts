import '~/translations/en/membership';
import { t } from '~/translations/i18n';
import { isLocalDateString, newDateWithArgs, type DateValue } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';

import type { Membership, Payment, Payments, ServerMembership, ServerPayment, ServerPayments } from './types';

export const ONE_MONTH = t('membership.duration.monthly');
export const THREE_MONTH = t('membership.duration.three_month');
export const FOUR_MONTH = t('membership.duration.four_month');
export const TWELVE_MONTH = t('membership.duration.twelve_month');

const SYMBOLS: Record<string, string> = { gbp: '£', usd: '$' };

/**
 * Formats an amount in pence or cents as a price. Whole pounds and dollars have no decimals: 3000 gives
 * "£30".
 */
export function formatForCurrency(currency: string, amount?: number | null): string {
  if (amount === undefined || amount === null) return '';
  const places = amount % 100 === 0 ? 0 : 2;
  const number = (amount / 100).toLocaleString(undefined, {
    minimumFractionDigits: places,
    maximumFractionDigits: places,
  });
  return `${SYMBOLS[currency.toLowerCase()] ?? ''}${number}`;
}

export const formattedDateForMembership = (date: DateValue, withYear = true): string =>
  formatDateLocale(newDateWithArgs(date), withYear ? 'd MMM yyyy' : 'd MMM');

export function membershipTypeFromNickname(nickname: string): string {
  if (nickname.includes('12')) return TWELVE_MONTH;
  if (nickname.includes('3')) return THREE_MONTH;
  if (nickname.includes('4')) return FOUR_MONTH;
  return ONE_MONTH;
}

export function formatPaymentPurpose(purpose: string, count?: number | null): string {
  const wanted = purpose.toLowerCase();
  if (wanted === 'test kit instalment' && count)
    return t('membership.payment_purpose.test_kit_installment', { count });
  if (wanted.includes('test kit')) return t('membership.payment_purpose.test_kit');
  if (wanted.includes('membership')) return membershipTypeFromNickname(wanted);
  if (wanted.includes('retest')) return t('membership.payment_purpose.retest');
  return wanted;
}

export function formatMembershipResponse(membership: ServerMembership): Membership {
  const { status, current_phase: plan, cancellation_date, next_payment_date } = membership;
  // A monthly plan can be cancelled from its first day, so the member sees it as active.
  const isRunning = status === 'not_started' && plan.nickname.includes('monthly rolling');
  return {
    ...membership,
    future_phases: membership.future_phases ?? [],
    status: isRunning ? 'active' : status,
    formatted_price: formatForCurrency(plan.currency, membership.next_payment_value),
    formatted_cancellation: cancellation_date ? formattedDateForMembership(cancellation_date) : '',
    formatted_next_payment: next_payment_date ? formattedDateForMembership(next_payment_date) : '',
    membership_type: membershipTypeFromNickname(plan.nickname),
  };
}

const formatPayment = (payment: ServerPayment, date: string): Payment => ({
  ...payment,
  formatted_amount: formatForCurrency(payment.currency, payment.amount),
  formatted_payment_date: date,
  formatted_payment_purpose: formatPaymentPurpose(payment.payment_purpose ?? '', payment.instalment_count),
});

const isPaid = ({ failure_details, payment_purpose }: ServerPayment): boolean =>
  !failure_details && !payment_purpose?.includes('N/A');

export const formatPaymentsResponse = ({ payments, upcoming_payments }: ServerPayments): Payments => ({
  payments: (payments ?? [])
    .filter(isPaid)
    .map((payment) => formatPayment(payment, formattedDateForMembership(payment.payment_date))),
  upcoming_payments: (upcoming_payments ?? []).map((payment) => {
    const { payment_date: date } = payment;
    return formatPayment(payment, isLocalDateString(date) ? `Due ${formattedDateForMembership(date)}` : date);
  }),
});
