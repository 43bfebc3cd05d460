import doResearchBloodTest3 from 'assets/images/tasks/task/do-research-blood-test/research_blood_test_3.png';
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
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openIntercomChat } from '~/shared/support/kiv-intercom';
import '~/translations/en/blood-tests';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { NIGHTINGALE_BARCODE } from './sample-barcode';

interface Props {
  /** Shown under a code that no tube can have. */
  wrongBarcode: string;
  onBarcode: (barcode: string) => void | Promise<void>;
}

/** For a barcode that the camera can't read. */
export function TypeSampleBarcode({ wrongBarcode, onBarcode }: Props) {
  const navigation = useAppNavigation();
  const [barcode, setBarcode] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const submit = () => {
    if (NIGHTINGALE_BARCODE.test(barcode)) return onBarcode(barcode);
    setIsWrong(true);
  };
  return (
    <DSScreen
      stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} />}
      stickyFooter={
        <View style={styles.foot}>
          <DSLinkButton
            size="s"
            text={t('blood-test-research.barcode-scanner.missing-barcode')}
            onPress={() => openIntercomChat('scan_nightingale_blood_test_barcode', 'chat')}
          />
          <DSButton
            variant="primary"
            size="xl"
            text={t('blood-test-research.barcode-scanner.submit-barcode')}
            onPress={submit}
          />
        </View>
      }
    >
      <View style={styles.body}>
        <DSImage source={doResearchBloodTest3} resizeMode="contain" style={styles.image} />
        <DSText typography="p2Light" textAlign="center">
          {t('blood-test-research.barcode-scanner.enter-barcode')}
        </DSText>
        <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header">
          {t('blood-test-research.barcode-scanner.enter-digits')}
        </DSText>
        <DSTextInput
          inputMode="numeric"
          iconName="Scan"
          placeholder={t('blood-test-research.barcode-scanner.barcode')}
          rightButtonType="clear"
          contextEnabled
          error={isWrong}
          errorMessage={isWrong ? wrongBarcode : undefined}
          onChangeText={(text) => {
            setBarcode(text);
            setIsWrong(false);
          }}
        />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  body: { gap: DSGrid[16] },
  foot: { gap: DSGrid[16], paddingVertical: DSGrid[24] },
  image: { aspectRatio: 343 / 232, width: '100%' },
});
