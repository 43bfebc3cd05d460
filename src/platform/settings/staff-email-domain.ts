/** How the addresses of our own staff and of test users end. The local backend gives new ones out. */
export const staffEmailDomain = process.env.EXPO_PUBLIC_STAFF_EMAIL_DOMAIN || '@staff.kiv.test';
