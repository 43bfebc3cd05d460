import unscoredItem from 'assets/images/freemium-ugc/unscored-item.png';
import { DSButton, DSGrid, DSTextBlock } from 'design-system';
import { Image, StyleSheet, View } from 'react-native';

import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import '~/translations/en/food-submission';
import { t } from '~/translations/i18n';

/** Shown after an unknown barcode, if the member says that the product is medication. */
export function UGCUnavailable({ onClose }: AppModalContentProps<'UGC_UNAVAILABLE'>) {
  return (
    <View style={styles.column}>
      <Image source={unscoredItem} style={styles.image} />
      <View style={styles.text}>
        <DSTextBlock
          size="M"
          isCentered
          title={t('freemium-ugc.ugc-unavailable-modal.title')}
          body={t('freemium-ugc.ugc-unavailable-modal.body')}
        />
      </View>
      <DSButton
        size="xl"
        variant="primary"
        text={t('freemium-ugc.ugc-unavailable-modal.button-text')}
        onPress={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', padding: DSGrid[16] },
  image: { height: 80, width: 100 },
  text: { paddingBottom: DSGrid[24], paddingHorizontal: DSGrid[20], paddingTop: DSGrid[16] },
});
