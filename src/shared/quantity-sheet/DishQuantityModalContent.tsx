import {
  DSButton,
  DSDivider,
  DSGrid,
  DSLinkButton,
  DSRow,
  DSText,
  KivActivityIndicator,
} from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import { StyleSheet, View } from 'react-native';

import { photoUrls } from '~/domain/meal/meal-pictures';
import type { MeasurementOption } from '~/domain/meal/measurement';
import { keepingFocus } from '~/platform/keyboard/keeping-focus';
import { useNewestAnswer } from '~/services/base/use-newest-answer';
import { foodScoreApi } from '~/services/monolith/food-scores';
import { Loaded } from '~/shared/lists/Loaded';
import {
  getConfirmableFoodDetails,
  getConfirmableRecipeDetails,
  type ConfirmableDetails,
} from '~/shared/meal-logging/confirmable-details';
import { SearchSuggestionBar } from '~/shared/search-stack/SearchSuggestionBar';
import {
  onEditableMeasurementParamUpdate,
  type Confirmable,
} from '~/store/slices/confirmable-quantity-modal';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/meal-logging';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';

import { getAmountError } from './amount-refusal';
import { DishQuantityFields } from './DishQuantityFields';
import { DishQuantityOverview } from './DishQuantityOverview';
import { RefusableAmount } from './RefusableAmount';
import { getMeasurementParamForTextServing, getSuggestionText } from './suggested-quantity';
import { useItemInSheet } from './use-item-in-sheet';

export interface ItemActions {
  onDetails?: () => void;
  onSwap?: () => void;
  onDelete?: () => void;
}

interface Props extends ItemActions {
  onConfirm: (score: number | undefined) => unknown;
}

function useConfirmableDetails(foodId: string | undefined) {
  const dispatch = useAppDispatch();
  return useNewestAnswer(foodId ?? null, (): Promise<ConfirmableDetails> =>
    foodId
      ? dispatch(getConfirmableFoodDetails(foodId)).unwrap()
      : dispatch(getConfirmableRecipeDetails()).unwrap(),
  );
}

/** Returns the score of the food if a list has already loaded it. Sends no request. */
const useKnownFoodScore = (food_id = '') =>
  useAppSelector(foodScoreApi.endpoints.scoreFoodById.select({ food_id })).data?.score;

/** Returns what the sheet shows about the picked item until its details have loaded. */
function describePicked({ serving, dish }: Confirmable) {
  const picked = serving?.food ?? dish;
  return {
    id: picked?.id ?? '',
    name: picked?.name,
    imageUrl: picked && photoUrls(picked),
    score: serving?.food.score,
  };
}

export function DishQuantityModalContent({ onConfirm, ...actions }: Props) {
  const confirmable = useItemInSheet((item) => item.confirmable) ?? {};
  const foodId = confirmable.serving?.food.id;
  const query = useConfirmableDetails(foodId);
  const knownScore = useKnownFoodScore(foodId);
  const item = query.currentData ?? describePicked(confirmable);
  const details = { ...item, score: item.score ?? knownScore ?? undefined };
  return (
    <View style={styles.content}>
      <DishQuantityOverview details={details} />
      <ActionRow {...actions} />
      <Loaded
        query={query}
        isPart
        placeholder={<FetchingDetails />}
        failure={{ title: t('journal-meal-item-quantity-modal.error') }}
      >
        {({ measurementOptions }) => (
          <Amount measurementOptions={measurementOptions} onConfirm={() => onConfirm(details.score)} />
        )}
      </Loaded>
    </View>
  );
}

const FetchingDetails = () => (
  <View style={styles.message}>
    <KivActivityIndicator />
    <DSText typography="p3Light" textAlign="center">
      {t('journal-meal-item-quantity-modal.fetching')}
    </DSText>
  </View>
);

interface AmountProps {
  measurementOptions: readonly MeasurementOption[];
  onConfirm: () => unknown;
}

function Amount({ measurementOptions, onConfirm }: AmountProps) {
  const dispatch = useAppDispatch();
  const hasBegun = useItemInSheet((item) => item.measurementParams !== undefined);
  const refusal = useItemInSheet((item) => item.measurementParams && getAmountError(item.measurementParams));
  const { servingToReplace: replaced, dish } = useItemInSheet((item) => item.confirmable) ?? {};
  const suggested = getMeasurementParamForTextServing(replaced, measurementOptions, dish);
  const suggestion = getSuggestionText(suggested, replaced, dish);
  return (
    <>
      <DSText typography="p2Regular">{t('journal-meal-item-quantity-modal.select-label')}</DSText>
      <RefusableAmount refusal={refusal}>
        <DishQuantityFields measurementOptions={measurementOptions} />
      </RefusableAmount>
      <View {...keepingFocus}>
        <DSButton
          variant="primary"
          size="xl"
          text={t('journal-meal-item-quantity-modal.cta')}
          isDisabled={!hasBegun || refusal !== undefined}
          onPress={onConfirm}
        />
      </View>
      {suggestion ? (
        <SearchSuggestionBar
          text={suggestion}
          isDisabled={!suggested}
          onPress={() => suggested && dispatch(onEditableMeasurementParamUpdate(suggested))}
        />
      ) : null}
    </>
  );
}

function ActionRow({ onDetails, onSwap, onDelete }: ItemActions) {
  const actions: { icon: IconName; text: string; onPress?: () => void }[] = [
    { icon: 'Info', text: t('recipe-details.ingredient-details-action'), onPress: onDetails },
    { icon: 'Swap', text: t('recipe-details.ingredient-swap-action'), onPress: onSwap },
    { icon: 'Bin', text: t('recipe-details.ingredient-delete-action'), onPress: onDelete },
  ];
  const offered = actions.filter(({ onPress }) => onPress);
  if (offered.length === 0) return null;
  return (
    <>
      <DSRow style={styles.actions}>
        {offered.map(({ icon, text, onPress }) => (
          <DSLinkButton
            key={icon}
            size="s"
            iconName={icon}
            text={text}
            color="textPrimary"
            shouldFitContainer={false}
            onPress={onPress}
          />
        ))}
      </DSRow>
      <DSDivider />
    </>
  );
}

const styles = StyleSheet.create({
  actions: { columnGap: DSGrid[24], flexWrap: 'wrap' },
  content: { gap: DSGrid[16] },
  message: { alignItems: 'center', gap: DSGrid[16], paddingVertical: DSGrid[24] },
});
