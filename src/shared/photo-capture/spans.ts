import { startKivSpan } from '~/platform/crash-reports/spans';

type SpanName = 'meal-logging-root' | 'meal-recognition' | 'validate-photo' | 'photo-upload';

/**
 * Starts timing one step of logging a photographed meal. `imageSource` is only set for `meal-recognition`.
 */
export const startMealLoggingSpan = (
  name: SpanName,
  imageSource?: 'camera' | 'image-picker' | 'preselected',
) =>
  startKivSpan(name, 'meal-logging', {
    source: 'freemium',
    ...(imageSource && { 'image.source': imageSource }),
  });
