import { addTexts } from '../tables';

const typeBarcode = {
  'type-barcode': {
    'first-part': 'Enter the first part of your barcode',
    'numbers-before-dash': 'Type the numbers that appear before the dash',
    'from-sticker': 'From your barcode sticker',
    'number-on-sticker': 'Type the number on the barcode sticker',
    barcode: 'Barcode',
    'need-help': 'Need help?',
    submit: 'Submit barcode',
    'not-your-tube': "The numbers don't match your tube's label",
    'not-your-box': "The numbers don't match your box's label",
  },
} as const;

addTexts(typeBarcode);

type Texts = typeof typeBarcode;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
