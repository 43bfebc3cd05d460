import { DSButton, DSColumn, DSGrid, DSScreen, DSText, DSTextInput, DSTopNavigation } from 'design-system';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useUnsavedWork } from '~/shared/navigation/work-in-hand';
import { DescriptionLoadingModal } from '~/shared/recipes/import/DescriptionLoadingModal';
import { useImportRecipeFromDescriptionAndNavigate } from '~/shared/recipes/import/use-import-recipe-from-description';
import { useIsInMealLoggingFlow } from '~/shared/search-stack/search-stack-context';
import '~/translations/en/recipe-import';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { MealDescriptionTagSelector, type MealTag } from './MealDescriptionTagSelector';

const LONGEST_DESCRIPTION = 1000;

/** Creates a recipe from a description, for example of a meal at a restaurant. */
export function ImportRecipeFromDescriptionScreen() {
  const navigation = useAppNavigation();
  const { description = '' } = useAppRoute<'ImportRecipeFromDescription'>().params ?? {};
  const isInMealLoggingFlow = useIsInMealLoggingFlow();
  const [text, setText] = useState(description);
  useUnsavedWork(() => navigation.isFocused() && text.trim() !== '');
  const [tag, setTag] = useState<MealTag>();
  const input = tag ? `${text} (${t(`recipe-import-description.tag-description.${tag}`)})` : text;
  const { generateRecipe, cancel, isFetching } = useImportRecipeFromDescriptionAndNavigate({
    input: text.trim() ? input : '',
    source: 'import-screen',
    tag,
  });
  return (
    <DSScreen
      stickyHeader={<DSTopNavigation colorVariant="white" back={() => navigation.goBack()} />}
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t(
            isInMealLoggingFlow
              ? 'recipe-import-description.button-meal'
              : 'recipe-import-description.button-recipe',
          )}
          onPress={generateRecipe}
        />
      }
    >
      <DSColumn style={styles.content}>
        <DSText typography="nantesH4Light" accessibilityRole="header">
          {t('recipe-import-description.title')}
        </DSText>
        <DSTextInput
          autoFocus
          maxLength={LONGEST_DESCRIPTION}
          multiline
          placeholder={t('recipe-import-description.placeholder')}
          rightButtonType="clear"
          value={text}
          onChangeText={setText}
        />
        <MealDescriptionTagSelector isShown={text.trim().length > 2} selected={tag} onSelect={setTag} />
      </DSColumn>
      <DescriptionLoadingModal isOpen={isFetching} onCancel={cancel} />
    </DSScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: DSGrid[16] } });
