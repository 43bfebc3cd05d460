import {
  DSBorderRadius,
  DSButton,
  DSColors,
  DSGrid,
  DSImage,
  DSScreen,
  DSText,
  DSTopNavigation,
  Touchable,
} from 'design-system';
import {
  importRecipeFromDescriptionImage,
  importRecipeFromImageImage,
  importRecipeFromUrlImage,
} from 'design-system/blocks/media/import-recipe-images';
import { use } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import {
  useNavigateToImportRecipeFromDescription,
  useNavigateToImportRecipeFromImage,
  useNavigateToImportRecipeFromUrl,
} from '~/shared/search-stack/use-navigate-to-import-recipe';
import '~/translations/en/recipe-import';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Lets the member choose how to import a recipe. For the meal plan, they can't describe a meal. */
export function ImportRecipeScreen() {
  const navigation = useAppNavigation();
  const { flow } = use(SearchStackContext);
  const openImage = useNavigateToImportRecipeFromImage();
  const openUrl = useNavigateToImportRecipeFromUrl();
  const openDescription = useNavigateToImportRecipeFromDescription();
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation
          colorVariant="grey"
          back={() => navigation.goBack()}
          title={t('recipe-import.title')}
        />
      }
    >
      <View style={styles.cards}>
        <OptionCard kind="from-image" illustration={importRecipeFromImageImage} onPress={openImage} />
        <OptionCard kind="from-url" illustration={importRecipeFromUrlImage} onPress={openUrl} />
        {flow === 'meal-planning' ? null : (
          <OptionCard
            kind="from-description"
            illustration={importRecipeFromDescriptionImage}
            onPress={openDescription}
          />
        )}
      </View>
    </DSScreen>
  );
}

interface OptionProps {
  kind: 'from-image' | 'from-url' | 'from-description';
  illustration: ImageSourcePropType;
  onPress: () => void;
}

const OptionCard = ({ kind, illustration, onPress }: OptionProps) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={styles.card}>
    <View style={styles.texts}>
      <DSText typography="p1Regular">{t(`recipe-import.${kind}.title`)}</DSText>
      <DSButton
        accessible={false}
        variant="primary"
        size="s"
        text={t(`recipe-import.${kind}.button`)}
        shouldFitContainer={false}
      />
    </View>
    <DSImage source={illustration} resizeMode="contain" style={styles.illustration} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    flexDirection: 'row',
    gap: DSGrid[16],
    minHeight: 152,
    padding: DSGrid[16],
  },
  cards: { gap: DSGrid[16], paddingTop: DSGrid[16] },
  illustration: { height: 104, width: 120 },
  texts: { flex: 1, gap: DSGrid[16] },
});
