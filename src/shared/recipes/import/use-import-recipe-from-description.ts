import { use, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { closeDialog, showAlert } from '~/platform/dialogs';
import { transformCountryCodeToAPI } from '~/services/base/country';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { useRecipeFromDescriptionMutation } from '~/services/meal-recognition/endpoints';
import { useMessage } from '~/shared/messages/use-message';
import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import { useNavigateToAddMeal } from '~/shared/search-stack/use-navigate-to-add-meal';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import { onMealTypeSelected } from '~/store/slices/meal-logging';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/recipe-import';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { deepCloneRecipe } from './deep-clone-recipe';
import { trackFailedImport, trackImport } from './track-import';
import { useNavigateToEditRecipe } from './use-navigate-to-edit-recipe';

const mealTypes = ['Breakfast', 'Lunch', 'Dinner', 'Snack'];

interface Options {
  input: string;
  /** Where the member described the meal, for analytics. */
  source: 'import-screen' | 'search-results';
  tag?: string;
}

/** Returns functions that create a recipe from a description and open it in the editor, or cancel this. */
export function useImportRecipeFromDescriptionAndNavigate({ input, source, tag }: Options) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { flow } = use(SearchStackContext);
  const country = transformCountryCodeToAPI(useStudyCountry());
  const navigateToAddMeal = useNavigateToAddMeal();
  const openInEditor = useNavigateToEditRecipe();
  const { completedEventNames } = useParticipantEvents();
  const { showToast } = useMessage();
  const [requestRecipe] = useRecipeFromDescriptionMutation();
  const request = useRef<ReturnType<typeof requestRecipe>>(undefined);
  /** Id of the dialog that asks whether to stop. */
  const question = useRef<number>(undefined);
  const [isFetching, setIsFetching] = useState(false);
  useEffect(() => () => request.current?.abort(), []);

  const rememberTried = () => {
    const event_type =
      source === 'search-results' ? ParticipantEventKey.TestedDMMInSearch : ParticipantEventKey.TestedDMM;
    if (!completedEventNames.has(event_type)) void dispatch(submitParticipantEvent({ event_type }));
  };

  const stop = () => {
    request.current?.abort();
    request.current = undefined;
    setIsFetching(false);
  };

  const generateRecipe = async () => {
    if (request.current || !navigation.isFocused()) return;
    const mealType = mealTypes.find((type) => type.toLowerCase() === input.trim().toLowerCase());
    if (mealType && flow === 'meal-logging') {
      dispatch(onMealTypeSelected(mealType));
      navigateToAddMeal();
      return;
    }
    if (!input.trim()) {
      rememberTried();
      showToast(t('recipe-import-description.invalid-input'), { messageType: 'TOAST-TOP' });
      return;
    }

    Keyboard.dismiss();
    const own = requestRecipe({ body: input, country });
    request.current = own;
    setIsFetching(true);
    const { data: recipe } = await own;
    // The member has stopped the request.
    if (request.current !== own) return;
    request.current = undefined;
    setIsFetching(false);
    if (!navigation.isFocused()) return;
    // The request has ended, so there is nothing to stop. Dialogs of others stay open, such as the question of a link.
    if (question.current !== undefined) closeDialog(question.current);

    const origin = { input, input_type: 'description', source } as const;
    if (!recipe) {
      trackFailedImport(origin, 'importing_from_description_error');
      showAlert({
        title: t('recipe-import-description.error-alert.title'),
        message: t('recipe-import-description.error-alert.message'),
        buttons: [{ text: t('recipe-import-description.error-alert.confirm') }],
      });
      return;
    }
    trackImport(origin, recipe);
    rememberTried();
    openInEditor(deepCloneRecipe(recipe), { inputType: 'description', input, tag });
  };

  /** Asks the member before it stops the request. */
  const cancel = () => {
    if (!request.current) return;
    question.current = showAlert({
      title: t('recipe-import-description.discard-alert.title'),
      message: t('recipe-import-description.discard-alert.message'),
      buttons: [
        { text: t('recipe-import-description.discard-alert.confirm'), onPress: stop, isDestructive: true },
        { text: t('recipe-import-description.discard-alert.cancel') },
      ],
    });
  };

  return { generateRecipe, cancel, isFetching };
}
