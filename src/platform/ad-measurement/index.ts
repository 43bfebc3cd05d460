import { recordVendorCall } from '~/platform/vendor-calls';

/** Starts the SDK that counts installs from advertisements on a social network. */
export const startAdMeasurement = () => recordVendorCall('ad-measurement', 'start');
