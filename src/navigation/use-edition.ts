import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import type { MemberClaimsState } from '~/shared/identity/member-claims';

/** Edition of the app that the member's role opens. "none" before the sign-in. */
export type Edition = 'classic' | 'freemium' | 'none';

export function editionOf({
  isClassicMember,
  isFreemiumMember,
  isFreemiumAnonymous,
}: MemberClaimsState): Edition {
  if (isClassicMember) return 'classic';
  return isFreemiumMember || isFreemiumAnonymous ? 'freemium' : 'none';
}

export const useEdition = (): Edition => editionOf(useFirebaseAuthContext());
