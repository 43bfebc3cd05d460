import barcodeImage from 'assets/images/freemium-ugc/ugc-barcode.png';
import frontOfPackImage from 'assets/images/freemium-ugc/ugc-front-of-pack.png';
import photoOfIngredientsImage from 'assets/images/freemium-ugc/ugc-ingredients.png';
import aFewStepsImage from 'assets/images/freemium-ugc/ugc-intro.png';
import backOfPackImageUS from 'assets/images/freemium-ugc/ugc-nutrition-facts.png';
import backOfPackImageGB from 'assets/images/freemium-ugc/ugc-nutrition-info.png';
import submitImage from 'assets/images/freemium-ugc/ugc-submit.png';
import { DSButton, DSStoryCarousel, DSStoryInformationPage } from 'design-system';
import type { StoryCarouselHandle } from 'design-system/blocks/stories/DSStoryCarousel';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { afterInteractions } from '~/platform/deferred-work';
import { openUrlInAppBrowser } from '~/shared/browser/open-url';
import {
  selectShowAddNewItemInAFewStepsScreenSeen,
  setAddNewItemInAFewStepsScreenSeen,
} from '~/store/slices/add-food-to-database';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/food-submission';
import { t } from '~/translations/i18n';
import { ExternalUrls } from '~/utils/external-urls';
import { useSearchNavigation, useAppRoute } from '~/utils/navigation';

import { packPhotos, type PackPhoto } from '../pack-photos';
import { useSubmitFood } from '../use-submit-food';

/**
 * Asks for photos of a food whose barcode wasn't found. The first time, explains which foods can be scored.
 */
export function AddFoodToDatabaseScreen() {
  const dispatch = useAppDispatch();
  const hasSeenSplash = useAppSelector(selectShowAddNewItemInAFewStepsScreenSeen);
  const [isSplashShown, setIsSplashShown] = useState(false);
  if (hasSeenSplash) return <AddFoodPhotoCarousel isSplashShown={isSplashShown} />;
  return (
    <AddFoodSplashScreen
      setShowPhotoStepper={() => {
        analyticsService.track({ type: 'start_adding_food_to_database', firstTime: true });
        dispatch(setAddNewItemInAFewStepsScreenSeen());
        setIsSplashShown(true);
      }}
    />
  );
}

function AddFoodSplashScreen({ setShowPhotoStepper }: { setShowPhotoStepper: () => void }) {
  const navigation = useSearchNavigation();
  const page = (
    <AddFoodPhotoCarouselStep
      imageSource={aFewStepsImage}
      miniTitle={t('add-food-to-database.splash.thank-you')}
      title={t('add-food-to-database.splash.header')}
      body={t('add-food-to-database.splash.exclusions')}
      ctaText={t('add-food-to-database.splash.next')}
      cta={setShowPhotoStepper}
    >
      <DSButton
        variant="quaternary"
        size="l"
        text={t('add-food-to-database.splash.more-info')}
        onPress={() => openUrlInAppBrowser(ExternalUrls.AddingFoods)}
      />
    </AddFoodPhotoCarouselStep>
  );
  return (
    <DSStoryCarousel
      scrollEnabled={false}
      pages={[{ page, colorMode: 'Light' }]}
      onPressClose={navigation.goBack}
    />
  );
}

function AddFoodPhotoCarousel({ isSplashShown }: { isSplashShown: boolean }) {
  const navigation = useSearchNavigation();
  const { params } = useAppRoute<'AddFoodToDatabase'>();
  const carousel = useRef<StoryCarouselHandle>(null);
  const step = params?.step;

  // Turns the page once the camera has closed. Depends on `params` instead of `step`: if the member goes back
  // and takes the same photo again, `step` doesn't change.
  useEffect(() => {
    if (params?.step) return afterInteractions(() => carousel.current?.goToPage(params.step!));
  }, [params]);
  useEffect(() => {
    if (step === 1 && !isSplashShown)
      analyticsService.track({ type: 'start_adding_food_to_database', firstTime: false });
  }, [step, isSplashShown]);

  const pages = [
    ...packPhotos.map((photoType) => <AddFoodPhotoCarouselPhotoStep key={photoType} step={photoType} />),
    <AddFoodPhotoSubmitStep key="submit" />,
  ];
  return (
    <DSStoryCarousel
      ref={carousel}
      scrollEnabled={false}
      hasBackOnEachPage
      pages={pages.map((page) => ({ page, colorMode: 'Light' }))}
      onPressClose={navigation.goBack}
    />
  );
}

function AddFoodPhotoCarouselPhotoStep({ step }: { step: PackPhoto }) {
  const navigation = useSearchNavigation();
  const pictures = {
    barcode: barcodeImage,
    back: useStudyCountry() === 'GB' ? backOfPackImageGB : backOfPackImageUS,
    ingredients: photoOfIngredientsImage,
    front: frontOfPackImage,
  };
  return (
    <AddFoodPhotoCarouselStep
      imageSource={pictures[step]}
      {...textsOf(step)}
      cta={() => {
        analyticsService.track({ type: 'open_add_food_photo_camera', photoType: step });
        navigation.navigate('AddFoodPhotoCamera', { photoType: step });
      }}
    />
  );
}

function AddFoodPhotoSubmitStep() {
  const navigation = useSearchNavigation();
  const country = useStudyCountry();
  const submitFood = useSubmitFood(country === 'GB' || country === 'US' ? country : 'Unknown');
  return (
    <AddFoodPhotoCarouselStep
      imageSource={submitImage}
      {...textsOf('submit')}
      cta={async () => {
        if (!(await submitFood())) return;
        analyticsService.track({ type: 'submitted_food_photos' });
        navigation.goBack();
      }}
    />
  );
}

const textsOf = (step: PackPhoto | 'submit') => ({
  miniTitle: t(`add-food-to-database.steps.${step}.stepText`),
  title: t(`add-food-to-database.steps.${step}.header`),
  body: t(`add-food-to-database.steps.${step}.subheader`),
  ctaText: t(`add-food-to-database.steps.${step}.cta`),
});

interface StepProps {
  imageSource: ImageSourcePropType;
  miniTitle: string;
  title: string;
  body: string;
  ctaText: string;
  cta: () => unknown;
  children?: ReactNode;
}

const AddFoodPhotoCarouselStep = ({ imageSource, ctaText, cta, ...page }: StepProps) => (
  <DSStoryInformationPage
    {...page}
    image={imageSource}
    bottomView={<DSButton variant="primary" size="l" text={ctaText} onPress={cta} />}
  />
);
