import { addTexts } from '../tables';

const bloodTestTask = {
  'blood-test-task': {
    'task-descriptor-before-breakfast': 'Before breakfast',
    'task-descriptor-30-mins-after-breakfast': '30 mins after breakfast',
    'task-descriptor-1-hour-after-breakfast': '1 hour after breakfast',
    'task-descriptor-2-hours-after-breakfast': '2 hours after breakfast',
    'task-descriptor-4-hours-after-breakfast': '4 hours after breakfast',
    'task-descriptor-5-hours-after-breakfast': '5 hours after breakfast',
    'task-descriptor-6-hours-after-breakfast': '6 hours after breakfast',
    'task-descriptor-after-experiment': 'After your blood sugar experiment',
    'task-title': 'Do your blood test',
    'holding-title': 'You did your blood test',
    'holding-title-nightingale': 'You did your research blood test',
    'edit-option-1': 'Change the photo of the card',
    'edit-option-2': 'Change the barcode',
    'edit-option-3': 'Change the time',
    'edit-option-4': 'Check the amount of blood',
    'mini-title-0': 'Your blood test',
    'title-0': 'A few drops from your finger are all it takes',
    'body-0':
      'Do the test <bold>at the time shown in your diary</bold>, not before. You’ll need about 15 minutes, the blood spot card and a lancet from your kit.',
    'mini-title-1': 'Step 1',
    'title-1': 'Wash and warm your hands',
    'body-1':
      'Wash your hands with <bold>warm water</bold>, and <bold>dry them well</bold>. Warm fingers bleed more easily.',
    'mini-title-2': 'Step 2',
    'title-2': 'Press the lancet against the side of your fingertip',
    'body-2':
      'Wipe off the first drop. <bold>Let the next one grow</bold> until it’s about to drip. If you don’t bleed, warm your hand and try another finger with a new lancet.',
    'mini-title-3': 'Step 3',
    'title-3': 'Let a drop fall into each circle',
    'body-3':
      'Fill the circles <bold>to the edge</bold>, and don’t touch the card with your finger. Then press a clean tissue to your fingertip until the bleeding stops.',
    'mini-title-4': 'Step 4',
    'title-4': 'Take a photo of your card, then scan its barcode',
    'cta-log': 'Log your blood test',
    'confirm-mini-title': 'Blood test logged',
    'confirm-title': 'Well done! Let your card dry for an hour',
    'scan-bloodspot-card-mini-title': 'Your blood spot card',
    'scan-bloodspot-card-title': 'Scan the barcode on the card',
    'photograph-barcode': 'Take a photo of the barcode:\nMake sure the number underneath is clearly visible',
    'photograph-card': 'Take a photo of filled card:\nThe whole card should be in the picture',
    'confirm-card': 'Confirm photo:\nIs it clear and the whole card is in the picture?',
    'please-wait': "Please wait, we're uploading an image",
    'photo-not-changed': 'Unable to update blood spot card image',
    'barcode-photo-not-changed': 'Unable to update blood spot barcode image',
    'barcode-not-changed': 'Unable to update blood spot card barcode',
    'test-barcode-not-changed': 'Unable to update blood test barcode',
  },
} as const;

addTexts(bloodTestTask);

type Texts = typeof bloodTestTask;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
