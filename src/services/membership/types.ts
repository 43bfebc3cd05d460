interface PlanPhase {
  /** Tells how long the plan is, as in "GB 12 months" or "GB monthly rolling". */
  nickname: string;
  currency: string;
  stripe_price_id: string;
}

/** What the member pays for the programme, as the service tells it. Amounts are in pence or cents. */
export interface ServerMembership {
  /** "active", "not_started", "free_trial", "unpaid", or one that the portal doesn't show. */
  status: string;
  current_phase: PlanPhase;
  future_phases?: PlanPhase[] | null;
  next_payment_value?: number | null;
  next_payment_date?: string | null;
  /** The last day, once the renewal is cancelled. */
  cancellation_date?: string | null;
  /** The page on which the member cancels the renewal. */
  cancellation_url?: string | null;
}

export interface Membership extends ServerMembership {
  future_phases: PlanPhase[];
  formatted_price: string;
  formatted_cancellation: string;
  formatted_next_payment: string;
  /** One of the duration labels. */
  membership_type: string;
}

export interface ServerPayment {
  amount: number;
  currency: string;
  /** Of a payment to come, also a text such as "When your results are ready". */
  payment_date: string;
  payment_purpose?: string | null;
  /** Which part it is of a test kit that is paid in instalments. */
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
