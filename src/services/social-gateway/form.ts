import type { FetchArgs, FetchBaseQueryError, FetchBaseQueryMeta } from '@reduxjs/toolkit/query';

import { readFilePart } from '~/platform/images/file-part';
import { removePhotoMetadata } from '~/platform/photo-library/remove-photo-metadata';

import type { ImageFile } from './types';

const isFile = (value: object): value is ImageFile => 'uri' in value;

/**
 * Converts a record to a form. Texts and files stay as they are, and everything else becomes JSON. Leaves out
 * empty fields.
 */
async function toFormData(record: object): Promise<FormData> {
  const form = new FormData();
  for (const [name, value] of Object.entries(record) as [string, unknown][]) {
    if (value === undefined || value === null) continue;
    if (typeof value === 'object' && isFile(value))
      form.append(name, await readFilePart(value.uri, value, removePhotoMetadata));
    else form.append(name, typeof value === 'string' ? value : JSON.stringify(value));
  }
  return form;
}

type Answer<Data> =
  | { data: Data; error?: undefined; meta?: FetchBaseQueryMeta }
  | { data?: undefined; error: FetchBaseQueryError; meta?: FetchBaseQueryMeta };

/**
 * The editor stays open until the request has ended. If a phone changes its network, a response may never
 * arrive.
 */
const LONGEST_WAIT_MS = { text: 30_000, picture: 180_000 };

/** Creates the `queryFn` of an endpoint that sends a record as a form, so that it can contain a picture. */
export const sendForm =
  <Argument, Data>(describe: (argument: Argument) => FetchArgs & { form: object }) =>
  async (
    argument: Argument,
    _api: unknown,
    _options: unknown,
    baseQuery: (request: FetchArgs) => Answer<unknown> | PromiseLike<Answer<unknown>>,
  ): Promise<Answer<Data>> => {
    const { form, ...request } = describe(argument);
    const timeout = LONGEST_WAIT_MS['file' in form && form.file ? 'picture' : 'text'];
    return (await baseQuery({ timeout, ...request, body: await toFormData(form) })) as Answer<Data>;
  };
