import type { Barcode } from '~/platform/barcode-reader/barcode';
import { promptForText, showAlert } from '~/platform/dialogs';

const samples = [
  ['Valid Multiple Results', '0295120000003', 'ean-13'],
  ['Valid Single Result - Scored', '012345678905', 'upc-a'],
  ['Valid Single Result - Unscored', '5013665115311', 'upc-a'],
  ['Invalid Barcode - Not in DB', '1234567890123', 'ean-13'],
  ['Invalid Barcode - Invalid Format', '2222', 'ean-13'],
] as const;

/** Asks which barcode to simulate. Only used in end-to-end tests. */
export function onPressFakeScan(onScan: (barcode: Barcode) => void) {
  const typeBarcode = () =>
    promptForText('Enter barcode', (text) => {
      if (text) onScan({ data: text, type: 'ean-13' });
    });
  showAlert({
    title: 'Select a barcode type',
    buttons: [
      ...samples.map(([text, data, type]) => ({ text, onPress: () => onScan({ data, type }) })),
      { text: 'Custom Barcode', onPress: typeBarcode },
      { text: 'Cancel' },
    ],
  });
}
