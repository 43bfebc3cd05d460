import { DSButton, DSGrid, DSRadioButtonGroup, DSTextBlock } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import '~/translations/en/barcode-scan';
import { t } from '~/translations/i18n';

import { useTrackScan } from './use-track-scan';

/**
 * Asks what kind of product was scanned. Unless it is medication, the member can add it to the food database.
 */
export function CoreLoopBarcodeFailed({
  barcode,
  barcodeType,
  onPress,
}: AppModalContentProps<'CORE_LOOP_BARCODE_FAILED'>) {
  useTrackScan({ status: 'failure', barcodeType, barcodeId: barcode });
  const { openModal } = useAppModal();
  const [answer, setAnswer] = useState<string>();
  const medication = t('core-loop-barcode-failed.radio-button-medication');
  const answers = [
    t('core-loop-barcode-failed.radio-button-food-and-drink'),
    t('core-loop-barcode-failed.radio-button-meal-replacement'),
    t('core-loop-barcode-failed.radio-button-supplements'),
    medication,
  ];

  const submit = () => {
    if (!answer) return;
    onPress();
    openModal(
      answer === medication ? { type: 'UGC_UNAVAILABLE' } : { type: 'UGC_INTRO', modalContent: { barcode } },
    );
  };

  return (
    <View style={styles.column}>
      <DSTextBlock
        size="M"
        isCentered
        title={t('core-loop-barcode-failed.title')}
        body={t('core-loop-barcode-failed.subtitle')}
      />
      <DSRadioButtonGroup
        size="L"
        options={answers.map((value) => ({ value }))}
        selectedValue={answer}
        onChange={setAnswer}
      />
      <DSButton
        size="xl"
        variant="primary"
        text={t('core-loop-barcode-failed.submit-button-text')}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: DSGrid[16], padding: DSGrid[16] } });
