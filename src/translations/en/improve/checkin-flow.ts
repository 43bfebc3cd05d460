/** Texts of the weekly check-in, in which a coach reviews last week and helps to plan the next one. */
export const checkinFlow = {
  coach: 'Coach',
  next: 'Next',
  confirm: 'Confirm',
  'accessibility-hint-yes': 'Yes',
  'accessibility-hint-no': 'No',
  'already-checked-in': "You've already checked in this week",
  'before-results': 'Your check-ins start once your results are in',
  'error-loading-checkin': 'Sorry, there was an error preparing your check-in',
  'welcome-page': {
    cta: "View last week's highlights",
    body: "Hey {{name}}, let's start by reviewing what happened last week",
    'body-first-week-after-results':
      "Hey {{name}}, let's start by reviewing your diet during the testing phase",
    'subtitle-first-week-after-results':
      'We used your logged meals during the testing phase and diet questionnaire to uncover how your normal diet impacts your body.',
  },
  'last-focus-page': {
    title: "Last week's focus",
    'coach-title': 'How did you do on your focus areas from last week?',
    'coach-subtitle': 'Please mark the ones you completed',
    'footer-text': 'Did you try this suggestion?',
  },
  'diet-assessment-page': {
    title: 'Your Diet Assessment',
    'initial-diet-score': 'Initial KIV Diet Score',
    'during-testing': 'During testing phase',
    'coach-title-bad':
      "Your initial diet score is {{score}}. This might be lower than you were hoping. Don't worry, we'll help you improve it.",
    'coach-title-good':
      'Your initial diet score is {{score}}. That’s a good start. We’ll help you climb up even further!',
    'coach-title-excellent':
      'Your initial diet score is {{score}}. Well done! You’re already including lots of high-scoring foods in your diet. ',
    'coach-subtitle':
      'This score represents your average diet quality in the months before you started KIV. Your overall diet quality is what affects your long-term health.',
  },
  'last-insights-page': {
    title: "Last week's diet",
    'coach-title': 'Last week, your score was {{baseline}} and your target was {{target}}',
    'coach-title-no-previous-target': 'Last week, your score was {{baseline}}',
    'coach-subtitle-normal': "Here's what went well and what could be improved.",
    'coach-title-no-logged-meals':
      'Looks like you didn’t log any meals so we don’t have insights to show you',
    'coach-subtitle-no-logged-meals':
      'To get the best advice and new insights every week, keep logging regularly.',
  },
  'focus-page': { body: 'Now let’s pick your focus for the week ahead' },
  'set-diet-score-page': {
    title: 'Set your Diet Score Target',
    body: 'What score would you like to set for this week?',
    subtitle: 'This helps us tailor our suggestions to you',
    'set-target': 'Set your target',
    'weekly-target': 'Weekly Diet Score',
    'initial-diet-score': 'Initial Diet Score: {{score}}',
    'last-week-score': 'Last week: {{score}}',
    'last-week-no-score': 'No meals logged last week',
    'pick-option': 'Pick an option',
    'no-score-target-selected': 'Please select your commitment level for next week',
  },
  'set-focus-page': {
    title: 'Select your focus areas',
    'coach-title': 'Here are suggestions of what to focus on this week.',
    'coach-subtitle': 'Choose which one you want to add to your weekly focus',
    'suggestion-card-question': 'Add to this weeks focus?',
    'no-selected-focus-alert': {
      title: "You haven't added any of our suggestions to your focus",
      subtitle: 'Are you sure you want to proceed without them?',
      review: 'Review',
      proceed: 'Proceed',
    },
  },
  'confirm-focus-page': {
    title: 'Confirm you focus areas',
    'coach-title': 'You selected {{count}} suggestion to focus on this week.',
    'coach-title-plural': 'You selected {{count}} suggestions to focus on this week.',
    'edit-focus-areas': 'Edit focus areas',
  },
  'next-steps': {
    'tagline-first': 'Nice work! This is your 1st ever check-in',
    'tagline-next': 'This is your {{number}} check in. Great work.',
    'tagline-last': '{{number}} total check-ins. Keep it up!',
    title: "Let's plan this week's meals to help you hit your target",
    subtitle: 'Find, plan and shop delicious KIV-friendly recipes.',
    'cta-1': 'Maybe later',
    'cta-2': 'Plan now',
    modal: {
      title: 'You can find meal planning in the Foods tab anytime',
      body: 'Planning meals helps you to stay in control of what you eat, shop food more easily and achieve your weekly goals.',
      'cta-1': 'See it now',
      'cta-2': 'Got it',
    },
  },
} as const;
