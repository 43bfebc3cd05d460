import { DSGrid, DSProgressBar, DSTopNavigation } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/onboarding-intro';
import { t } from '~/translations/i18n';

interface Props {
  handlePreviousPage: () => void;
  /** From 0. */
  currentPageIndex: number;
  totalPages: number;
}

/** A top bar with a back button and a progress bar. */
export function OnboardingTopNavigation({ handlePreviousPage, currentPageIndex, totalPages }: Props) {
  const progress = (
    <View
      role="progressbar"
      accessibilityLabel={t('onboarding-treatment-screen.progress-accessibility-label')}
      aria-valuemin={0}
      aria-valuemax={totalPages}
      aria-valuenow={currentPageIndex + 1}
      style={styles.progress}
    >
      <DSProgressBar
        leftPercentage={0}
        rightPercentage={((currentPageIndex + 1) / totalPages) * 100}
        barColor="secondaryBrandDefault"
        backgroundBarColor="surfaceQuaternary"
      />
    </View>
  );
  return (
    <DSTopNavigation
      colorVariant="transparent"
      back={handlePreviousPage}
      middleItems={totalPages > 1 ? { defaultState: { items: [{ item: progress }] } } : undefined}
    />
  );
}

const styles = StyleSheet.create({ progress: { paddingLeft: DSGrid[16], paddingRight: DSGrid[8] } });
