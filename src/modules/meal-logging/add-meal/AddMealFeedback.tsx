import { DSColors, DSGrid, DSIcon, DSText, FadeIn, FadingPresence } from 'design-system';
import { Touchable } from 'design-system/base/Touchable';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { typeformURL } from '~/shared/browser/form-urls';
import { ADD_MEAL_FEEDBACK_OPTIONS } from '~/shared/rating/rating-options';
import { RatingFaces } from '~/shared/rating/RatingFaces';
import { useProfile } from '~/store/slices/auth-selectors';
import { selectMealLoggingEntryPoint } from '~/store/slices/meal-logging';
import { useAppSelector } from '~/store/store';
import '~/translations/en/add-meal';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const FORM_ID = 'gXPpNWTc';

/** Asks how logging the meal went. After an answer, offers a longer form. */
export function AddMealFeedback({ onSubmit }: { onSubmit?: (rating: number) => void }) {
  const navigation = useAppNavigation();
  const profile = useProfile();
  const entryPoint = useAppSelector(selectMealLoggingEntryPoint);
  const [rating, setRating] = useState<number>();
  const [isDismissed, setIsDismissed] = useState(false);

  const origin = {
    entry_point: entryPoint?.name,
    tag: entryPoint?.name === 'description' ? entryPoint.tag : undefined,
  };
  const rate = (value: number) => {
    setRating(value);
    onSubmit?.(value);
    analyticsService.track({ type: 'meal_logging_reviewed', rating: value, ...origin });
  };
  const openForm = () => {
    setIsDismissed(true);
    navigation.push('FeedbackForm', { typeformUrl: typeformURL(FORM_ID, profile, { rating, ...origin }) });
  };

  return (
    <FadingPresence isShown={!isDismissed} style={styles.block}>
      <RatingFaces
        ratingOptions={ADD_MEAL_FEEDBACK_OPTIONS}
        questionText={t('add-meal-screen.feedback.question')}
        onPress={rate}
      />
      {rating === undefined ? null : (
        <FadeIn>
          <Touchable accessibilityRole="button" onPress={openForm} style={styles.link}>
            <DSText typography="p2Light">{t('add-meal-screen.feedback.cta')}</DSText>
            <DSIcon name="Speech" size="xs" />
          </Touchable>
        </FadeIn>
      )}
    </FadingPresence>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: DSColors.surfacePrimary, gap: DSGrid[8], paddingTop: DSGrid[16] },
  link: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: DSGrid[8],
    justifyContent: 'center',
    minHeight: 44,
  },
});
