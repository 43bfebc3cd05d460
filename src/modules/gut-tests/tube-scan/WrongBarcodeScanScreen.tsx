import { DSButton, DSGrid, DSScreen, DSStoryInformationPage, DSTopNavigation } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { ScanErrorType, TubeKind } from '~/domain/test-programme/tube-barcodes';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import '~/translations/en/scan-tube';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { tubeScans } from './tube-scans';

interface Texts {
  title: TranslationKey;
  body: TranslationKey;
}

const somebodyElses: Texts = {
  title: 'testing-barcode-scan.failure-title.customers-swap.tube',
  body: 'testing-barcode-scan.failure-body.customers-swap',
};
const noKit: Texts = {
  title: 'testing-barcode-scan.failure-title.missing-configuration',
  body: 'testing-barcode-scan.failure-body.missing-configuration',
};

const texts: Record<TubeKind, Record<ScanErrorType, Texts>> = {
  gut_health_tube: {
    invalid_format: {
      title: 'testing-barcode-scan.failure-title.invalid-format',
      body: 'testing-barcode-scan.failure-body.invalid-format.gut-health-test',
    },
    same_person_swap: {
      title: 'testing-barcode-scan.failure-title.same-person-swap.tube',
      body: 'testing-barcode-scan.failure-body.same-person-swap.gut-health-test',
    },
    different_person_swap: somebodyElses,
    missing_configuration: noKit,
  },
  tasso_blood_tube: {
    invalid_format: {
      title: 'testing-barcode-scan.failure-title.invalid-format',
      body: 'testing-barcode-scan.failure-body.invalid-format.tasso-blood-test',
    },
    same_person_swap: somebodyElses,
    different_person_swap: somebodyElses,
    missing_configuration: noKit,
  },
};

/** Explains why the member can't use the tube. */
export function WrongBarcodeScanScreen() {
  const navigation = useAppNavigation();
  const { scanType, errorType } = useAppRoute<'WrongBarcodeScan'>().params;
  const { title, body } = texts[scanType][errorType];
  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
      overlayHeader={<DSTopNavigation colorVariant="transparent" back={navigation.goBack} />}
      enableOverlayHeaderShadow={false}
    >
      <DSStoryInformationPage
        image={tubeScans[scanType].wrongTube}
        title={t(title)}
        body={t(body)}
        bottomView={
          <View style={styles.buttons}>
            <DSButton
              variant="tertiary"
              size="xl"
              text={t('testing-barcode-scan.contact-support')}
              onPress={() => openIntercomChat(tubeScans[scanType].origin, 'chat')}
            />
            <DSButton
              variant="primary"
              size="xl"
              text={t('testing-barcode-scan.scan-barcode-again')}
              onPress={navigation.goBack}
            />
          </View>
        }
      />
    </DSScreen>
  );
}

const styles = StyleSheet.create({ buttons: { gap: DSGrid[12] } });
