import { readFilePart } from '~/platform/images/file-part';
import { settings } from '~/platform/settings';

import { getBugReportSetUp, type PickerItem } from './index';

export interface Report {
  /** Stays the same when a report is sent again, so that the backend saves it only once. */
  id: string;
  answers: Record<string, string | PickerItem>;
  /** URIs of JPEG files. */
  pictures: readonly string[];
}

/** Rejects unless the server confirms that it has received the report. */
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
  if (!ok) throw new Error(`Sending the bug report failed with status ${status}`);
}
