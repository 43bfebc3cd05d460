import {
  DSButton,
  DSGrid,
  DSImage,
  DSLinkButton,
  DSScreen,
  DSText,
  DSTextInput,
  DSTopNavigation,
} from 'design-system';
import { usePictureLimit } from 'design-system/blocks/media/use-picture-limit';
import { useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { openIntercomChat } from '~/shared/support/kiv-intercom';
import '~/translations/en/type-barcode';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

interface Props {
  title: string;
  miniTitle: string;
  imageSource: ImageSourcePropType;
  /** Gives what is wrong with the barcode, if it leads nowhere. */
  submitBarcode: (typed: string) => Promise<string | undefined>;
  /** Where the support chat is told that the member comes from. */
  origin: string;
}

/** Of a barcode whose end the app adds itself. Some type it all the same. */
export const getNumberBeforeDash = (typed: string) => typed.split('-')[0]!;

/** For a barcode that the camera can't read. */
export function CantScanBarcodeScreen({ title, miniTitle, imageSource, submitBarcode, origin }: Props) {
  const navigation = useAppNavigation();
  const [typed, setTyped] = useState('');
  const [errorMessage, setErrorMessage] = useState<string>();
  return (
    <DSScreen
      stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} />}
      stickyFooter={
        <View style={styles.buttons}>
          <DSLinkButton
            size="s"
            text={t('type-barcode.need-help')}
            onPress={() => openIntercomChat(origin, 'chat')}
          />
          <DSButton
            variant="primary"
            size="xl"
            text={t('type-barcode.submit')}
            // Long numbers are printed in groups.
            onPress={async () => setErrorMessage(await submitBarcode(typed.replace(/\s/g, '')))}
          />
        </View>
      }
    >
      <DSImage source={imageSource} resizeMode="contain" style={[styles.picture, usePictureLimit()]} />
      <View style={styles.texts}>
        <DSText typography="p2Light" textAlign="center">
          {miniTitle}
        </DSText>
        <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header">
          {title}
        </DSText>
      </View>
      <DSTextInput
        inputMode="numeric"
        iconName="Scan"
        placeholder={t('type-barcode.barcode')}
        value={typed}
        error={errorMessage !== undefined}
        errorMessage={errorMessage}
        contextMessage={errorMessage}
        contextEnabled
        rightButtonType="clear"
        onChangeText={(text) => {
          setErrorMessage(undefined);
          setTyped(text);
        }}
      />
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: DSGrid[24] },
  picture: { aspectRatio: 343 / 232, width: '100%' },
  texts: { gap: DSGrid[8], paddingVertical: DSGrid[24] },
});
