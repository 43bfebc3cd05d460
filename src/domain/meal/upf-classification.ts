/** How far a food or a meal is processed. */
export const UPFClassification = {
  /** Should be shown but isn't known. Only the app has this one. */
  NOT_AVAILABLE: 'NOT_AVAILABLE',
  UNPROCESSED: 'UNPROCESSED',
  NO_RISK: 'NO_RISK',
  LOW_RISK: 'LOW_RISK',
  MODERATE_RISK: 'MODERATE_RISK',
  HIGH_RISK: 'HIGH_RISK',
} as const;
export type UPFClassification = (typeof UPFClassification)[keyof typeof UPFClassification];
