import { DSButton, DSText, DSTextInput } from 'design-system';
import { importRecipeFromTextImage } from 'design-system/blocks/media/import-recipe-images';
import { useState } from 'react';

import { useImportRecipeFromSchemaMutation } from '~/services/recipe-import/endpoints';
import { deepCloneRecipe } from '~/shared/recipes/import/deep-clone-recipe';
import { trackFailedImport, trackImport } from '~/shared/recipes/import/track-import';
import { useNavigateToEditRecipe } from '~/shared/recipes/import/use-navigate-to-edit-recipe';
import { useOneImport } from './use-one-import';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import '~/translations/en/recipe-import';
import { t } from '~/translations/i18n';

import { createRecipeSchema } from './create-recipe-schema';
import { ImportScreenFrame } from './ImportScreenFrame';

/** Creates a recipe from a list of ingredients. Used if a web page can't be imported. */
export function ImportRecipeFromTextScreen() {
  const [text, setText] = useState('');
  const [hasFailed, setHasFailed] = useState(false);
  const country = useStudyCountry() ?? 'GB';
  const [requestRecipe] = useImportRecipeFromSchemaMutation();
  const importOnce = useOneImport();
  const openInEditor = useNavigateToEditRecipe();

  const submit = async () => {
    setHasFailed(false);
    if (!text) return;
    const schema = createRecipeSchema(text);
    const outcome = await importOnce(async () => (await requestRecipe({ schema, country }).unwrap()).recipe);
    if (!outcome) return;
    const origin = { input: text, input_type: 'text', source: 'import-screen' } as const;
    if (!outcome.recipe) {
      setHasFailed(true);
      trackFailedImport(origin, 'importing_from_text_error', outcome.reason);
      return;
    }
    openInEditor(deepCloneRecipe(outcome.recipe), { inputType: 'text', input: text });
    trackImport(origin, outcome.recipe);
  };
  return (
    <ImportScreenFrame
      illustration={importRecipeFromTextImage}
      title={t('recipe-import-text.title')}
      body={t('recipe-import-text.body')}
      button={<DSButton variant="primary" size="xl" text={t('recipe-import-text.button')} onPress={submit} />}
    >
      <DSTextInput
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus
        multiline
        placeholder={t('recipe-import-text.placeholder')}
        rightButtonType="clear"
        spellCheck={false}
        value={text}
        onChangeText={(typed) => {
          setText(typed);
          setHasFailed(false);
        }}
      />
      <DSText typography="p3Light" color="textFailure" accessibilityRole="alert">
        {hasFailed ? t('recipe-import-text.error') : ' '}
      </DSText>
    </ImportScreenFrame>
  );
}
