import type { FetchArgs } from '@reduxjs/toolkit/query';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { getIdToken } from '~/platform/identity';
import { decodeTokenClaims } from '~/platform/identity/token-claims';

const ALMOST_EXPIRED_MS = 300_000;

function reportAlmostExpired(token: string) {
  let expiry: unknown;
  try {
    expiry = decodeTokenClaims(token).exp;
  } catch {
    return;
  }
  const epochUntilTokenExpiry = Number(expiry) * 1000 - Date.now();
  if (epochUntilTokenExpiry <= ALMOST_EXPIRED_MS) {
    sentryService.captureException({
      title: 'Auth Error',
      message: 'Auth token under 5 minutes to expiry',
      extra: { epochUntilTokenExpiry },
    });
  }
}

/** "Bearer …" for the signed-in member; empty when nobody is signed in. */
export async function getAuthHeader(): Promise<string> {
  const token = await getIdToken();
  if (!token) return '';
  reportAlmostExpired(token);
  return `Bearer ${token}`;
}

const isForm = (request: string | FetchArgs) =>
  typeof request !== 'string' && request.body instanceof FormData;

export async function basePrepareHeaders(
  headers: Headers,
  { arg }: { arg: string | FetchArgs },
): Promise<Headers> {
  headers.set('Authorization', await getAuthHeader());
  // Only the browser or phone knows the boundary of a form, so it writes that header itself.
  if (isForm(arg)) headers.delete('Content-Type');
  else if (!headers.has('Content-Type')) headers.set('Content-Type', 'application/json');
  return headers;
}
