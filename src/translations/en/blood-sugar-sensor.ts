import { britishBloodSugarSensor } from '../en-GB/blood-sugar-sensor';
import { addTexts } from '../tables';

export const bloodSugarSensor = {
  'libre-login-details': { title: 'Reader app account' },
  'apply-blood-sugar-sensor': {
    'holding-task-title': 'Put on your blood sugar sensor',
    'edit-task-option-2-update': 'Change the time',
    'email-label': 'Email',
    'password-label': 'Password',
    copy: 'Copy',
    copied: 'Copied',
    'librelink-account-error-message':
      '<bold>We couldn’t find your reader app account.</bold> Please contact us, and we’ll send you the details.',
    'download-librelink-app': 'Get the LibreLink app',
    'download-libre3-app': 'Get the Libre 3 app',
    'librelink-app-error': 'We couldn’t find the reader app for your country',
    'cta-contact-us': 'Contact us',
    'cta-confirm': 'My sensor is on',
    'step-mini-title': 'Step {{number}}',
    'used-needle':
      '<bold>There’s a needle in the applicator.</bold> Put the cap back on, and put the applicator in a sharps container, never in the trash. Ask a pharmacist where to get a container and how to dispose of it.',
    'mini-title-1': 'Your blood sugar sensor',
    'title-1': 'See how food changes your blood sugar, day and night',
    'body-1': 'We’ll guide you step by step. There’s no rush: allow about half an hour.',
    'intro-video-progress': 'What your sensor measures',
    'tips-before-you-begin': 'Tips before you begin',
    'title-4': 'Sign in to the reader app with this account',
    'libre-1': {
      'mini-title-2': 'Before you begin',
      'title-2': 'Set up the reader app first, then put on the sensor',
      'body-2':
        'Have your <bold>sensor box</bold> and <bold>this phone</bold> handy. Leave the sensor in its pack for now.',
      'title-3': 'Get the LibreLink app',
      'body-3':
        'This reader app shows your sensor’s readings. Install it, <bold>then come back here</bold> for your login details.',
      'mini-title-5': 'A quick check',
      'title-5': 'Did you sign in with the account we gave you?',
      'body-5': 'We only get your readings if you use <bold>this account</bold>.',
      'button-5-confirm': 'Yes, I did',
      'button-5-cancel': 'No, another account',
      'mini-title-delete-app': 'Let’s fix that',
      'title-delete-app': 'Delete the LibreLink app, then install it again',
      'body-delete-app':
        'Reinstalling signs you out. <bold>Don’t start your sensor</bold> until you’re signed in to the account we gave you.',
      'cta-delete-app': 'I’ve reinstalled it',
      'title-6': 'Let the app send you alerts',
      'body-6': 'When asked, <bold>allow alerts and NFC</bold>. The app needs NFC to read the sensor.',
      'title-7': 'Find your way around the app',
      'body-7-bullet-points-1': 'Tap <bold>the X</bold> to close the tour.',
      'body-7-bullet-points-2': 'Settings and alarms are in <bold>the menu</bold>.',
      'title-8': 'Lay out what you need',
      'body-8':
        'You’ll need the <bold>sensor pack</bold>, <bold>applicator</bold> and <bold>alcohol wipe</bold>. Wash and dry your hands.',
      'title-9': 'Choose a spot on the back of your upper arm',
      'body-9-bullet-points-1': 'Use the arm you <bold>don’t sleep on</bold>.',
      'body-9-bullet-points-2': 'Avoid <bold>scars, moles and very hairy spots</bold>.',
      'body-9-bullet-points-3': 'Make sure you can <bold>reach the spot with your phone</bold>.',
      'mini-title-14': 'All done',
      'title-14': 'Well done! When did you put your sensor on?',
    },
    'libre-2-plus': {
      'title-1': 'Track your blood sugar live, day and night',
      'body-3':
        'This reader app gets your readings automatically. Install it, <bold>then come back here</bold> for your login details.',
      'body-8':
        'You’ll need the <bold>sensor pack</bold>, <bold>applicator</bold> and <bold>alcohol wipe</bold>. Turn on Bluetooth, and wash and dry your hands.',
      'title-9': 'Choose a spot on the back of your upper arm',
      'body-9-bullet-points-1': 'Use the arm you <bold>don’t sleep on</bold>.',
      'body-9-bullet-points-2': 'Avoid <bold>scars, moles and very hairy spots</bold>.',
      'body-9-bullet-points-3':
        'Once the sensor is on, keep your phone <bold>near you</bold>, even at night.',
    },
    'libre-3': {
      'mini-title-2': 'Before you begin',
      'title-2': 'Set up the reader app first, then put on the sensor',
      'body-2': 'A short video shows you how to sign in.',
      'mini-title-3': 'One account',
      'title-3': 'Use the account we gave you',
      'body-3':
        'We only get your readings if you use <bold>this account</bold>. You’ll see the details in a moment.',
      'title-4': 'Get the Libre 3 app',
      'body-4':
        'This reader app shows your sensor’s readings. Install it, <bold>then come back here</bold> for your login details.',
      'mini-title-6': 'A quick check',
      'title-6': 'Did you sign in with the account we gave you?',
      'body-6': 'A sensor only works with <bold>one account</bold>, so make sure it’s the right one.',
      'button-6-confirm': 'Yes, I did',
      'button-6-cancel': 'No, another account',
      'mini-title-delete-app': 'Let’s fix that',
      'title-delete-app': 'Delete the Libre 3 app, then install it again',
      'body-delete-app':
        'Reinstalling signs you out. <bold>Don’t start your sensor</bold> until you’re signed in to the account we gave you.',
      'cta-delete-app': 'I’ve reinstalled it',
      'title-7': 'Let the app send you alerts',
      'body-7': 'When the app asks, <bold>allow alerts, Bluetooth and NFC</bold>.',
      'title-8': 'Find your way around the app',
      'body-8-bullet-points-1': 'Tap <bold>the X</bold> to close the tour.',
      'body-8-bullet-points-2': 'Settings and alarms are in <bold>the menu</bold>.',
      'title-10-new': 'Choose a spot on the back of your upper arm',
      'body-10-new':
        'Use the arm you don’t sleep on, and avoid <bold>scars, moles and very hairy spots</bold>.',
      'title-9': 'Lay out the applicator and an alcohol wipe',
      'body-9':
        'Wash and dry your hands. <bold>Leave the cap on</bold> the applicator until we tell you to take it off.',
      'mini-title-10': 'Put it on',
      'title-10': 'Seven small steps, one at a time',
      'step-1-description': 'Take the <bold>applicator</bold> and a <bold>wipe</bold> out of the box.',
      'step-2-description': 'Choose a spot on <bold>the back of your upper arm</bold>.',
      'step-3-description': 'Clean the spot with the wipe, and <bold>let it dry</bold>.',
      'step-4-description':
        'Unscrew the cap. <bold>Don’t touch the inside</bold> of the applicator: it contains a needle.',
      'step-5-description':
        'Press the applicator <bold>firmly</bold> against your arm until you hear a click.',
      'step-6-description': 'Lift the applicator off <bold>slowly</bold>. The sensor stays on your arm.',
      'step-7-description':
        'Stick the cover over the sensor. <small>It keeps the sensor in place when you shower.</small>',
      'title-11': 'Hold the back of your phone to the sensor',
      'body-11-android':
        'Tap “Scan new sensor” in the app, then keep the phone there <bold>until it buzzes</bold>.',
      'title-12': 'Give it an hour to warm up',
      'body-12-android': 'The app shows a countdown. <bold>Keep your phone near you</bold> until it ends.',
      'mini-title-13': 'Good to know',
      'title-13': 'Shower, swim and sleep with it on',
      'body-13':
        'The leaflet in the sensor box says how deep you can swim and for how long. Take care not to snag the sensor when you change clothes.',
      'mini-title-14': 'All done',
      'title-14': 'Well done! When did you put your sensor on?',
    },
    assemble: {
      'mini-title': 'Part 1 of 3',
      title: 'Put the applicator together',
      body: 'Six short videos each show <bold>one step</bold>. Do the step, then go to the next page.',
      'step-label': 'Assemble · {{index}} of {{count}}',
    },
    apply: {
      'mini-title': 'Part 2 of 3',
      title: 'Put the sensor on your arm',
      body: 'You’ll feel <bold>some pressure</bold>, and maybe a pinch. <small>The sensor’s tiny thread sits under your skin.</small>',
      'step-label': 'Apply · {{index}} of {{count}}',
    },
    activate: {
      'mini-title': 'Part 3 of 3',
      title: 'Start the sensor with your phone',
      body: 'Scan the sensor once. After <bold>one hour</bold>, you can take your first reading.',
      'body-libre-2-plus':
        'Scan the sensor once. After <bold>one hour</bold>, you’ll automatically get a reading <bold>every minute</bold>.',
      'step-label': 'Start · {{index}} of {{count}}',
    },
  },
  'check-blood-sugar-sensor-is-working': {
    'holding-title-preview': 'Check your sensor is working',
    'mini-title-1': 'Check your sensor',
    'title-1': "Let's make sure your blood sugar sensor is working",
    'description-1': 'Open the LibreLink app, and tap the scan button.',
    'mini-title-2': 'Check your sensor',
    'title-2': 'Hold the top of your phone near the sensor',
    'description-2':
      'Hold your phone there until it buzzes. If it doesn’t, try the middle of the phone’s back instead.',
    'mini-title-3': 'Is your sensor working?',
    'title-3': 'Can you see a dot or a line forming on the screen?',
    'description-3':
      'A new sensor shows no data for the first hour. If there’s still none after that, we’ll help you.',
    'confirm-working-button': 'Yes, I can see data',
    'not-working-button': 'No, please help',
    'mini-title-4': 'Ready to go',
    'title-4-simpler': 'Your sensor will calibrate overnight',
    'description-4':
      'The first readings can be off while the sensor settles in. From tomorrow, they should be more accurate.',
    'mini-title-5': 'Real time insights',
    'title-5': 'Scan your sensor at least every 8 hours to understand how food affects your blood sugar',
    'description-5':
      'Your sensor only stores the last 8 hours of readings.\n\nScan your sensor before bed and when you get up, so there are no gaps.',
    'mini-title-6': 'Dive into your data',
    'title-6': 'What are ‘normal’ levels for your blood sugar?',
    'description-6':
      'For most people, blood sugar stays <bold>between 3.9 and 7.8 mmol/L</bold> (70 to 140 mg/dL), and <bold>rises for a while after meals</bold>.\n\n<small>Your readings are for information only. They aren’t a diagnosis.</small>',
    'mini-title-7': "We've got you covered",
    'title-7': "Don't worry if you get an alert or if your numbers are low in the first 24 hrs",
    'description-7':
      'Sensors often read low while they settle in.\n\nIf you feel shaky or faint, have something sweet right away, even if you’re fasting, and talk to your doctor. If you have diabetes, check your blood sugar with your own meter, even if you feel fine.',
    'cta-complete': 'Mark this task as complete',
    'libre-2-plus': {
      'description-3':
        'A new sensor shows no data for the first hour. Still nothing after that? Scan the sensor again. If that doesn’t help, tap “No, please help”.',
      'title-4': 'Your sensor is all set up!',
      'title-5': 'Look at the LibreLink app to understand how food affects your blood sugar',
      'description-5':
        'Your phone gets the readings automatically.\n\nKeep Bluetooth on and your phone nearby.\n\nBeen away from your phone for a while? Scan the sensor once to fill the gap.',
      'title-7': "So long as you feel okay, don't worry if you get an alert or your numbers are low",
    },
  },
  'check-blood-sugar-sensor-libre-3': {
    'mini-title-1': 'Step 1',
    'title-1': 'Let’s make sure your blood sugar sensor is working',
    'description-1': 'Open the Libre 3 app. Your sensor sends its readings there automatically.',
    'mini-title-2': 'Step 2',
    'title-2': 'Can you see a dot or a line forming on the LibreLink app?',
    'description-2': 'A new sensor shows nothing for the first hour, then a single dot.',
    'mini-title-3': 'Ready to go',
    'title-3': 'Your sensor is all set up!',
    'description-3':
      'The first readings can be off while the sensor settles in. From tomorrow, they should be more accurate.',
    'mini-title-4': 'Real time insights',
    'title-4': 'Check your Libre 3 app regularly to understand how food affects your body',
    'description-4':
      'Look at your readings before a meal, and again an hour or two later.\n\nKeep Bluetooth on and your phone nearby.',
    'mini-title-5': 'Dive into your data',
    'title-5': 'What are ‘normal’ levels for your blood sugar?',
    'description-5':
      'For most people, blood sugar stays <bold>between 3.9 and 7.8 mmol/L</bold> (70 to 140 mg/dL), and <bold>rises for a while after meals</bold>.\n\n<small>Your readings are for information only. They aren’t a diagnosis.</small>',
    'mini-title-6': 'We’ve got you covered',
    'title-6': 'Don’t worry if you get an alert or if your numbers are low in the first 24 hrs',
    'description-6':
      'Sensors often read low while they settle in.\n\nIf you feel shaky or faint, have something sweet right away, even if you’re fasting, and talk to your doctor. If you have diabetes, check your blood sugar with your own meter, even if you feel fine.',
  },
  'test-blood-sugar-sensor': {
    'holding-task-title-preview': 'Test your blood sugar sensor',
    cta: 'Yes, it works',
    'cta-error': 'No, report a problem',
  },
  'test-blood-sugar-sensor-ll': {
    'step-1': 'Step 1',
    'title-1': 'Open the LibreLink app and tap the scan button',
    'body-1-android': 'To scan, your phone needs NFC. You can turn it on in your phone’s settings.',
    'step-2': 'Step 2',
    'title-2': 'Hold the back of your phone to the sensor',
    'body-2': 'Hold still until your phone buzzes.',
    'step-3': 'Step 3',
    'title-3': 'Is there a reading on the screen?',
    'body-3': 'You should see a number and a line showing the last few hours.',
  },
  'test-blood-sugar-sensor-libre-2-plus': {
    'step-1': 'A quick look',
    'title-1': 'Open the LibreLink app. Is there a reading?',
    'body-1': 'You should see a number and a line showing the last few hours.',
  },
  'test-blood-sugar-sensor-l3': {
    'mini-title': 'A quick look',
    title: 'Open the Libre 3 app. Is there a reading?',
    body: 'You should see a number and a line showing the last few hours.',
  },
  'remove-blood-sugar-sensor': {
    goodbye: 'Time to say goodbye',
    'remove-title': 'Removing your blood sugar sensor is simple',
    'remove-body':
      'Your sensor has done its job. It only takes a minute to remove.\n\nA little baby oil or warm water loosens the adhesive.',
    'step-1': 'Step 1',
    'step-1-title': 'First, remove the bandage that covers your sensor',
    'step-2': 'Step 2',
    'step-2-title': 'Then pull up the edge of the adhesive & slowly peel away the sensor in one motion',
    'step-3': 'Step 3',
    'step-3-title': 'If it’s wet then dry the surface of the sensor with a clean, dry tissue',
    'step-4': 'Step 4',
    'LL-title': 'We already have the data from your sensor',
    'LL-body':
      'Your sensor contains a battery and a thread that was under your skin. Ask a pharmacist how to dispose of it.',
  },
} as const;

addTexts(bloodSugarSensor, britishBloodSugarSensor);

type Texts = typeof bloodSugarSensor;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
