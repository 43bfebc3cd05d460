import { getNeededSpecimens, type Specimen } from '~/domain/test-programme/specimens';

import { addDays, countDays } from '../days.ts';
import { dayOfStudy, hasSensor, resultsDueOn, type Study } from './study.ts';

/** Days between the blood results and the gut results. */
export const GUT_RESULTS_AFTER_DAYS = 14;

/**
 * `usualDay` is the study day on which members usually report that they have sent the sample or put on the
 * sensor. `days` is the time from then until the laboratory has it. A sensor is worn for two weeks first.
 */
const SPECIMEN_TIMES: Record<Specimen, { usualDay: number; days: number }> = {
  blood: { usualDay: 1, days: 5 },
  bloodSugar: { usualDay: -1, days: 15 },
  gut: { usualDay: 1, days: 7 },
};

/** Samples can be this many days late without delaying the results. */
const DAYS_MADE_UP = 3;

/** Local days on which the member sent each sample, and put on the sensor. */
export type SpecimenDays = Partial<Record<Specimen, string>>;

type TestedStudy = Pick<Study, 'startAt' | 'type' | 'cohort' | 'resultsOnDay'>;

export interface FirstResults {
  /** Each day is missing while it can't be predicted, for example because a sample hasn't been sent. */
  bloodOn?: string;
  gutOn?: string;
}

/**
 * Returns when the first results come: on the planned day, or later if samples were late. If `resultsOnDay`
 * is set, late samples don't matter.
 */
export function expectFirstResults(study: TestedStudy, told: SpecimenDays): FirstResults {
  const dueOn = resultsDueOn(study);
  if (!dueOn) return {};
  const resultsOn = (planned: string, specimens: readonly Specimen[]) => {
    if (study.resultsOnDay !== undefined) return planned;
    const late = specimens.map((specimen) => {
      const day = told[specimen];
      return day ? countDays(dayOfStudy(study, SPECIMEN_TIMES[specimen].usualDay), day) - 1 : Infinity;
    });
    const wait = Math.max(0, Math.max(...late) - DAYS_MADE_UP);
    return wait === Infinity ? undefined : addDays(planned, wait);
  };
  const needed = getNeededSpecimens(hasSensor(study) ? study.cohort : 'NS');
  return {
    bloodOn: resultsOn(
      dueOn,
      needed.filter((specimen) => specimen !== 'gut'),
    ),
    gutOn: resultsOn(addDays(dueOn, GUT_RESULTS_AFTER_DAYS), ['gut']),
  };
}

/**
 * Returns the day on which the laboratory has the sample or sensor data that the member reported on `toldOn`.
 */
export const arrivalOf = (specimen: Specimen, toldOn: string): string =>
  addDays(toldOn, SPECIMEN_TIMES[specimen].days);
