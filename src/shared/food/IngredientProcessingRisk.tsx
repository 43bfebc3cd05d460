import { DSGrid, DSRow, DSText } from 'design-system';
import { StyleSheet } from 'react-native';

import type { UPFClassification } from '~/domain/meal/upf-classification';
import { ProcessingRiskIndicator } from '~/shared/scores/ProcessingRiskIndicator';
import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';

import { useHasLargeText } from './use-has-large-text';

const labelKeys = {
  NO_RISK: 'meal-confirmation-screen.ingredient-upf-classification.no-risk',
  LOW_RISK: 'meal-confirmation-screen.ingredient-upf-classification.low-risk',
  MODERATE_RISK: 'meal-confirmation-screen.ingredient-upf-classification.moderate-risk',
  HIGH_RISK: 'meal-confirmation-screen.ingredient-upf-classification.high-risk',
  // No label is shown for these.
  UNPROCESSED: undefined,
  NOT_AVAILABLE: undefined,
} as const;

/** Shows how processed a food is. Renders nothing if that is unknown, or if the food is unprocessed. */
export function IngredientProcessingRisk({ upfClassification }: { upfClassification?: UPFClassification }) {
  const label = upfClassification && labelKeys[upfClassification];
  const hasLargeText = useHasLargeText();
  if (!label) return null;
  return (
    <DSRow style={styles.line}>
      <ProcessingRiskIndicator upfClassification={upfClassification} />
      <DSText
        typography="p3Regular"
        color="textTertiary"
        numberOfLines={hasLargeText ? undefined : 1}
        style={styles.label}
      >
        {t(label)}
      </DSText>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  label: { flexShrink: 1 },
  line: { alignItems: 'center', gap: DSGrid[6], marginTop: DSGrid[4] },
});
