/** The fields that the app reads. Records may have more, which are passed on unchanged. */
interface HealthRecord {
  startTime: string;
  endTime: string;
  /** `dataOrigin` is the app that recorded the data. */
  metadata?: { dataOrigin?: string; device?: { manufacturer?: string } };
}

export interface StepsRecord extends HealthRecord {
  count: number;
}

export interface SleepSessionRecord extends HealthRecord {
  /** `stage` is the health store's number for the kind of sleep. */
  stages?: { startTime: string; endTime: string; stage: number }[];
}

export interface HealthRecords {
  Steps: StepsRecord;
  SleepSession: SleepSessionRecord;
}
export type HealthRecordType = keyof HealthRecords;

export interface HealthStore {
  isAvailable: () => Promise<boolean>;
  /** Returns the types of records that the app may read. */
  getGranted: () => Promise<HealthRecordType[]>;
  /** Asks the member for access, on the health store's own page. */
  requestAccess: (types: readonly HealthRecordType[]) => Promise<void>;
  /**
   * Returns one page of the records that overlap `span`. Its `pageToken` leads to the next page, and is
   * missing on the last one.
   */
  readRecords: <Type extends HealthRecordType>(
    type: Type,
    span: { startTime: string; endTime: string },
    pageToken?: string,
  ) => Promise<{ records: HealthRecords[Type][]; pageToken?: string }>;
}
