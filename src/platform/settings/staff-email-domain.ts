/** End of the email addresses of our staff and of test users. */
export const staffEmailDomain = process.env.EXPO_PUBLIC_STAFF_EMAIL_DOMAIN || '@staff.kiv.test';
