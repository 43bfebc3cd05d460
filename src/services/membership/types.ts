interface PlanPhase {
  /** Contains the duration of the plan, as in "GB 12 months" or "GB monthly rolling". */
  nickname: string;
  currency: string;
  stripe_price_id: string;
}

/** The member's plan, as the service sends it. Amounts are in pence or cents. */
export interface ServerMembership {
  /** "active", "not_started", "free_trial" or "unpaid". Other values are possible. */
  status: string;
  current_phase: PlanPhase;
  future_phases?: PlanPhase[] | null;
  next_payment_value?: number | null;
  next_payment_date?: string | null;
  /** Last day of the membership, if the renewal is cancelled. */
  cancellation_date?: string | null;
  /** Address of the page on which the member can cancel the renewal. */
  cancellation_url?: string | null;
}

export interface Membership extends ServerMembership {
  future_phases: PlanPhase[];
  formatted_price: string;
  formatted_cancellation: string;
  formatted_next_payment: string;
  /** One of the duration labels, such as `TWELVE_MONTH`. */
  membership_type: string;
}

export interface ServerPayment {
  amount: number;
  currency: string;
  /** A local date. For an upcoming payment, it can also be a text such as "When your results are ready". */
  payment_date: string;
  payment_purpose?: string | null;
  /** Number of the instalment, if the test kit is paid in instalments. */
  instalment_count?: number | null;
  failure_details?: unknown;
}

export interface ServerPayments {
  payments?: ServerPayment[] | null;
  upcoming_payments?: ServerPayment[] | null;
}

export interface Payment extends ServerPayment {
  formatted_amount: string;
  formatted_payment_date: string;
  formatted_payment_purpose: string;
}

export interface Payments {
  payments: Payment[];
  upcoming_payments: Payment[];
}
