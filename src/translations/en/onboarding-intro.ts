import { britishOnboardingIntro } from '../en-GB/onboarding-intro';
import { addTexts } from '../tables';

/** The story before the first meal, with its questions and consents. */
export const onboardingIntro = {
  'onboarding-treatment-screen': {
    'continue-cta': 'Continue',
    'progress-accessibility-label': 'Progress',
    'intro-text-1': 'KIV is built on <italic>nutrition science</italic>',
    'intro-text-2': 'Small things <italic>make a difference</italic>',
    'intro-text-3': 'Hi, I’m <italic>Lumo</italic>!\nI’ll show you around.',
    'intro-text-4': 'I’m one of your <italic>friendly gut bacteria</italic>',
    'intro-text-5': 'There are <italic>trillions of us</italic>, and we help shape your health',
    'intro-text-6': 'What you eat <italic>feeds me</italic> too',
    'intro-text-7': '<italic>{{value}}</italic> starts with a powerful daily habit: Mindful Eating.',
    'intro-text-8': '<italic>Snap your meal</italic> before your first bite',
    'intro-text-8-subtext': 'Step 1',
    'intro-text-9': 'Discover <italic>what’s in it</italic>',
    'intro-text-9-subtext': 'Step 2',
    'intro-text-10': 'I’ll help you make <italic>simple changes</italic>',
    'intro-text-10-subtext': 'Step 3',
  },
  'app-intro-screen': {
    goals: { title: "I can help you better if I know what you're trying to achieve..." },
    'goals-v2': {
      improve: 'Improve my health',
      energize: 'Feel more energized',
      discover: "Discover what's in my food",
      'gut-health': 'Improve my gut health',
    },
    'intro-text-7-improve': 'Improving your health',
    'intro-text-7-understand': "Understanding what's in your food",
    'intro-text-7-energize': 'Feeling more energized',
    'intro-text-7-gut-health': 'Supporting your gut health',
    demographics: {
      age: {
        title: 'How old are you?',
        cta: 'Continue',
        'option-1-title': '19 or younger',
        'option-2-title': '20-29',
        'option-3-title': '30-39',
        'option-4-title': '40-49',
        'option-5-title': '50-59',
        'option-6-title': '60-69',
        'option-7-title': '70 or older',
      },
      sex: {
        title: 'What sex were you assigned at birth?',
        cta: 'Continue',
        female: 'Female',
        male: 'Male',
      },
      referral: {
        title: 'How did you hear about KIV?',
        cta: 'Continue',
        'option-1-title': 'App store',
        'option-2-title': 'KIV’s podcast',
        'option-3-title': 'Bought a KIV test kit',
        'option-4-title': 'Instagram / Facebook',
        'option-5-title': 'Friends / Family',
        'option-6-title': 'From an influencer / celebrity',
        'option-7-title': 'TikTok',
        'option-8-title': 'Online search (Google, etc.)',
        'option-9-title': 'News or magazine article',
        'option-10-title': 'TV / Radio',
        'option-11-title': 'YouTube',
        'option-12-title': 'Other podcasts',
        'option-13-title': 'Other',
      },
    },
  },
  'data-consent-screen': {
    title: 'Privacy first',
    'body-intro': 'I agree to:',
    tos: '<highlight>Terms of Service</highlight>',
    'privacy-policy': 'KIV using my diet and health data to provide me the service',
    'product-improvement': 'KIV using my diet and health data to improve the service (Optional)',
    footer:
      'Learn more about our <highlight>privacy policy</highlight>. You can withdraw consent at any time. ',
    'cta-accept-all': 'Accept all',
    cta: 'Continue',
    'accessibility-hint': 'Continue to the next screen',
    'toggle-accessibility-hint': 'Toggle to {{value}} consent',
    enable: 'enable',
    disable: 'disable',
    'accessibility-label-tos': 'Terms of Service consent',
    'accessibility-label-pp': 'Privacy policy consent',
    'accessibility-label-product-improvement': 'Product improvement consent',
  },
} as const;

addTexts(onboardingIntro, britishOnboardingIntro);

type Texts = typeof onboardingIntro;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
