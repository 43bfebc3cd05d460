import { addTexts } from '../tables';

const membership = {
  membership: {
    title: 'Membership',
    'current-plan': 'Your current plan',
    duration: {
      monthly: 'Monthly membership charge',
      three_month: '3 month membership',
      four_month: '4 month membership',
      twelve_month: '12 month membership',
    },
    payment_purpose: {
      test_kit: 'Test kit',
      test_kit_installment: 'Test kit (instalment {{count}} out of 6)',
      retest: 'Gut Health Retest',
    },
    'renewal-info': 'Renews on {{date}} for {{cost}}',
    'renewal-membership-tier-info': 'Monthly payment on {{date}} for {{cost}}',
    'expires-info': 'Expires on {{date}}',
    'free-trial-info': 'Starts on {{date}} for {{cost}}/month',
    'starts-soon-info': 'Starts when we send you your test results*',
    'starts-soon-fine-print':
      '*Your membership will start when we send your test results. The exact date depends on when your results are ready, but it usually falls 4-6 weeks after you send us your samples back.',
    'starts-soon-contact-us': {
      message: 'More questions? Contact us',
      label: 'Contact us if you have any questions',
      hint: 'Click to chat to ask a team member questions',
    },
    'unpaid-error':
      "There's an issue with your latest payment. Please tap the button below to check your card details.",
    'free-trial': {
      'info-card': {
        title: 'Can I cancel during my free trial?',
        description:
          'If you cancel your membership during your free trial, you will not be charged. Once your trial is cancelled, you will not have access to the app anymore, and you won’t receive results for your gut health and blood fat tests.',
      },
    },
    'cancel-membership': {
      label: 'Cancel membership renewal',
      hint: 'Click to stop your membership from renewing',
    },
    'renew-membership': { label: 'Renew membership', hint: 'Click to renew your membership' },
    'fix-payment': { label: 'Fix payment issue', hint: 'Click to fix your payment issue' },
    benefits: {
      title: 'Your membership gives you full access to:',
      'expires-title': 'Once your membership expires, you’ll lose access to:',
      'kiv-scores': {
        title: 'Your KIV scores',
        info: 'Daily scores of 0-100',
        description:
          'We calculate your own KIV Scores for foods and meals based on your test results and our science.',
      },
      'kiv-tools': {
        title: 'Your KIV tools',
        info: 'Log foods and get inspired',
        description:
          'Build meals, discover new recipes, track progress, and learn how to combine, swap, and add foods.',
      },
    },
    faqs: {
      'subscribe-reason': {
        question: 'Why am I subscribed to a membership?',
        answer:
          'KIV has two parts: your test kit and your membership. The kit shows how your body responds to food.\n\nYour membership covers the app, which uses your results to suggest meals for you.',
      },
      'can-cancel': {
        question: 'Can I still cancel my membership?',
        answer: 'Yes. Tap “Contact us”, and we’ll help you.',
      },
      'pre-test-charges': {
        question: 'Why am I being charged before I start my tests or have my results?',
        answer:
          'So far, you’ve only paid for your test kit. Your membership starts when we send your test results, and you won’t pay for it until then.',
      },
      'membership-charge': {
        question: 'Why haven’t I been charged for my membership yet?',
        answer:
          'Your first payment was for your test kit. Your membership starts when we send your test results.',
      },
      'how-to-cancel': {
        question: 'How can I cancel my membership?',
        answer:
          'Go to <bold>Settings</bold>, then <bold>Membership</bold>, and tap “Cancel membership renewal”.',
      },
      'how-to-switch': {
        question: 'How can I switch my membership length?',
        answer: 'Tap “Contact us”, and we’ll change it for you.',
      },
    },
  },
  payments: {
    title: 'Payments',
    upcoming: 'Upcoming payments',
    history: 'Payments history',
    faqs: 'FAQs',
    'due-soon': 'Due soon*',
    'starts-soon-fine-print':
      '*Your membership will start when we send your test results. The exact date depends on when your results are ready, but it usually falls 4-6 weeks after you send us your samples back.',
    'contact-us': {
      message: 'More questions? Contact us',
      label: 'Contact us if you have any questions',
      hint: 'Click to chat to ask a team member questions',
    },
    errors: {
      'payments-error': {
        message:
          "We're having a problem displaying your payments page. Please contact us if you any questions.",
        'cta-label': 'Contact us',
        'cta-hint': 'Click to contact us',
      },
    },
  },
} as const;

addTexts(membership);

type Texts = typeof membership;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
