import { DSButton, DSGrid, DSScreenColumn } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PageScreen } from '~/shared/onboarding/PageScreen';

import { PageFooter } from '../page-templates/PageFooter';
import { PageTitle } from '../page-templates/PageTitle';
import { ImageCarousel } from '../pre-defined-meals/ImageCarousel';
import { useExampleMeals } from './use-example-meals';

/** Lets newcomers choose an example meal, to see what the app does with it. */
export function PreDefinedMealScreen() {
  const { top } = useSafeAreaInsets();
  const { title, images, select, chooseText, choose, declineText, decline } = useExampleMeals();
  return (
    <PageScreen>
      <View style={[styles.body, { paddingTop: top + DSGrid[24] }]}>
        <PageTitle typography="nantesH4Light" textAlign="center" style={styles.title}>
          {title}
        </PageTitle>
        <ImageCarousel data={images} callback={select} />
      </View>
      <View style={DSScreenColumn}>
        <PageFooter>
          <DSButton variant="secondary" size="xl" text={chooseText} onPress={choose} />
          {decline ? <DSButton variant="quaternary" size="xl" text={declineText} onPress={decline} /> : null}
        </PageFooter>
      </View>
    </PageScreen>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'center', paddingBottom: DSGrid[24] },
  title: { ...DSScreenColumn, paddingBottom: DSGrid[24], paddingHorizontal: DSGrid[24] },
});
