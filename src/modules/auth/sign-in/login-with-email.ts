import { loadIdentityKit } from '~/platform/identity';
import { hasClassicMemberRole, hasFreemiumMemberRole } from '~/shared/identity/member-claims';

interface SignedInMember {
  username: string;
  isFreemiumMemberRole: boolean;
  isClassicMemberRole: boolean;
}

/** Rejects with the error of the identity service, which has a `code`. */
export async function loginWithEmailAndPassword(email: string, password: string): Promise<SignedInMember> {
  const identity = await loadIdentityKit();
  const { user } = await identity.signInWithEmail(email, password);
  const { claims } = await identity.readToken(user);
  return {
    username: String(claims.kiv_username ?? ''),
    isFreemiumMemberRole: hasFreemiumMemberRole(claims),
    isClassicMemberRole: hasClassicMemberRole(claims),
  };
}
