import { DSButton, DSDefaultScreenHorizontalPadding, DSGrid, DSScreen, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ImageCarousel } from '../pre-defined-meals/ImageCarousel';
import { useExampleMeals } from './use-example-meals';

/** Lets newcomers see what the app makes of a meal that isn't theirs. */
export function PreDefinedMealScreen() {
  const { top } = useSafeAreaInsets();
  const { title, images, select, chooseText, choose, declineText, decline } = useExampleMeals();
  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
      backgroundColor="surfaceSecondary"
      stickyFooter={
        <View style={styles.footer}>
          <DSButton variant="secondary" size="xl" text={chooseText} onPress={choose} />
          {decline ? <DSButton variant="quaternary" size="xl" text={declineText} onPress={decline} /> : null}
        </View>
      }
    >
      <View style={[styles.body, { paddingTop: top + DSGrid[24] }]}>
        <DSText typography="nantesH4Light" textAlign="center" style={styles.title}>
          {title}
        </DSText>
        <ImageCarousel data={images} callback={select} />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'center', paddingBottom: DSGrid[24] },
  footer: { gap: DSGrid[12], paddingHorizontal: DSDefaultScreenHorizontalPadding },
  title: { paddingBottom: DSGrid[24], paddingHorizontal: DSGrid[24] },
});
