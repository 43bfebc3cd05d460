import ugcIntro from 'assets/images/freemium-ugc/ugc-intro.png';
import { DSBorderRadius, DSButton, DSColors, DSGrid, DSIcon, DSText } from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import { Image, StyleSheet, View } from 'react-native';

import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { missingBarcodeRead } from '~/store/slices/add-food-to-database';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/food-submission';
import { t } from '~/translations/i18n';
import { FreemiumUGCScreens, useAppNavigation } from '~/utils/navigation';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    UGC_INTRO: { barcode: string };
  }
}

/** Asks the member for photos of a food that wasn't found, so that it can be added. */
export function UGCIntro({ barcode, onClose }: AppModalContentProps<'UGC_INTRO'>) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const startPhotos = () => {
    dispatch(missingBarcodeRead(barcode));
    navigation.navigate(FreemiumUGCScreens.UGCInfo, { imageType: 'barcode' });
    onClose();
  };

  return (
    <View style={styles.column}>
      {useIsLowWindow() ? null : <Image source={ugcIntro} style={styles.image} />}
      <View style={styles.texts}>
        <DSText typography="p1Regular" textAlign="center" accessibilityRole="header">
          {t('freemium-ugc.ugc-intro-modal.title')}
        </DSText>
        <DSText typography="p3Light" textAlign="center">
          {t('freemium-ugc.ugc-intro-modal.body')}
        </DSText>
      </View>
      <View style={styles.callout}>
        <DSIcon name="Info" size="s" />
        <DSText typography="p3Light">{t('freemium-ugc.ugc-intro-modal.callout-text')}</DSText>
      </View>
      <DSButton
        size="xl"
        variant="primary"
        text={t('freemium-ugc.ugc-intro-modal.button-text')}
        onPress={startPhotos}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', padding: DSGrid[16] },
  image: { height: 120, width: 120 },
  texts: { gap: DSGrid[8], paddingBottom: DSGrid[24], paddingHorizontal: DSGrid[20], paddingTop: DSGrid[16] },
  callout: {
    alignItems: 'center',
    alignSelf: 'stretch',
    backgroundColor: DSColors.surfaceTertiary,
    borderRadius: DSBorderRadius[8],
    flexDirection: 'row',
    gap: DSGrid[8],
    marginBottom: DSGrid[16],
    padding: DSGrid[16],
  },
});
