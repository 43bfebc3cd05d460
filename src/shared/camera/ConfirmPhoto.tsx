import { DSButton, DSGrid, DSImage, DSLinkButton, DSRotatingLoader, FadeIn, ScreenFoot } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { PickedPhoto } from '~/platform/photo-library';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

import { getDisabledStyles } from './disabled-styles';

interface Props {
  imageInfo: PickedPhoto;
  isProcessing: boolean;
  clearImage: () => void;
  onSelectedImage: (photo: PickedPhoto) => void;
}

/** Shows the photo, with buttons to use it or to take another one. */
export const ConfirmPhoto = ({ imageInfo, isProcessing, clearImage, onSelectedImage }: Props) => (
  <View style={styles.fill}>
    <DSImage source={imageInfo} resizeMode="cover" style={styles.fill} />
    <ScreenFoot>
      <FadeIn style={[styles.buttons, { paddingBottom: DSGrid[16] + useSafeAreaInsets().bottom }]}>
        <View style={getDisabledStyles(isProcessing)}>
          <DSLinkButton
            size="m"
            text={t('camera.retake')}
            color="textInverse"
            pressedColor="textTertiary"
            isDisabled={isProcessing}
            onPress={clearImage}
          />
        </View>
        {isProcessing ? (
          <View style={styles.loader}>
            <DSRotatingLoader color="textInverse" />
          </View>
        ) : (
          <DSButton
            variant="primary"
            size="xl"
            text={t('camera.confirm')}
            onPress={() => onSelectedImage(imageInfo)}
          />
        )}
      </FadeIn>
    </ScreenFoot>
  </View>
);

const styles = StyleSheet.create({
  buttons: { gap: DSGrid[8], padding: DSGrid[16] },
  fill: { flex: 1 },
  loader: { alignItems: 'center', height: DSGrid[56], justifyContent: 'center' },
});
