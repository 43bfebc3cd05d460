import type { FetchArgs } from '@reduxjs/toolkit/query';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { getIdToken } from '~/platform/identity';
import { decodeTokenClaims } from '~/platform/identity/token-claims';
import { languageHeader } from '~/platform/locale';

import type { MemberScope } from './member-scope';

const ALMOST_EXPIRED_MS = 300_000;

function reportAlmostExpired(expiry: unknown) {
  const epochUntilTokenExpiry = Number(expiry) * 1000 - Date.now();
  if (epochUntilTokenExpiry <= ALMOST_EXPIRED_MS) {
    sentryService.captureException({
      title: 'Auth Error',
      message: 'Auth token under 5 minutes to expiry',
      extra: { epochUntilTokenExpiry },
    });
  }
}

/** Returns "Bearer …" with the member's token, or an empty string if nobody is signed in. */
async function getAuthHeader(scope: unknown): Promise<string> {
  const token = await getIdToken();
  const claims = token ? decodeTokenClaims(token) : {};
  (scope as MemberScope).confirm(claims.kiv_username);
  if (!token) return '';
  reportAlmostExpired(claims.exp);
  return `Bearer ${token}`;
}

/** Returns the `Authorization` header for a request without a service client. Dispatch it as a thunk. */
export const readAuthHeader = (_dispatch: unknown, _getState: unknown, scope: unknown) =>
  getAuthHeader(scope);

const isForm = (request: string | FetchArgs) =>
  typeof request !== 'string' && request.body instanceof FormData;

export async function basePrepareHeaders(
  headers: Headers,
  { arg, extra }: { arg: string | FetchArgs; extra: unknown },
): Promise<Headers> {
  headers.set('Authorization', await getAuthHeader(extra));
  for (const [name, value] of Object.entries(languageHeader)) headers.set(name, value);
  // For forms, this header has to contain their boundary. Only `fetch` knows it, and sets the header itself.
  if (isForm(arg)) headers.delete('Content-Type');
  else if (!headers.has('Content-Type')) headers.set('Content-Type', 'application/json');
  return headers;
}
