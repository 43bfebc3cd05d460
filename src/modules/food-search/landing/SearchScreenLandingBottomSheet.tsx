import {
  DSBorderRadius,
  DSColorPalette,
  DSGrid,
  DSScreenColumn,
  DSTextField,
  hexToRGBA,
  Touchable,
  ScreenFoot,
} from 'design-system';
import { memo, use, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

import { LandingItems } from './SearchScreenLandingContent';

/** Over the camera: the way to the text search, and all that it offers. */
export const SearchScreenLandingBottomSheet = memo(function SearchScreenLandingBottomSheet() {
  const { setLoggingMethod, onBarcodeButtonPressed } = use(SearchScreenContext);
  const [isRaised, setIsRaised] = useState(false);
  const toggle = () => {
    if (!isRaised) analyticsService.track({ type: 'photo_logging_bottom_sheet_opened' });
    setIsRaised(!isRaised);
  };
  return (
    <ScreenFoot style={[styles.sheet, { height: isRaised ? '85%' : '20%' }]}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('search-screen.more-ways')}
        aria-expanded={isRaised}
        onPress={toggle}
        style={styles.handleArea}
      >
        <View style={styles.handle} />
      </Touchable>
      <View style={styles.top}>
        <DSTextField
          variant="secondary"
          disabled
          textInputLeftIcon="Search"
          placeholder={t('search-screen.placeholder-all')}
          onPress={() => setLoggingMethod?.('textSearch')}
          rightIconButton={{
            iconName: 'Scan',
            variant: 'quinary',
            size: 'xl',
            borderType: 'square',
            accessibilityLabel: t('search-screen.scan-barcode'),
            onPress: onBarcodeButtonPressed,
          }}
        />
      </View>
      <ScrollView scrollEnabled={isRaised}>
        <LandingItems />
      </ScrollView>
    </ScreenFoot>
  );
});

const styles = StyleSheet.create({
  sheet: {
    ...DSScreenColumn,
    backgroundColor: hexToRGBA(DSColorPalette.decorative.cream[200], 0.7),
    borderTopLeftRadius: DSBorderRadius[16],
    borderTopRightRadius: DSBorderRadius[16],
    bottom: 0,
    overflow: 'hidden',
    position: 'absolute',
  },
  handleArea: { alignItems: 'center', paddingVertical: DSGrid[12] },
  handle: {
    backgroundColor: DSColorPalette.core.darkNeutral[500],
    borderRadius: DSBorderRadius.full,
    height: DSGrid[4],
    width: DSGrid[40],
  },
  top: { paddingBottom: DSGrid[6], paddingHorizontal: DSGrid[16] },
});
