import barcodeScan from 'assets/images/logging-onboarding/barcode-scan-introduction/barcode-scan.png';
import editIngredients from 'assets/images/logging-onboarding/dmm-introduction/edit-ingredients.png';
import magnifyingBowl from 'assets/images/logging-onboarding/import-from-web-introduction/magnifying-bowl.png';
import dietFeedbackPlayback10 from 'assets/images/results-playback/diet-feedback-playback-10.png';
import {
  importRecipeFromDescriptionImage,
  importRecipeFromImageImage,
  importRecipeFromUrlImage,
} from 'design-system/blocks/media/import-recipe-images';

import { settings } from '~/platform/settings';
import '~/translations/en/logging-onboarding';
import { t } from '~/translations/i18n';

import { Introduction } from './Introduction';

const EXAMPLE_MEAL = 'Mango and black bean quinoa salad';
const EXAMPLE_RECIPE = `${settings.recipeWebsiteHost}/recipes/spinach-sweet-potato-lentil-dhal`;

export const RecipeOCRIntroduction = () => (
  <Introduction
    onboardingType="import_from_image"
    pages={[
      {
        image: importRecipeFromImageImage,
        title: t('logging-onboarding.recipe-ocr-introduction.title'),
        body: t('logging-onboarding.recipe-ocr-introduction.body'),
      },
    ]}
    main={{
      text: t('logging-onboarding.recipe-ocr-introduction.cta'),
      open: (navigation) => navigation.replace('ImportRecipeFromImage'),
    }}
  />
);

export const DescribeMyMealIntroduction = () => (
  <Introduction
    onboardingType="dmm"
    pages={[
      {
        image: importRecipeFromDescriptionImage,
        title: t('logging-onboarding.dmm-introduction.page1.title'),
        body: t('logging-onboarding.dmm-introduction.page1.body'),
      },
      {
        image: editIngredients,
        title: t('logging-onboarding.dmm-introduction.page2.title'),
        body: t('logging-onboarding.dmm-introduction.page2.body'),
      },
      {
        image: dietFeedbackPlayback10,
        title: t('logging-onboarding.dmm-introduction.page3.title'),
        body: t('logging-onboarding.dmm-introduction.page3.body'),
      },
    ]}
    example={{
      text: t('logging-onboarding.dmm-introduction.page3.cta-example'),
      open: (navigation) => navigation.replace('ImportRecipeFromDescription', { description: EXAMPLE_MEAL }),
    }}
    main={{
      text: t('logging-onboarding.dmm-introduction.page3.cta'),
      open: (navigation) => navigation.replace('ImportRecipeFromDescription'),
    }}
  />
);

export const ImportFromWebIntroduction = () => (
  <Introduction
    onboardingType="import_from_web"
    pages={[
      {
        image: importRecipeFromUrlImage,
        title: t('logging-onboarding.import-from-web-introduction.page1.title'),
        body: t('logging-onboarding.import-from-web-introduction.page1.body'),
      },
      {
        image: magnifyingBowl,
        title: t('logging-onboarding.import-from-web-introduction.page2.title'),
        body: t('logging-onboarding.import-from-web-introduction.page2.body'),
      },
    ]}
    example={{
      text: t('logging-onboarding.import-from-web-introduction.page2.cta-example'),
      open: (navigation) => navigation.replace('ImportRecipeFromUrl', { url: EXAMPLE_RECIPE }),
    }}
    main={{
      text: t('logging-onboarding.import-from-web-introduction.page2.cta'),
      open: (navigation) => navigation.replace('ImportRecipeFromUrl'),
    }}
  />
);

export const BarcodeScanIntroduction = () => (
  <Introduction
    onboardingType="barcode_scan"
    pages={[
      {
        image: barcodeScan,
        title: t('logging-onboarding.barcode-scan-introduction.title'),
        body: t('logging-onboarding.barcode-scan-introduction.body'),
      },
    ]}
    main={{
      text: t('logging-onboarding.barcode-scan-introduction.cta'),
      open: (navigation) => navigation.replace('BarcodeScanScreen'),
    }}
  />
);
