/** The fields that the app reads; all others are passed on as they are. */
interface HealthRecord {
  startTime: string;
  endTime: string;
  /** `dataOrigin` names the app that has told it. */
  metadata?: { dataOrigin?: string; device?: { manufacturer?: string } };
}

export interface StepsRecord extends HealthRecord {
  count: number;
}

export interface SleepSessionRecord extends HealthRecord {
  /** With the health store's own number for each kind of sleep. */
  stages?: { startTime: string; endTime: string; stage: number }[];
}

export interface HealthRecords {
  Steps: StepsRecord;
  SleepSession: SleepSessionRecord;
}
export type HealthRecordType = keyof HealthRecords;

export interface HealthStore {
  isAvailable: () => Promise<boolean>;
  /** Which records the app may read. */
  getGranted: () => Promise<HealthRecordType[]>;
  /** Shows the health store's own page, where the member decides. */
  requestAccess: (types: readonly HealthRecordType[]) => Promise<void>;
  /** One page of the records that overlap the span. With a token, the page that it leads to. */
  readRecords: <Type extends HealthRecordType>(
    type: Type,
    span: { startTime: string; endTime: string },
    pageToken?: string,
  ) => Promise<{ records: HealthRecords[Type][]; pageToken?: string }>;
}
