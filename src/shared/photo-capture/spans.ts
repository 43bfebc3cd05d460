import { startKivSpan } from '~/platform/crash-reports/spans';

type SpanName = 'meal-logging-root' | 'meal-recognition' | 'validate-photo' | 'photo-upload';

/** Opens a step of logging a photographed meal; the image's way in goes with the recognition. */
export const startMealLoggingSpan = (
  name: SpanName,
  imageSource?: 'camera' | 'image-picker' | 'preselected',
) =>
  startKivSpan(name, 'meal-logging', {
    source: 'freemium',
    ...(imageSource && { 'image.source': imageSource }),
  });
