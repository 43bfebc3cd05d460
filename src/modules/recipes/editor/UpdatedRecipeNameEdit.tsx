import { TextInput } from 'design-system/blocks/inputs/TextInput';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';

import { useRecipeInEdit } from '~/shared/in-edit/in-edit';
import { maxRecipeNameLength } from '~/shared/recipes/custom-recipe';
import { updateRecipeName } from '~/store/slices/recipe-edit';
import '~/translations/en/create-recipes';
import { t } from '~/translations/i18n';

const PAUSE_MS = 500;

export interface RecipeNameHandle {
  /** Updates the recipe with a name that is still being typed. */
  takeIn: () => void;
  /**
   * Updates the recipe with the name in the field, even if the member hasn't changed it. This name may
   * consist of the recipe's foods.
   */
  takeInAsShown: () => void;
}

/**
 * The field for the recipe's name. Only updates the recipe when the member pauses, because each update
 * re-renders the editor.
 */
export function UpdatedRecipeNameEdit({ ref, name }: { ref: Ref<RecipeNameHandle>; name: string }) {
  const { dispatch } = useRecipeInEdit();
  const [text, setText] = useState(name);
  const untaken = useRef<string>(undefined);

  const takeIn = () => {
    if (untaken.current !== undefined) dispatch(updateRecipeName(untaken.current));
    untaken.current = undefined;
  };
  useImperativeHandle(ref, () => ({
    takeIn,
    takeInAsShown() {
      untaken.current = text;
      takeIn();
    },
  }));
  const takeInAfterPause = useEffectEvent(takeIn);
  useEffect(() => {
    const timer = setTimeout(() => takeInAfterPause(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);

  return (
    <TextInput
      label={t('create-recipes.name-label')}
      accessibilityLabel={t('create-recipes.name-a11y-label')}
      maxLength={maxRecipeNameLength}
      returnKeyType="done"
      value={text}
      onBlur={takeIn}
      onChangeText={(typed) => {
        setText(typed);
        untaken.current = typed;
      }}
    />
  );
}
