import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';

import { pictureAddress } from '../picture.ts';
import type { CardContent, CardContext } from './index.ts';

const experiments = [
  {
    event: ParticipantEventKey.BloodSugarExperimentFoodCombos,
    title: 'Combine your foods',
    food: 'peanut-butter',
  },
  { event: ParticipantEventKey.BloodSugarExperimentSimpleSwaps, title: 'Make a simple swap', food: 'bread' },
  {
    event: ParticipantEventKey.BloodSugarExperimentMealTiming,
    title: 'Eat at another time',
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

/** Small trials in which the member watches their sensor. */
export const experimentsCard = (c: CardContext): CardContent => ({
  payload: {
    structured_content: experiments.map(({ event, title, food }) => ({
      id: event,
      title,
      icon_url: pictureAddress(c, `food/${food}.webp`),
      typeform_id: event.toLowerCase().replaceAll('_', '-'),
      participant_event: event,
    })),
  },
});
