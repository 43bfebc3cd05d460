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
import { memberGone, type MemberScope } from './member-scope';
import { replaceUrl } from './traffic-routing';

type Options = NonNullable<Parameters<typeof fetchBaseQuery>[0]> & { baseUrl: string };

/** What the road to the backend reads of the store. */
interface StateRead {
  trafficRouting: TrafficRoutingState;
  auth: AuthState;
}

interface ExtraOptions {
  /** A refusal that tells the caller something, and is no failure. */
  expectedStatus?: number;
  /** That there is nothing is an answer. Elsewhere it is a failure: no screen draws from nothing. */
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
 * A phone that changes its network may never hear of what it has asked. Then nobody would be told that something wasn't
 * saved.
 */
export const LONGEST_REQUEST_MS = 120_000;

/** What is saved waits no longer, as its button takes no second press until then. Services that think first say so. */
const LONGEST_SAVING_MS = 30_000;

function limitTime(asked: string | FetchArgs, { type }: BaseQueryApi, timeout?: number): FetchArgs {
  const args: FetchArgs = typeof asked === 'string' ? { url: asked } : asked;
  const isSaving = type === 'mutation' && !(args.body instanceof FormData);
  return { timeout: timeout ?? (isSaving ? LONGEST_SAVING_MS : LONGEST_REQUEST_MS), ...args };
}

/**
 * The kit's fetch, which asks once more with a new token when a service refuses the one it had. When the member leaves
 * meanwhile, it fails as without a network.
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
      if (cause !== memberGone) throw cause;
      return { error: { status: 'FETCH_ERROR', error: memberGone.message } };
    }
  };
}

/** The same with traffic routing, the emulated user, a tracing span, the request log and one report a failure. */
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
