import { ParticipantEventKey } from './participant-event-keys';
import type { ParticipantEvent } from './participant-events';
import { Cohort } from './study';

/** The samples and measurements that the first results are based on. */
export type Specimen = 'blood' | 'bloodSugar' | 'gut';

/** The laboratory uses no sensor data for the cohort "NS". */
export const getNeededSpecimens = (cohort: string | undefined): Specimen[] =>
  cohort === Cohort.NS ? ['blood', 'gut'] : ['blood', 'bloodSugar', 'gut'];

/**
 * Events which show that a specimen is on its way. Taking a sample isn't enough: the member also has to send
 * it.
 */
export const specimenEvents: Readonly<Record<Specimen, ParticipantEventKey>> = {
  blood: ParticipantEventKey.TaskReturnBloodSample,
  bloodSugar: ParticipantEventKey.TaskApplyBloodSugarSensor,
  gut: ParticipantEventKey.TaskReturnStoolSample,
};

type Told = Pick<ParticipantEvent, 'event_type' | 'test_configuration_id'>;

/** Returns the event that the member logged for a specimen of their first test. */
export const findSpecimen = <Event extends Told>(specimen: Specimen, events: readonly Event[]) =>
  events.find(
    ({ event_type, test_configuration_id }) =>
      event_type === specimenEvents[specimen] && test_configuration_id === null,
  );
