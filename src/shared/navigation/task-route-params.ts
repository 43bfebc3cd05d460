/** What every screen of a test task may be told. */
export type TaskRouteParams = { initialMode?: number; holdingEnabled?: boolean } | undefined;
