import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSRow, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import { SearchInput } from '~/shared/search-stack/SearchInput';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

interface Props {
  searchTerm: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  shouldAutoFocusInput: boolean;
  shouldShowBarcode: boolean;
  onBarcodePress: () => void;
}

export const Searchbar = ({
  searchTerm,
  onChangeText,
  placeholder,
  shouldAutoFocusInput,
  shouldShowBarcode,
  onBarcodePress,
}: Props) => (
  <DSRow style={styles.row}>
    <SearchInput
      value={searchTerm}
      onChange={onChangeText}
      placeholder={placeholder}
      shouldAutoFocus={shouldAutoFocusInput}
      testID="search-bar.input"
    />
    {shouldShowBarcode ? (
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('search-screen.scan-barcode')}
        onPress={onBarcodePress}
        style={styles.barcode}
        testID="search-bar.barcode-button"
      >
        <DSIcon name="Scan" size="l" color="secondaryBrandDefault" />
      </Touchable>
    ) : null}
  </DSRow>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: DSGrid[12], paddingHorizontal: DSGrid[16] },
  barcode: {
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[8],
    padding: DSGrid[8],
  },
});
