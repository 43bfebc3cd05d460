import { settings } from '~/platform/settings';
import { openUrlInDefaultBrowser } from '~/shared/browser/open-url';
import { within } from '~/utils/within';

const LONGEST_WAIT_MS = 30_000;

type Courier = 'DPD' | 'UPS';

/** Returns the courier that delivers kits to this country. */
export const courierOf = (country: string | null | undefined): Courier => (country === 'GB' ? 'DPD' : 'UPS');

export interface ParcelReference {
  data?: { parcelCode?: string }[];
}

/** Returns DPD's own code for a parcel. Its tracking pages need this code instead of the tracking number. */
async function findParcelCode(trackingNumber: string) {
  const query = new URLSearchParams({ origin: 'PRTK', postcode: '', referenceNumber: trackingNumber });
  const answer = await fetch(`${settings.dpdLookupHost}/v1/reference?${query}`);
  if (!answer.ok) throw new Error(`The courier responded with status ${answer.status}`);
  const { data } = (await answer.json()) as ParcelReference;
  const code = data?.[0]?.parcelCode;
  if (!code) throw new Error('The courier doesn’t know this parcel');
  return code;
}

/**
 * Opens the courier's page about the parcel in the phone's browser. Rejects if DPD doesn't return a code for
 * the parcel.
 */
export async function openParcelPage(courier: Courier, trackingNumber: string) {
  if (courier === 'DPD') {
    const code = await within(LONGEST_WAIT_MS, findParcelCode(trackingNumber));
    if (!code) throw new Error('The courier didn’t respond in time');
    return openUrlInDefaultBrowser(`${settings.dpdTrackingHost}/parcels/${encodeURIComponent(code)}`);
  }
  const query = new URLSearchParams({ loc: 'en_US', tracknum: trackingNumber });
  return openUrlInDefaultBrowser(`${settings.upsTrackingHost}/track?${query}`);
}
