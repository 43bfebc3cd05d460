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
 * Definitions of endpoints that take their arguments as they come: `body` as the body, those that the path names in
 * braces into the path, and all others as query parameters.
 */
export const plainGet = (path: string) => plainRequest('GET', path);
export const plainPost = (path: string) => plainRequest('POST', path);
export const plainPut = (path: string) => plainRequest('PUT', path);
export const plainPatch = (path: string) => plainRequest('PATCH', path);
export const plainDelete = (path: string) => plainRequest('DELETE', path);
