import wrongBarcode from 'assets/images/kit-onboarding/scan-kit-wrong-barcode.png';
import wrongBox from 'assets/images/kit-onboarding/scan-kit-wrong-box.png';
import { DSButton, DSGrid, DSImage, DSText, TextLink } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import '~/translations/en/kit-onboarding';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';

import type { ScanBoxIssue } from './box-barcode';

const looks = {
  'invalid-barcode': {
    image: wrongBarcode,
    title: 'test-kit-onboarding.scan-issues.invalid-title',
    body: 'test-kit-onboarding.scan-issues.invalid-body',
  },
  'valid-barcode': {
    image: wrongBox,
    title: 'test-kit-onboarding.scan-issues.valid-title',
    body: 'test-kit-onboarding.scan-issues.valid-body',
  },
} as const;

interface Props {
  scanBoxIssue: ScanBoxIssue | undefined;
  dismissModal: () => void;
}

/** Explains why a scanned barcode isn't accepted. */
export function ScanBoxIssueModal({ scanBoxIssue, dismissModal }: Props) {
  const { height } = useWindowDimensions();
  const look = scanBoxIssue && looks[scanBoxIssue];
  return (
    <BottomModal isOpen={look !== undefined} setIsOpen={dismissModal}>
      {look ? (
        <View style={styles.content}>
          <DSImage source={look.image} resizeMode="contain" style={{ width: '100%', height: height / 4 }} />
          <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header">
            {t(look.title)}
          </DSText>
          <DSText typography="p2Light" textAlign="center">
            <TaggedText
              text={look.body}
              elements={{
                highlight: (
                  <TextLink
                    typography="p2Light"
                    onPress={() => void openIntercomChat('scan_box_screen', 'chat')}
                  />
                ),
              }}
            />
          </DSText>
          <DSButton
            variant="primary"
            size="xl"
            text={t('test-kit-onboarding.scan-issues.scan-again')}
            onPress={dismissModal}
          />
        </View>
      ) : null}
    </BottomModal>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: DSGrid[16] } });
