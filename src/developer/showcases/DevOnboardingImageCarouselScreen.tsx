import { DSGrid, DSScreen, DSTabs, DSTopNavigation } from 'design-system';
import { StyleSheet, View } from 'react-native';

import {
  variantBCarouselImages,
  variantCBreakfastCarouselImages,
  variantCDinnerCarouselImages,
  variantCSnacksCarouselImages,
} from '~/modules/freemium-onboarding/pre-defined-meals/carousel-lists';
import { ImageCarousel } from '~/modules/freemium-onboarding/pre-defined-meals/ImageCarousel';
import { useAppNavigation } from '~/utils/navigation';

const ignoreChoice = () => undefined;

const tabs = Object.entries({
  'Variant B': variantBCarouselImages,
  'Variant C Breakfast': variantCBreakfastCarouselImages,
  'Variant C Snacks': variantCSnacksCarouselImages,
  'Variant C Dinner': variantCDinnerCarouselImages,
}).map(([title, meals]) => ({
  title,
  content: (
    <View style={{ paddingVertical: DSGrid[24] }}>
      <ImageCarousel data={meals} callback={ignoreChoice} imageScaleSize={0.7} />
    </View>
  ),
}));

/** Shows the example meals that new members can choose from. */
export function DevOnboardingImageCarouselScreen() {
  const navigation = useAppNavigation();
  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
      stickyHeader={
        <DSTopNavigation
          colorVariant="white"
          title="Onboarding image carousel examples"
          back={navigation.goBack}
        />
      }
    >
      <View style={styles.body}>
        <DSTabs tabs={tabs} />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
