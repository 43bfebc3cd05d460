/** Free members have an account behind them; anonymous ones have nothing but a username. */
export interface MemberDetails {
  username: string;
  name?: { first_name?: string | null; last_name?: string | null };
  email_address?: string | null;
  sex?: string | null;
  date_of_birth?: string | null;
  created_at?: string;
}

export interface FirstNameUpdate {
  first_name: string;
  /** The screen that made the change. */
  updated_by: string;
}
