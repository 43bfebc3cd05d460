import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { CompanionExperiment } from '~/services/companion-tab/payload';

import { pictureAddress } from '../picture.ts';
import type { CardContent, CardContext } from './index.ts';

const trials = [
  {
    event: ParticipantEventKey.BloodSugarExperimentFoodCombos,
    title: 'Combine your foods',
    food: 'peanut-butter',
  },
  { event: ParticipantEventKey.BloodSugarExperimentSimpleSwaps, title: 'Make a simple swap', food: 'bread' },
  {
    event: ParticipantEventKey.BloodSugarExperimentMealTiming,
    title: 'Change your mealtime',
    food: 'porridge',
  },
  {
    event: ParticipantEventKey.BloodSugarExperimentPhysicalActivity,
    title: 'Move after a meal',
    food: 'banana',
  },
  {
    event: ParticipantEventKey.BloodSugarExperimentFoodSequencing,
    title: 'Vegetables first',
    food: 'broccoli',
  },
  { event: ParticipantEventKey.BloodSugarExperimentFoodFormats, title: 'Whole or blended', food: 'smoothie' },
];

/** Small experiments with food, which members do while they wear the blood sugar sensor. */
export const experiments = trials.map((trial) => ({
  ...trial,
  formId: trial.event.toLowerCase().replaceAll('_', '-'),
}));

export const experimentsCard = (c: CardContext): CardContent => ({
  payload: {
    structured_content: experiments.map(({ event, title, food, formId }): CompanionExperiment => ({
      id: event,
      title,
      icon_url: pictureAddress(c, `food/${food}.webp`),
      typeform_id: formId,
      participant_event: event,
    })),
  },
});
