import { getNeededSpecimens, type Specimen } from '~/domain/test-programme/specimens';

import { addDays, countDays } from './days.ts';
import { dayOfStudy, hasSensor, resultsDueOn, type Study } from './study.ts';

/** The gut takes the laboratory two weeks longer than the blood. */
export const GUT_RESULTS_AFTER_DAYS = 14;

/** By the study day on which members usually tell of it: from there to the laboratory. A sensor is worn for two weeks. */
const WAYS: Record<Specimen, { usualDay: number; days: number }> = {
  blood: { usualDay: 1, days: 5 },
  bloodSugar: { usualDay: -1, days: 15 },
  gut: { usualDay: 1, days: 7 },
};

/** The laboratory makes up for specimens that come this much later than usual. */
const DAYS_MADE_UP = 3;

/** The local days on which the member told of what the laboratory needs. */
export type SpecimenDays = Partial<Record<Specimen, string>>;

type TestedStudy = Pick<Study, 'startAt' | 'type' | 'cohort' | 'resultsOnDay'>;

export interface FirstResults {
  /** Missing as long as something is that they are made from. */
  bloodOn?: string;
  gutOn?: string;
}

/** When the first results come: on the planned day, or later by what came late. Testers set a day of their own. */
export function expectFirstResults(study: TestedStudy, told: SpecimenDays): FirstResults {
  const dueOn = resultsDueOn(study);
  if (!dueOn) return {};
  const resultsOn = (planned: string, specimens: readonly Specimen[]) => {
    if (study.resultsOnDay !== undefined) return planned;
    const late = specimens.map((specimen) => {
      const day = told[specimen];
      return day ? countDays(dayOfStudy(study, WAYS[specimen].usualDay), day) - 1 : Infinity;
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

/** When the laboratory has what the member told of on that day. */
export const arrivalOf = (specimen: Specimen, toldOn: string): string => addDays(toldOn, WAYS[specimen].days);
