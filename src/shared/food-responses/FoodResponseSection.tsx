import { DSBorderRadius, DSColors, DSFoodResponseCard, DSGrid, DSIcon, DSRow, DSText } from 'design-system';
import { Touchable } from 'design-system/base/Touchable';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MealScore } from '~/domain/meal/meal-score';
import { Cohort } from '~/domain/test-programme/study';
import { openUrlInAppBrowser } from '~/shared/browser/open-url';
import { usePrimaryStudy } from '~/store/slices/auth-selectors';
import '~/translations/en/food-responses';
import { t } from '~/translations/i18n';
import { ExternalUrls } from '~/utils/external-urls';

import { useFoodResponseContext } from './food-response-context';
import { foodResponseTypes, responseOf } from './responses';

/** Shows the member's responses in three cards. The arrow next to the heading opens the explanation. */
export function FoodResponseSectionV2({
  data,
  hasNoData = false,
}: {
  data?: MealScore;
  hasNoData?: boolean;
}) {
  const { showModal } = useFoodResponseContext();
  return (
    <Section
      headingButton={
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('strength-and-weaknesses.see-why')}
          hitSlop={DSGrid[16]}
          onPress={() => showModal()}
        >
          <DSIcon name="ArrowRightSmallCentreAligned" size="s" color="textSecondary" />
        </Touchable>
      }
    >
      {foodResponseTypes.map((type) => (
        <View key={type} style={styles.frame}>
          <DSFoodResponseCard type={type} score={responseOf(data, type)?.score} hasNoData={hasNoData} />
        </View>
      ))}
    </Section>
  );
}

/** A preview of `FoodResponseSectionV2` for members who are still waiting for their results. */
export function FoodResponseSectionV2Preview() {
  const isInNS = usePrimaryStudy()?.cohort === Cohort.NS;
  const explain = () =>
    void openUrlInAppBrowser(isInNS ? ExternalUrls.DietAssessmentNS : ExternalUrls.DietAssessment);
  return (
    <Section
      headingButton={
        <Touchable accessibilityRole="button" hitSlop={DSGrid[12]} onPress={explain} style={styles.moreInfo}>
          <DSText typography="p3Light" color="textSecondary">
            {t('strength-and-weaknesses.more-info')}
          </DSText>
          <DSIcon name="Info" size="s" color="textSecondary" />
        </Touchable>
      }
    >
      {foodResponseTypes.map((type) => (
        <DSFoodResponseCard key={type} type={type} isComingSoon />
      ))}
    </Section>
  );
}

const Section = ({ headingButton, children }: { headingButton: ReactNode; children: ReactNode }) => (
  <View>
    <DSRow style={styles.heading}>
      <DSText typography="p2Regular" accessibilityRole="header" shouldVerticalAlignCenter>
        {t('strength-and-weaknesses.impact')}
      </DSText>
      {headingButton}
    </DSRow>
    <DSRow style={styles.cards}>{children}</DSRow>
  </View>
);

const styles = StyleSheet.create({
  cards: { flexWrap: 'wrap', gap: DSGrid[8], justifyContent: 'center', marginTop: DSGrid[16] },
  frame: {
    borderColor: DSColors.borderPrimary,
    borderRadius: DSBorderRadius[8],
    borderWidth: 1,
    flexDirection: 'row',
    flexGrow: 1,
  },
  heading: { alignItems: 'center', justifyContent: 'space-between' },
  moreInfo: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[8] },
});
