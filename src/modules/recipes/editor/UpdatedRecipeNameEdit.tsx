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
  commitTypedName: () => void;
  /**
   * Updates the recipe with the name in the field, even if the member hasn't changed it. This name may
   * consist of the recipe's foods.
   */
  commitShownName: () => void;
}

/**
 * The field for the recipe's name. Only updates the recipe when the member pauses, because each update
 * re-renders the editor.
 */
export function UpdatedRecipeNameEdit({ ref, name }: { ref: Ref<RecipeNameHandle>; name: string }) {
  const { dispatch } = useRecipeInEdit();
  const [text, setText] = useState(name);
  const unsavedName = useRef<string>(undefined);

  const commitTypedName = () => {
    if (unsavedName.current !== undefined) dispatch(updateRecipeName(unsavedName.current));
    unsavedName.current = undefined;
  };
  useImperativeHandle(ref, () => ({
    commitTypedName,
    commitShownName() {
      unsavedName.current = text;
      commitTypedName();
    },
  }));
  const commitAfterPause = useEffectEvent(commitTypedName);
  useEffect(() => {
    const timer = setTimeout(() => commitAfterPause(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);

  return (
    <TextInput
      label={t('create-recipes.name-label')}
      accessibilityLabel={t('create-recipes.name-a11y-label')}
      maxLength={maxRecipeNameLength}
      returnKeyType="done"
      value={text}
      onBlur={commitTypedName}
      onChangeText={(typed) => {
        setText(typed);
        unsavedName.current = typed;
      }}
    />
  );
}
