import { DSColorPalette, DSColors, DSGrid, DSTextField, hexToRGBA, ScreenFoot } from 'design-system';
import { memo, use, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { HeightSheet } from '~/shared/bottom-modal/HeightSheet';
import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

import { LandingItems } from './SearchScreenLandingContent';

const LOWERED = '20%';

/**
 * A sheet over the camera. It has a field that opens the text search, and the suggestions that the search
 * shows before typing.
 */
export const SearchScreenLandingBottomSheet = memo(function SearchScreenLandingBottomSheet() {
  const { setLoggingMethod, onBarcodeButtonPressed } = use(SearchScreenContext);
  const [position] = useState(() => new Animated.Value(0));
  return (
    <>
      <Animated.View style={[styles.backdrop, { opacity: position }]} />
      <ScreenFoot style={styles.foot} />
      <HeightSheet
        heights={[LOWERED, '85%']}
        position={position}
        color={hexToRGBA(DSColorPalette.decorative.cream[200], 0.7)}
        onRest={(index) => {
          if (index > 0) analyticsService.track({ type: 'photo_logging_bottom_sheet_opened' });
        }}
        top={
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
        }
      >
        <LandingItems />
      </HeightSheet>
    </>
  );
});

const styles = StyleSheet.create({
  // Covers the camera's picture as the sheet rises, because the sheet is translucent.
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: DSColors.surfaceInverse, pointerEvents: 'none' },
  // Reserves space, so that messages are shown above the camera's shutter button.
  foot: { bottom: 0, height: '37%', left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
  top: { paddingBottom: DSGrid[6], paddingHorizontal: DSGrid[16] },
});
