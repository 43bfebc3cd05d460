/** Browsers have a console of their own, which covers nothing. */
export const quietDevelopmentLogs = () => undefined;
