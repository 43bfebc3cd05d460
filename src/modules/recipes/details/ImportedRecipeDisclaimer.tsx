import { DSText } from 'design-system';
import { Touchable } from 'design-system/base/Touchable';

import { DEFAULT_STUDY_COUNTRY } from '~/domain/test-programme/study';
import { settings } from '~/platform/settings';
import { openUrlInAppBrowser } from '~/shared/browser/open-url';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';

/** Shown below imported recipes. Opens the terms for recipes. */
export function ImportedRecipeDisclaimer() {
  const country = (useStudyCountry() ?? DEFAULT_STUDY_COUNTRY).toLowerCase();
  const showTerms = () => void openUrlInAppBrowser(`${settings.websiteHost}/terms/${country}#recipes`);
  return (
    <Touchable accessibilityRole="link" onPress={showTerms}>
      <DSText typography="p4Light" color="textSecondary" textAlign="center" isMarkdownEnabled>
        {t('recipe-details.imported-recipe-disclaimer')}
      </DSText>
    </Touchable>
  );
}
