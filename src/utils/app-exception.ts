import { sentryService } from '~/platform/crash-reports/sentry-service';

/**
 * An error in the app's own logic. Creating one adds a breadcrumb for crash reports, even if the error is
 * caught.
 */
export class AppException extends Error {
  constructor(message: string, options?: ErrorOptions) {
    super(message, options);
    this.name = 'AppException';
    sentryService.addBreadcrumb({ category: 'generic-exception', message, level: 'info' });
  }
}

/** Call this after all cases have been handled. If one is missing, the code doesn't compile. */
export function assertAllCasesHandled(value: never, detail = ''): never {
  throw new AppException(`Unhandled case: ${String(value)} ${detail}`);
}
