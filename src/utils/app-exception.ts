import { sentryService } from '~/platform/crash-reports/sentry-service';

/** The error raised for faults of logic. Making one leaves a trail, also when somebody catches it. */
export class AppException extends Error {
  constructor(message: string, options?: ErrorOptions) {
    super(message, options);
    this.name = 'AppException';
    sentryService.addBreadcrumb({ category: 'generic-exception', message, level: 'info' });
  }
}

/** Ends an exhaustive choice: the type checker refuses it while a case is missing. */
export function assertAllCasesHandled(value: never, detail = ''): never {
  throw new AppException(`Unhandled case: ${String(value)} ${detail}`);
}
