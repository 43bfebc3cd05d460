import { addTexts } from '../tables';

const scanTube = {
  'scan-tube': {
    'gut-health-test': {
      'mini-title': 'Your gut health test',
      'main-title': 'Scan the barcode on your sample tube',
    },
    'blood-test': {
      'mini-title': 'Your blood test',
      'main-title': 'Scan the barcode on your blood tube',
    },
  },
  'testing-barcode-scan': {
    'scan-barcode': 'Scan barcode',
    'scan-barcode-again': 'Scan again',
    'contact-support': 'Contact us',
    instructions: {
      'blood-test': {
        'mini-title': 'Before you start',
        title: 'First, scan your blood tube',
        body: 'The tube is in your blood test box. Scan it to make sure it’s yours. Leave the collection device in its pouch for now.',
      },
      'gut-health-test': {
        'mini-title': 'Before you start',
        title: 'Let’s make sure you have the right tube',
        body: 'Take the sample tube out of your gut health kit and scan the barcode on its label. That’s how we match your results to you.',
      },
    },
    'failure-title': {
      'invalid-format': 'That’s not your tube’s barcode',
      'customers-swap': { tube: 'This isn’t the right tube' },
      'same-person-swap': { tube: 'This tube is from a different kit' },
      'missing-configuration': 'We can’t find your kit',
    },
    'failure-body': {
      'invalid-format': {
        'gut-health-test':
          'Please scan the barcode on the label of your sample tube. Its number ends in STOOL1.',
        'tasso-blood-test': 'Please scan the barcode on the label of your blood tube.',
      },
      'customers-swap':
        'If someone else at home is taking the test too, you may have mixed up your tubes. Use the one from your own box. If you typed the number, check every digit.',
      'same-person-swap': {
        'gut-health-test': 'Please use the tube that came with your latest kit.',
      },
      'missing-configuration':
        'We don’t know which tube is yours, so please don’t take your sample yet. Contact us, and we’ll sort it out.',
      'missing-configuration-short': 'We can’t find your kit. Please contact us.',
    },
  },
} as const;

addTexts(scanTube);

type Texts = typeof scanTube;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
