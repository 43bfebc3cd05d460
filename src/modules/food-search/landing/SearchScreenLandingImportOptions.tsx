import {
  DSBorderRadius,
  DSColorPalette,
  DSColors,
  DSGrid,
  DSIcon,
  DSRow,
  DSText,
  Touchable,
} from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  useNavigateToImportRecipeFromDescription,
  useNavigateToImportRecipeFromImage,
  useNavigateToImportRecipeFromUrl,
} from '~/shared/search-stack/use-navigate-to-import-recipe';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

const { teal, cream, purple } = DSColorPalette.decorative;

/** Buttons to import a recipe from a photo, a link or a description. */
export const SearchScreenLandingImportOptions = () => (
  <DSRow style={{ gap: DSGrid[12] }}>
    <Option
      icon="ScanDoc"
      color={teal[400]}
      label={t('search-screen.import-ctas.image')}
      onPress={useNavigateToImportRecipeFromImage()}
    />
    <Option
      icon="LinkDiagonal"
      color={cream[400]}
      label={t('search-screen.import-ctas.url')}
      onPress={useNavigateToImportRecipeFromUrl()}
    />
    <Option
      icon="MenuLeftAligned"
      color={purple[300]}
      label={t('search-screen.import-ctas.description')}
      onPress={useNavigateToImportRecipeFromDescription()}
    />
  </DSRow>
);

interface OptionProps {
  icon: ComponentProps<typeof DSIcon>['name'];
  color: string;
  label: string;
  onPress: () => void;
}

const Option = ({ icon, color, label, onPress }: OptionProps) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={styles.card}>
    <View style={[styles.tile, { backgroundColor: color }]}>
      <DSIcon name={icon} size="m" />
    </View>
    <DSText typography="p3Regular" textAlign="center">
      {label}
    </DSText>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    flex: 1,
    gap: DSGrid[16],
    paddingHorizontal: DSGrid[8],
    paddingVertical: DSGrid[20],
  },
  tile: {
    alignItems: 'center',
    borderRadius: DSBorderRadius[8],
    height: DSGrid[48],
    justifyContent: 'center',
    width: DSGrid[48],
  },
});
