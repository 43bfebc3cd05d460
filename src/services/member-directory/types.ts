/** The member's personal details. Anonymous members have no email address. */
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
  /** The screen on which the name was changed. */
  updated_by: string;
}
