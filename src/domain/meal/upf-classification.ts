/** How processed a food or a meal is. */
export const UPFClassification = {
  /** Only used within the app, if the classification should be shown but isn't known. */
  NOT_AVAILABLE: 'NOT_AVAILABLE',
  UNPROCESSED: 'UNPROCESSED',
  NO_RISK: 'NO_RISK',
  LOW_RISK: 'LOW_RISK',
  MODERATE_RISK: 'MODERATE_RISK',
  HIGH_RISK: 'HIGH_RISK',
} as const;
export type UPFClassification = (typeof UPFClassification)[keyof typeof UPFClassification];
