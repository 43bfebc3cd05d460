import {
  fetchBaseQuery,
  type BaseQueryApi,
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
} from '@reduxjs/toolkit/query';

import { endSpan, getKivActiveSpan, startSpan } from '~/platform/crash-reports/spans';
import { renewIdToken } from '~/platform/identity';
import type { AuthState } from '~/store/slices/auth';
import { addRequestInfo } from '~/store/slices/dev';
import { TrafficAPIEnum, type TrafficRoutingState } from '~/store/slices/traffic-routing';
import { isNotProdBuild } from '~/utils/build-info';

import { logError } from './error-report';
import { memberSignedOut, type MemberScope } from './member-scope';
import { replaceUrl } from './traffic-routing';

type Options = NonNullable<Parameters<typeof fetchBaseQuery>[0]> & { baseUrl: string };

/** The parts of the state that requests depend on. */
interface StateRead {
  trafficRouting: TrafficRoutingState;
  auth: AuthState;
}

interface ExtraOptions {
  /** An error status that the caller expects. It isn't reported. */
  expectedStatus?: number;
  /** If set, `null` is a valid response. Otherwise, a query that gets `null` fails. */
  mayBeNull?: true;
}

type KivBaseQuery = BaseQueryFn<
  string | FetchArgs,
  unknown,
  FetchBaseQueryError,
  ExtraOptions,
  FetchBaseQueryMeta
>;

const noAnswer = { status: 'CUSTOM_ERROR', error: 'The service answered nothing' } as const;

/**
 * Default timeout. If a phone changes its network, a response may never arrive. Without a timeout, the member
 * wouldn't learn that something wasn't saved.
 */
export const LONGEST_REQUEST_MS = 120_000;

/**
 * Default timeout for saving data. It's shorter, because the button is disabled until the request ends.
 * Services that need more time set their own timeout.
 */
const LONGEST_SAVING_MS = 30_000;

function limitTime(asked: string | FetchArgs, { type }: BaseQueryApi, timeout?: number): FetchArgs {
  const args: FetchArgs = typeof asked === 'string' ? { url: asked } : asked;
  const isSaving = type === 'mutation' && !(args.body instanceof FormData);
  return { timeout: timeout ?? (isSaving ? LONGEST_SAVING_MS : LONGEST_REQUEST_MS), ...args };
}

/**
 * Sends a request with a timeout. If the service refuses the token, renews it and sends the request again. If
 * the member signs out in the meantime, the request fails like an aborted one.
 */
export function plainFetchBaseQuery(options: Options): KivBaseQuery {
  const ask = fetchBaseQuery(options);
  return async (asked, api, extraOptions) => {
    const args = limitTime(asked, api, options.timeout);
    try {
      const result = await (api.extra as MemberScope).hear(async () => {
        const first = await ask(args, api, extraOptions);
        return first.error?.status === 401 && (await renewIdToken()) ? ask(args, api, extraOptions) : first;
      });
      const isNothing = api.type === 'query' && !result.error && result.data === null;
      return isNothing && !extraOptions?.mayBeNull ? { error: noAnswer, meta: result.meta } : result;
    } catch (cause) {
      if (cause !== memberSignedOut) throw cause;
      return { error: { status: 'FETCH_ERROR', error: memberSignedOut.message } };
    }
  };
}

/**
 * Like `plainFetchBaseQuery`, but with traffic routing, the emulated user, tracing and a request log. Reports
 * unexpected error responses.
 */
export function kivFetchBaseQuery(options: Options): KivBaseQuery {
  return async (args, api, extraOptions) => {
    const { trafficRouting, auth } = api.getState() as StateRead;
    const baseUrl =
      trafficRouting.currentAPI === TrafficAPIEnum.API_KIV_COM
        ? replaceUrl(options.baseUrl)
        : options.baseUrl;
    const request: FetchArgs = typeof args === 'string' ? { url: args } : args;
    const method = request.method ?? 'GET';
    const span = startSpan({
      name: `${method} ${baseUrl}`,
      op: 'kiv.http.basequery',
      parent: getKivActiveSpan(),
      attributes: {
        endpoint: request.url.split('?')[0],
        endpointKey: api.endpoint,
        url: request.url,
        method,
      },
    });
    span.attributes['tracing.id'] = span.traceId;

    const startTime = new Date().toISOString();
    const routed = auth.emulateUser
      ? { ...request, params: { ...request.params, for_username: auth.emulateUser } }
      : request;
    const result = await plainFetchBaseQuery({ ...options, baseUrl })(routed, api, extraOptions);

    const response = result.meta?.response;
    const traceId = response?.headers.get('X-Trace-Id');
    if (traceId) span.attributes['tracing.xid'] = traceId;
    if (isNotProdBuild()) {
      const url = `${baseUrl}${request.url}`;
      const endTime = new Date().toISOString();
      api.dispatch(addRequestInfo({ method, url, status: response?.status, traceId, startTime, endTime }));
    }
    const isExpected = result.error?.status === extraOptions?.expectedStatus;
    if (result.error && !isExpected) logError({ error: result.error, meta: result.meta }, args);
    endSpan(span);
    return result;
  };
}
