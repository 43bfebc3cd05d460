import { DSButton } from 'design-system';
import type { ReactElement } from 'react';

import { FreemiumList } from '~/shared/freemium-list/FreemiumList';
import { selectImageSource } from '~/store/slices/core-loop';
import type { Ingredient } from '~/store/slices/food-in-edit-quantity';
import { useAppSelector } from '~/store/store';
import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';

import { IngredientListItem } from './IngredientListItem';
import { useIngredientActions } from './use-ingredient-actions';

interface Props {
  ingredients: Ingredient[];
  header: ReactElement;
  /** True inside the app's modal, where the member can't add ingredients. */
  shouldPushConfirmScreenOnNavigation?: boolean;
}

export function IngredientsList({ ingredients, header, shouldPushConfirmScreenOnNavigation = false }: Props) {
  const actions = useIngredientActions(shouldPushConfirmScreenOnNavigation);
  const imageSource = useAppSelector(selectImageSource);

  return (
    <FreemiumList
      items={ingredients}
      keyExtractor={({ servingId }) => servingId}
      header={header}
      renderItem={({ item, index }, hasFooter, marginHorizontal) => (
        <IngredientListItem
          ingredient={item}
          isFirst={index === 0}
          isLast={index === ingredients.length - 1}
          hasFooter={hasFooter}
          marginHorizontal={marginHorizontal}
          imageSource={imageSource}
          actions={actions}
        />
      )}
      footer={
        shouldPushConfirmScreenOnNavigation ? undefined : (
          <DSButton
            variant="quaternary"
            size="l"
            iconName="Plus"
            text={t('meal-confirmation-screen.add-ingredient')}
            onPress={actions.add}
          />
        )
      }
    />
  );
}
