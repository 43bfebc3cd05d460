import type { BloodSpotCard } from './blood-tests-of-day';
import { ParticipantEventKey } from './participant-event-keys';
import type { ParticipantEvent } from './participant-events';
import { BloodTestType, Cohort } from './study';

/** What the first results are made from. */
export type Specimen = 'blood' | 'bloodSugar' | 'gut';

/** That cohort wears no sensor that the laboratory reads. */
export const getNeededSpecimens = (cohort: string | undefined): Specimen[] =>
  cohort === Cohort.NS ? ['blood', 'gut'] : ['blood', 'bloodSugar', 'gut'];

const { TaskApplyBloodSugarSensor, TaskDoGutHealthTest, TaskReturnBloodSample, TaskReturnStoolSample } =
  ParticipantEventKey;

/** What tells that a specimen is on its way, or at least that it was taken. */
const signs: Record<Specimen, readonly ParticipantEventKey[]> = {
  blood: [TaskReturnBloodSample],
  bloodSugar: [TaskApplyBloodSugarSensor],
  gut: [TaskReturnStoolSample, TaskDoGutHealthTest],
};

/** All events that are worth asking for. */
export const specimenEvents: readonly string[] = Object.values(signs).flat();

type Moment = Pick<ParticipantEvent, 'measured_at' | 'measured_at_tz'>;

/** The record by which each specimen of the first test is known. Those without one are missing. */
export function findSpecimens(
  events: readonly (Moment & Pick<ParticipantEvent, 'event_type' | 'test_configuration_id'>)[],
  cards: readonly (Moment & Pick<BloodSpotCard, 'blood_test_type'>)[],
): Partial<Record<Specimen, Moment>> {
  const find = (specimen: Specimen) =>
    signs[specimen]
      .map((key) => events.find((event) => event.event_type === key && event.test_configuration_id === null))
      .find((event) => event !== undefined);
  // Research keeps the blood of its own tests.
  const card = cards.find(({ blood_test_type }) => blood_test_type !== BloodTestType.NIGHTINGALE);
  return { blood: find('blood') ?? card, bloodSugar: find('bloodSugar'), gut: find('gut') };
}
