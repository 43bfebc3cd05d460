import type { FetchArgs, FetchBaseQueryError, FetchBaseQueryMeta } from '@reduxjs/toolkit/query';

import { readFilePart } from '~/platform/images/file-part';
import { hideCameraRecord } from '~/platform/photo-library/hide-camera-record';

import type { ImageFile } from './types';

const isFile = (value: object): value is ImageFile => 'uri' in value;

/** A part for every field that has a value: texts and files as they are, everything else as JSON. */
async function toFormData(record: object): Promise<FormData> {
  const form = new FormData();
  for (const [name, value] of Object.entries(record) as [string, unknown][]) {
    if (value === undefined || value === null) continue;
    if (typeof value === 'object' && isFile(value))
      form.append(name, await readFilePart(value.uri, value, hideCameraRecord));
    else form.append(name, typeof value === 'string' ? value : JSON.stringify(value));
  }
  return form;
}

type Answer<Data> =
  | { data: Data; error?: undefined; meta?: FetchBaseQueryMeta }
  | { data?: undefined; error: FetchBaseQueryError; meta?: FetchBaseQueryMeta };

/** The editor lets nobody out before it knows how the post fared, and a phone that changes its network may never hear. */
const LONGEST_WAIT_MS = { text: 30_000, picture: 180_000 };

/** An endpoint that sends a record as a form, so that a picture can travel with the text. */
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
