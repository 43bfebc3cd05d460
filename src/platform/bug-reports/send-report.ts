import { readFilePart } from '~/platform/images/file-part';
import { settings } from '~/platform/settings';

import { getBugReportSetUp, type PickerItem } from './index';

export interface Report {
  /** The same each time that it is sent, so that it arrives once. */
  id: string;
  answers: Record<string, string | PickerItem>;
  /** Addresses of JPEG files. */
  pictures: readonly string[];
}

/** Raises an error unless the report has arrived. */
export async function sendReport({ pictures, ...report }: Report) {
  const { key, userId, metadata } = getBugReportSetUp();
  const body = new FormData();
  body.append('report', JSON.stringify({ ...report, username: userId, metadata }));
  for (const [index, uri] of pictures.entries()) {
    const name = `picture-${index + 1}`;
    body.append(name, await readFilePart(uri, { name: `${name}.jpg`, type: 'image/jpeg' }));
  }
  const headers = { Authorization: `Bearer ${key}` };
  const { ok, status } = await fetch(settings.bugReportHost, { method: 'POST', headers, body });
  if (!ok) throw new Error(`The report was refused with ${status}.`);
}
