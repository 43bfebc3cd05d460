import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';

/** The edition of the app that the member's role opens; none before the sign-in. */
export type Edition = 'classic' | 'freemium' | 'none';

export function useEdition(): Edition {
  const { isClassicMember, isFreemiumMember, isFreemiumAnonymous } = useFirebaseAuthContext();
  if (isClassicMember) return 'classic';
  return isFreemiumMember || isFreemiumAnonymous ? 'freemium' : 'none';
}
