import { DSButton, DSTextInput } from 'design-system';
import { importRecipeFromUrlImage } from 'design-system/blocks/media/import-recipe-images';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { useImportRecipeFromWebMutation } from '~/services/recipe-import/endpoints';
import { useHasTestedOnboardingFeatures } from '~/shared/meal-logging/onboarding-tasks/logging-tasks';
import { useMessage } from '~/shared/messages/use-message';
import { deepCloneRecipe } from '~/shared/recipes/import/deep-clone-recipe';
import { trackFailedImport, trackImport } from '~/shared/recipes/import/track-import';
import { useNavigateToEditRecipe } from '~/shared/recipes/import/use-navigate-to-edit-recipe';
import { useOneImport } from './use-one-import';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/recipe-import';
import { t } from '~/translations/i18n';
import { useSearchNavigation, useAppRoute } from '~/utils/navigation';

import { extractWebUrl } from './extract-web-url';
import { ImportScreenFrame } from './ImportScreenFrame';

const TOAST_MS = 2000;

/**
 * Imports a recipe from a web page. If this fails, opens a screen where the member can paste the ingredients.
 */
export function ImportRecipeFromUrlScreen() {
  const { url: given = '' } = useAppRoute<'ImportRecipeFromUrl'>().params ?? {};
  const [text, setText] = useState(given);
  const { showToast } = useMessage();
  const importFromWeb = useImportFromWeb();

  const submit = async () => {
    if (text) return importFromWeb(text);
    showToast(t('recipe-import-url.no-url-error-message'), {
      messageType: 'TOAST-TOP',
      dismissAfter: TOAST_MS,
    });
  };
  return (
    <ImportScreenFrame
      illustration={importRecipeFromUrlImage}
      title={t('recipe-import-url.title')}
      body={t('recipe-import-url.body')}
      button={<DSButton variant="primary" size="xl" text={t('recipe-import-url.button')} onPress={submit} />}
    >
      <DSTextInput
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus
        iconName="LinkDiagonal"
        inputMode="url"
        placeholder={t('recipe-import-url.placeholder')}
        returnKeyType="go"
        rightButtonType="clear"
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => void submit()}
      />
    </ImportScreenFrame>
  );
}

function useImportFromWeb() {
  const dispatch = useAppDispatch();
  const navigation = useSearchNavigation();
  const country = useStudyCountry() ?? 'GB';
  const { hasTestedImportFromWeb } = useHasTestedOnboardingFeatures();
  const [requestRecipe] = useImportRecipeFromWebMutation();
  const importOnce = useOneImport();
  const openInEditor = useNavigateToEditRecipe();

  return async (input: string) => {
    const origin = { input, input_type: 'url', source: 'import-screen' } as const;
    const fail = (error: string, reason?: string) => {
      trackFailedImport(origin, error, reason);
      navigation.push('ImportRecipeFromText');
    };
    let url: string;
    try {
      url = extractWebUrl(input).href;
    } catch (cause) {
      if (navigation.isFocused()) fail('invalid-input', cause instanceof Error ? cause.message : undefined);
      return;
    }

    Keyboard.dismiss();
    const outcome = await importOnce(async () => (await requestRecipe({ url, country }).unwrap()).recipe);
    if (!outcome) return;
    if (!outcome.recipe) return fail('scraping-error', outcome.reason);
    if (!hasTestedImportFromWeb) {
      void dispatch(submitParticipantEvent({ event_type: ParticipantEventKey.TestedImportFromWeb }));
    }
    openInEditor(deepCloneRecipe(outcome.recipe), { inputType: 'url', input });
    trackImport(origin, outcome.recipe);
  };
}
