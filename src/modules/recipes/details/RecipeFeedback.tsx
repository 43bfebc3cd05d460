import { FadingPresence } from 'design-system';
import { useRef, useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import { typeformURL } from '~/shared/browser/form-urls';
import { useMessage } from '~/shared/messages/use-message';
import { UPDATE_RECIPE_OPTIONS } from '~/shared/rating/rating-options';
import { RatingFaces } from '~/shared/rating/RatingFaces';
import { onSubmitParticipantEvent } from '~/shared/test-programme/record-event';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useProfile } from '~/store/slices/auth-selectors';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/shared';
import '~/translations/en/weekly-plan';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const FORM_ID = 'k3mIQFe6';

/** Asks the member once how the recipe was. Then opens a longer form. */
export function RecipeFeedback({ recipe }: { recipe: ServerRecipe }) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const profile = useProfile();
  const { showToast } = useMessage();
  const { completedEvents } = useParticipantEvents();
  const isSending = useRef(false);
  const [isAnswered, setIsAnswered] = useState(() =>
    completedEvents.some(
      ({ event_type, value }) => event_type === ParticipantEventKey.FeedbackRecipe && value === recipe.id,
    ),
  );

  const rate = async (score: number) => {
    if (isSending.current || isAnswered) return;
    isSending.current = true;
    const { id: recipeId, name: recipeName, origin: recipeOrigin, recipe_creator } = recipe;
    try {
      await onSubmitParticipantEvent(
        dispatch,
        ParticipantEventKey.FeedbackRecipe,
        () => {
          setIsAnswered(true);
          const answer = { score, recipeId, recipeName, recipeOrigin };
          analyticsService.track({ type: 'recipe_reviewed', ...answer });
          const extra = { ...answer, chefName: recipe_creator?.name ?? '' };
          navigation.push('FeedbackForm', { typeformUrl: typeformURL(FORM_ID, profile, extra) });
        },
        { value: recipeId, level: score },
      );
    } catch {
      showToast(t('error-messages.unable-to-submit-feedback'));
    } finally {
      isSending.current = false;
    }
  };
  return (
    <FadingPresence isShown={!isAnswered}>
      <RatingFaces
        ratingOptions={UPDATE_RECIPE_OPTIONS}
        questionText={t('weekly-plan.recipe-details.feedback.title')}
        onPress={(score) => void rate(score)}
      />
    </FadingPresence>
  );
}
