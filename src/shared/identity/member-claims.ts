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

/** Whether the member pays for the Classic edition. False for staff, who use the same edition. */
export const hasClassicMemberRole = (claims: Claims) => hasRole(claims, MemberRole.PREMIUM);

export const hasFreemiumMemberRole = (claims: Claims) => hasRole(claims, MemberRole.FREEMIUM_MEMBER);

export function getMemberClaimsState(claims: Claims): MemberClaimsState {
  return {
    isFreemiumMember: hasFreemiumMemberRole(claims),
    isClassicMember: hasClassicMemberRole(claims) || hasStaffRole(claims),
    isFreemiumAnonymous: hasRole(claims, MemberRole.ANON),
  };
}
