import type { FetchArgs, FetchBaseQueryError, FetchBaseQueryMeta } from '@reduxjs/toolkit/query';

import { sentryService } from '~/platform/crash-reports/sentry-service';

import { extractErrorMessage } from './fetch-error';

const UUID = /[0-9a-f]{8}(?:-[0-9a-f]{4}){3}-[0-9a-f]{12}/i;
const SECRET = /password|token|cookie|authorization|secret|credential/i;
/**
 * Matches signed tokens. Addresses of photos contain them, and anybody with such an address can see the
 * photo.
 */
const SIGNED = /eyJ[\w-]+\.[\w-]+\.[\w-]+/g;
const HIDDEN = '[hidden]';

/**
 * Returns the value as JSON. Hides signed tokens, and all fields whose names suggest a secret, such as
 * "password".
 */
const writeWithoutSecrets = (value: unknown): string | undefined =>
  JSON.stringify(value, (name, inner: unknown) => (SECRET.test(name) ? HIDDEN : inner))?.replace(
    SIGNED,
    HIDDEN,
  );

/**
 * Returns host and path without scheme and query, and replaces the first id with "{id}". This way, errors of
 * the same route are grouped together.
 */
function getRoute(address: string): string {
  const withoutId = address.replace(UUID, '{id}');
  return (
    withoutId.slice(withoutId.lastIndexOf('//') + (withoutId.includes('//') ? 2 : 0)).split(/[?#]/)[0] ?? ''
  );
}

interface FailedResult {
  error: FetchBaseQueryError;
  meta?: FetchBaseQueryMeta;
}

/** Reports an error response of a service. Ignores failures without a status code, such as network errors. */
export function logError({ error, meta }: FailedResult, args: string | FetchArgs) {
  if (typeof error.status !== 'number') return;
  const message = extractErrorMessage(error);

  const address = meta?.request.url ?? (typeof args === 'string' ? args : args.url);
  const method = meta?.request.method ?? 'GET';
  const path = getRoute(address);
  const { status } = error;
  sentryService.captureException({
    title: 'API Error',
    message: `${path} - ${message}`,
    cause: error,
    tags: { path, status },
    extra: {
      path: address,
      status,
      method,
      requestBody:
        typeof args === 'object' && args.body !== undefined ? writeWithoutSecrets(args.body) : undefined,
      responseHeaders: meta?.response && writeWithoutSecrets(Object.fromEntries(meta.response.headers)),
    },
    fingerprint: ['API Error', method, path, String(status)].filter(Boolean),
  });
}
