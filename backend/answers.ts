import type { Context, Env, Hono, MiddlewareHandler, TypedResponse } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/**
 * `T` as JSON, with all fields required. Optional fields of `T` may be `null`. If they could be left out, a
 * record with a misspelt field would compile.
 */
type Sent<T> = T extends string
  ? `${T}`
  : T extends undefined
    ? null
    : T extends readonly (infer Item)[]
      ? Sent<Item>[]
      : T extends object
        ? { [Name in keyof T]-?: Sent<T[Name]> | (undefined extends T[Name] ? null : never) }
        : T;

/**
 * A `T` that is part of a response. Its optional fields may be `null` or missing. Annotate the object literal
 * with this type: only there does the compiler find misspelt optional fields.
 */
export type Written<T> = T extends readonly (infer Item)[]
  ? Written<Item>[]
  : T extends object
    ? { [Name in keyof T]: Written<T[Name]> | (undefined extends T[Name] ? null : never) }
    : T;

type Json<T> = Response & TypedResponse<Sent<T>, ContentfulStatusCode, 'json'>;

/** A JSON response that the app reads as `T`. */
export type Answer<T> = NoInfer<Json<T>> & { readBy?: T };

/** The response that an endpoint of the app reads: `AnswerTo<typeof endpoints, 'getMeal'>`. */
export type AnswerTo<
  App extends { endpoints: object },
  Name extends keyof App['endpoints'],
> = App['endpoints'][Name] extends { Types: { ResultType: infer Result; RawResultType: infer Raw } }
  ? Answer<unknown extends Raw ? Result : Raw>
  : never;

/** The context of a route. Its `json` method keeps the type of the data that it sends. */
export type Asked<E extends Env, Path extends string = string> = {
  json: <const T>(value: T, status?: ContentfulStatusCode) => Json<T>;
} & Context<E, Path>;

/** Responses other than JSON: pages, files and streams. */
type OtherResponse = Response & { _format?: 'text' | 'body' | 'redirect' };

type AddRoute<E extends Env> = <Path extends string, T = never>(
  path: Path,
  respond: (c: Asked<E, Path>) => Answer<T> | OtherResponse | Promise<Answer<T> | OtherResponse>,
) => Service<E>;

type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';

/**
 * The routes of a service. A route that sends JSON only compiles if it declares its response type: see
 * `AnswerTo`.
 */
export interface Service<E extends Env> extends Record<Method, AddRoute<E>>, Pick<Hono<E>, 'on'> {
  use: (handler: MiddlewareHandler<E>) => Service<E>;
  route: (path: string, service: Service<E>) => Service<E>;
}
