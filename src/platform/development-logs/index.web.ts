/** Does nothing: browsers show warnings in their console, where they don't cover the app. */
export const quietDevelopmentLogs = () => undefined;
