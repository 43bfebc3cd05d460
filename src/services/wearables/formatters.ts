/** 12345 gives "12,345". */
export const getFormattedNumeric = (value: number): string =>
  value < 1000 ? String(value) : value.toLocaleString('en-US');

/** 3660 gives "1h 1m". */
export const getFormattedTime = (seconds: number): string =>
  `${Math.floor(seconds / 3600)}h ${Math.floor((seconds % 3600) / 60)}m`;
