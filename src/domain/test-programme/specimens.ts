import { ParticipantEventKey } from './participant-event-keys';
import type { ParticipantEvent } from './participant-events';
import { Cohort } from './study';

/** What the first results are made from. */
export type Specimen = 'blood' | 'bloodSugar' | 'gut';

/** That cohort wears no sensor that the laboratory reads. */
export const getNeededSpecimens = (cohort: string | undefined): Specimen[] =>
  cohort === Cohort.NS ? ['blood', 'gut'] : ['blood', 'bloodSugar', 'gut'];

/** What tells that a specimen is on its way. A sample that was only taken still lies at home. */
export const specimenEvents: Readonly<Record<Specimen, ParticipantEventKey>> = {
  blood: ParticipantEventKey.TaskReturnBloodSample,
  bloodSugar: ParticipantEventKey.TaskApplyBloodSugarSensor,
  gut: ParticipantEventKey.TaskReturnStoolSample,
};

type Told = Pick<ParticipantEvent, 'event_type' | 'test_configuration_id'>;

/** What the member told of a specimen of their first test. */
export const findSpecimen = <Event extends Told>(specimen: Specimen, events: readonly Event[]) =>
  events.find(
    ({ event_type, test_configuration_id }) =>
      event_type === specimenEvents[specimen] && test_configuration_id === null,
  );
