/** Parameters that every screen of a test task accepts. */
export type TaskRouteParams = { initialMode?: number; holdingEnabled?: boolean } | undefined;
