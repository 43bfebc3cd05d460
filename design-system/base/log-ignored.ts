/** Logs during development that the app has ignored something, which is hard to tell from a fault. */
export function logIgnored(what: string, ...details: unknown[]) {
  // oxlint-disable-next-line no-console
  if (process.env.NODE_ENV === 'development') console.debug(`Ignored: ${what}`, ...details);
}
