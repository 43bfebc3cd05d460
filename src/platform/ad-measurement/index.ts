import { recordVendorCall } from '~/platform/vendor-calls';

/** The social network's kit, which counts the installs that its advertisements bring. It needs no more than a start. */
export const startAdMeasurement = () => recordVendorCall('ad-measurement', 'start');
