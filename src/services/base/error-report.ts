import type { FetchArgs, FetchBaseQueryError, FetchBaseQueryMeta } from '@reduxjs/toolkit/query';

import { sentryService } from '~/platform/crash-reports/sentry-service';

import { extractErrorMessage } from './fetch-error';

const UUID = /[0-9a-f]{8}(?:-[0-9a-f]{4}){3}-[0-9a-f]{12}/i;
const SECRET = /password|token|cookie|authorization|secret|credential/i;
/** Whoever has the signed address of a photo may see it. */
const SIGNED = /eyJ[\w-]+\.[\w-]+\.[\w-]+/g;
const HIDDEN = '[hidden]';

/** A JSON text without tokens, and without what stands under a name that tells of a secret. */
const writeWithoutSecrets = (value: unknown): string | undefined =>
  JSON.stringify(value, (name, inner: unknown) => (SECRET.test(name) ? HIDDEN : inner))?.replace(
    SIGNED,
    HIDDEN,
  );

/** Host and path without scheme and query, its first id blanked: reports of one route group together. */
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

/** Reports an answer that was no success. A call without an answer is the network's fault, and nobody's news. */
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
