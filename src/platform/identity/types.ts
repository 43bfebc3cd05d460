/** The member's identity token with its decoded claims. */
export interface IdentityToken {
  token: string;
  claims: Readonly<Record<string, unknown>>;
}

export interface IdentityUser {
  email: string | null;
  photoURL: string | null;
  isAnonymous: boolean;
}

/** An error of the identity service. `code` is, for example, "auth/wrong-password". */
export interface IdentityError extends Error {
  code: string;
}

export function isIdentityError(error: unknown): error is IdentityError {
  return error instanceof Error && 'code' in error && typeof error.code === 'string';
}
