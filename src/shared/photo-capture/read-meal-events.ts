import type { StreamedEvent } from '~/platform/event-stream/parse-events';
import type { StreamedMeal } from '~/services/meal-recognition/types';
import '~/translations/en/photo-capture';
import { t } from '~/translations/i18n';

export interface MealListener {
  onTitleReceived: (title: string) => void;
  onIngredientsReceived: (meal: StreamedMeal) => void;
  /** Also called if no meal was identified, right after `onTitleReceived`. */
  onError: (error: unknown) => void;
}

const createError = (name: string, message: string, cause?: unknown) =>
  Object.assign(new Error(message, { cause }), { name });

/**
 * Passes the events of a recognition to the listener: first the title, then the meal. Calls `close` when
 * there is nothing more to wait for.
 */
export function readMealEvents(listener: MealListener, close: () => void) {
  const { onTitleReceived, onIngredientsReceived, onError } = listener;
  let hasTitle = false;

  const attempt = (step: () => void) => {
    try {
      step();
    } catch (error) {
      onError(error);
    }
  };
  const readTitle = (title: string) => {
    if (hasTitle) return;
    hasTitle = true;
    const notIdentified = t('capture-screen.meal-not-identified');
    const isUnknown = title === 'Unknown';
    attempt(() => onTitleReceived(isUnknown ? notIdentified : title || notIdentified));
    if (isUnknown) onError(createError('MealRecognitionError', notIdentified));
  };
  const fail = (cause?: unknown) => {
    onError(createError('StreamError', 'Stream error occurred', cause));
    close();
  };
  // Until there is a title, the member only sees the photo being processed, and would wait forever.
  const end = () => (hasTitle ? close() : fail());

  return {
    onEvent(event: StreamedEvent) {
      if (event.name === 'title') readTitle(event.data);
      if (event.name === 'meal') {
        attempt(() => onIngredientsReceived(JSON.parse(event.data) as StreamedMeal));
        end();
      }
      if (event.name === 'error') fail(event);
      if (event.name === 'close') end();
    },
    onEnd: (failure?: unknown) => (failure ? fail(failure) : end()),
  };
}
