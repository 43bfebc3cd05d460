type Claims = Readonly<Record<string, unknown>> | undefined;

export const MemberRole = {
  PREMIUM: 'PREMIUM',
  FREEMIUM_MEMBER: 'FREE',
  ANON: 'ANON',
  STAFF: 'STAFF',
} as const;

export interface MemberClaimsState {
  isFreemiumMember: boolean;
  isClassicMember: boolean;
  isFreemiumAnonymous: boolean;
}

const hasRole = (claims: Claims, role: string) => claims?.kiv_user_role === role;

export const hasStaffRole = (claims: Claims) => hasRole(claims, MemberRole.STAFF);

/** Paying members alone; staff use the same edition but are no customers. */
export const hasClassicMemberRole = (claims: Claims) => hasRole(claims, MemberRole.PREMIUM);

export const hasFreemiumMemberRole = (claims: Claims) => hasRole(claims, MemberRole.FREEMIUM_MEMBER);

export function getMemberClaimsState(claims: Claims): MemberClaimsState {
  return {
    isFreemiumMember: hasFreemiumMemberRole(claims),
    isClassicMember: hasClassicMemberRole(claims) || hasStaffRole(claims),
    isFreemiumAnonymous: hasRole(claims, MemberRole.ANON),
  };
}
