import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import type { ImageSource } from '~/store/slices/core-loop';

export const createConfirmScreenTappedEvent = (
  tap_location: 'Title' | 'Score' | 'Back',
  image_source: ImageSource | undefined,
): FreemiumEvent => ({ event_name: 'Confirm_Screen_Tapped', tap_location, image_source });
