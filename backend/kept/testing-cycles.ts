import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { findSpecimen, getNeededSpecimens, specimenEvents } from '~/domain/test-programme/specimens';

import { dayBegunAt, dayOf, isTimeZone } from '../rules/days.ts';
import { expectFirstResults, type FirstResults, type SpecimenDays } from '../rules/first-results.ts';
import { kitDeliveryOf } from '../rules/kit-delivery.ts';
import { testingCyclesOf, type TestingCycle } from '../rules/testing-cycles.ts';
import { latestDayOf, timeZoneOfMember } from './member-days.ts';
import type { Own } from './own.ts';
import { participantEvents, type ParticipantEvent } from './participant-events.ts';
import { retestStarts } from './retest-starts.ts';

const toldOn = ({ measured_at, measured_at_tz }: ParticipantEvent) =>
  dayOf(measured_at, isTimeZone(measured_at_tz) ? measured_at_tz : 'UTC');

/** On which of their days the member told that what the first results are made from is on its way. */
export function ownSpecimenDays({ database, member }: Own): SpecimenDays {
  const { study } = member;
  const days = getNeededSpecimens(study?.cohort).flatMap((specimen) => {
    const events = participantEvents(database)
      // A member has thousands of other events.
      .all({ username: member.id, event_type: specimenEvents[specimen] })
      // Blood that was sent off before the test was of another one.
      .filter((event) => specimen !== 'blood' || !study || toldOn(event) >= study.startAt);
    const sent = findSpecimen(specimen, events);
    return sent ? [[specimen, toldOn(sent)]] : [];
  });
  return Object.fromEntries(days) as SpecimenDays;
}

export const ownFirstResults = (own: Own, specimenDays = ownSpecimenDays(own)): FirstResults =>
  own.member.study ? expectFirstResults(own.member.study, specimenDays) : {};

/** The member’s test kits, the first one first. */
export function ownTestingCycles(own: Own): TestingCycle[] {
  const { database, member } = own;
  const retestOf = (configId: string) => {
    const startAt = retestStarts(database).get(configId)?.startAt;
    const [stool] = participantEvents(database).all({
      username: member.id,
      event_type: specimenEvents.gut,
      test_configuration_id: configId,
    });
    return {
      // Older ones were kept as the moment that the app had sent.
      startAt: startAt && dayBegunAt(startAt, timeZoneOfMember(database, member.id)),
      stoolOn: stool && toldOn(stool),
    };
  };
  const { id, study } = member;
  return testingCyclesOf({
    id,
    study,
    firstResults: ownFirstResults(own),
    retestOf,
    today: latestDayOf(own),
  });
}

/** The day on which the member’s first results came, once they have: their plan begins with it. */
export const ownResultsDay = (own: Own): string | undefined => ownTestingCycles(own)[0]?.bloodResultsDay;

/** How far the first kit has come. */
export function ownKitDelivery({ database, member, clock }: Own) {
  const scan = { username: member.id, event_type: ParticipantEventKey.BoxScanned };
  return kitDeliveryOf(member.createdAt, participantEvents(database).count(scan) > 0, clock.now());
}
