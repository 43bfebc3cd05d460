type Params = Record<string, string | number | boolean | readonly string[] | undefined>;

type PlainArgument = (Params & { body?: unknown }) | void;

const plainRequest = (method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE', path: string) => ({
  query(argument: PlainArgument) {
    const { body, ...params } = argument ?? {};
    const url = path.replace(/\{(\w+)\}/g, (_, name: string) => {
      const value = String(params[name]);
      delete params[name];
      return encodeURIComponent(value);
    });
    return { url, method, params, body };
  },
});

/**
 * Define endpoints whose arguments need no conversion. `body` becomes the body of the request. Arguments that
 * the path names in braces go into the path, and all others become query parameters.
 */
export const plainGet = (path: string) => plainRequest('GET', path);
export const plainPost = (path: string) => plainRequest('POST', path);
export const plainPut = (path: string) => plainRequest('PUT', path);
export const plainPatch = (path: string) => plainRequest('PATCH', path);
export const plainDelete = (path: string) => plainRequest('DELETE', path);
