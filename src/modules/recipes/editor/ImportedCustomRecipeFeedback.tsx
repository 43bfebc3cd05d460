import { DSDivider, DSGrid, FadingPresence } from 'design-system';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { typeformURL } from '~/shared/browser/form-urls';
import { RECIPE_IMPORT_FEEDBACK_OPTIONS } from '~/shared/rating/rating-options';
import { RatingFaces } from '~/shared/rating/RatingFaces';
import type { ImportInfo } from '~/store/slices/recipe-edit';
import { useProfile } from '~/store/slices/auth-selectors';
import '~/translations/en/recipe-import';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const FORM_ID = 'hJGiKZLp';

interface Props extends Pick<ImportInfo, 'input' | 'inputType'> {
  recipeName?: string;
}

/** Asks how useful the import was. Then opens a longer form. */
export function ImportedCustomRecipeFeedback({ input, inputType, recipeName }: Props) {
  const navigation = useAppNavigation();
  const profile = useProfile();
  const [isAnswered, setIsAnswered] = useState(false);

  const rate = (rating: number) => {
    if (isAnswered) return;
    setIsAnswered(true);
    analyticsService.track({ type: 'recipe_import_reviewed', rating, input_type: inputType, input });
    const extra = { rating, recipeName, input, inputType };
    navigation.push('FeedbackForm', { typeformUrl: typeformURL(FORM_ID, profile, extra) });
  };
  return (
    <FadingPresence isShown={!isAnswered} style={styles.block}>
      <DSDivider />
      <RatingFaces
        ratingOptions={RECIPE_IMPORT_FEEDBACK_OPTIONS}
        questionText={t(`recipe-import.feedback.question-${inputType}`)}
        onPress={rate}
      />
    </FadingPresence>
  );
}

const styles = StyleSheet.create({ block: { gap: DSGrid[16], paddingTop: DSGrid[16] } });
