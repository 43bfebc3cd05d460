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
  /** Resolves to an error message if the barcode isn't accepted. */
  submitBarcode: (typed: string) => Promise<string | undefined>;
  /** Tells the support chat on which screen the member opened it. */
  origin: string;
}

/**
 * Returns the part of a barcode before the dash. The app adds the rest itself, but some members type it as
 * well.
 */
export const getNumberBeforeDash = (typed: string) => typed.split('-')[0]!;

/** Lets members type a barcode that the camera can't read. */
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
            // Removes spaces, because long numbers are printed in groups.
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
