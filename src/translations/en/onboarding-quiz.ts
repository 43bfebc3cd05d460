import { britishOnboardingQuiz } from '../en-GB/onboarding-quiz';
import { addTexts } from '../tables';

/** The questions after the first meal, and what Lumo says to each answer. */
export const onboardingQuiz = {
  'onboarding-question': {
    'sleep-question': {
      title: 'How have you been sleeping lately?',
      cta: 'Continue',
      options: { struggle: 'I struggle', ok: 'It’s OK', solid: 'Pretty solid' },
    },
    'energy-question': {
      title: 'Do you run out of energy during the day?',
      cta: 'Continue',
      options: { yes: 'Yes, most days', sometimes: 'Sometimes', nope: 'Nope, I feel energized' },
    },
    'sleep-energy-response': {
      'title-1': 'Mindful eating can help you <italic>feel great</italic>, day and night',
      'title-2': 'Love it! Mindful eating helps you <italic>keep feeling great</italic>',
      cta: 'Continue',
    },
    'ready-to-make-changes-question': {
      title: 'Ready to make some changes?',
      cta: 'Continue',
      options: { ready: 'I’m ready', curious: 'I’m curious', 'not-ready': 'Not just yet' },
    },
    'ready-to-make-changes-response': {
      'title-1': 'Yes! I’ll bring the <italic>personalized tips</italic>',
      'title-2': 'Being curious is <italic>a great start</italic>',
      'title-3': 'No rush. You snap, <italic>I analyze</italic>.',
      cta: 'What will I get?',
    },
    'gut-health-importance-question': {
      title: 'How much do you think about your gut health?',
      cta: 'Continue',
      options: {
        'dont-know-much': 'I don’t know much about it',
        'keep-in-mind': 'I keep it in mind',
        'top-priority': 'It’s a top priority',
      },
    },
    'gut-health-response': {
      'title-1': 'Then I’ll show you <italic>what we like to eat</italic> down here',
      'title-2': 'We <italic>feel the love</italic> down here!',
      'title-3': 'You’re my favorite! I’ll show you the meals <italic>we love most</italic>.',
      cta: 'Continue',
    },
    'food-choices-confidence-question': {
      title: 'How confident are you in your food choices?',
      cta: 'Continue',
      options: {
        'not-confident': 'Not confident',
        unsure: 'Unsure',
        'somewhat-confident': 'Somewhat confident',
        'pretty-confident': 'Pretty confident',
        'very-confident': 'Very confident',
      },
    },
    'food-choices-confidence-response': {
      'title-1': 'You’ll feel <italic>more confident</italic> with every meal you snap',
      'title-2': 'A good start. I’ll help with <italic>tricky choices</italic>.',
      'title-3': 'Great! Let’s see how your <italic>favorite meals</italic> score.',
      cta: 'Continue',
    },
    'worried-processed-food-question': {
      title: 'Do processed foods worry you?',
      cta: 'Continue',
      options: { 'very-concerned': 'Yes, a lot', avoid: 'I try to avoid them', 'not-much': 'Not much' },
    },
    'worried-processed-food-response': {
      'title-1': 'I get it. Labels can be <italic>hard to read</italic>.',
      'title-2': 'Tricky! Some foods <italic>look healthier</italic> than they are',
      'title-3': 'Fair enough. Some foods might <italic>surprise you</italic>.',
      cta: 'Show me how KIV helps',
    },
    'plant-variety-question': {
      title: 'How many different plants do you eat in a week?',
      cta: 'Continue',
      options: {
        'fewer-than-10': 'Fewer than 10',
        'ten-to-twenty': '10 to 20',
        'twenty-to-thirty': '20 to 30',
        'over-thirty': 'More than 30',
        unsure: 'I’m not sure',
      },
    },
    'plant-variety-response': {
      'title-1': 'Then there’s <italic>a lot to discover</italic>. Start with one new plant this week.',
      'title-2': 'Nice mix! You’re <italic>on your way</italic> to 30.',
      'title-3': 'Wow! It’s <italic>a party</italic> down here.',
      'title-4': 'No problem! <italic>I’ll keep count</italic> for you.',
      'cta-1': 'Continue',
      'cta-2': 'Sounds good',
      'cta-3': 'Keep it up',
      'cta-4': 'Start tracking my plants',
    },
    'rewires-brain-question': {
      title: 'Your gut and your brain <italic>talk to each other</italic> all day long',
      cta: 'Continue',
      options: { 'mind-blown': 'Mind blown', 'didnt-know': 'I didn’t know that', cool: 'Pretty cool' },
    },
    'rewires-brain-response': { title: 'Ready to start <italic>tomorrow</italic>?', cta: "I'm in" },
    'meal-commitment-question': {
      title: 'How many meals will you eat mindfully <italic>tomorrow</italic>?',
      cta: 'Commit to my goal',
      options: {
        most: { title: 'Most meals', subtext: 'Amazing!', celebration: 'That’s how habits are made!' },
        some: { title: 'Some meals', subtext: 'Great', celebration: 'You’re off to a great start!' },
        one: { title: 'One meal', subtext: 'Good', celebration: 'One is all it takes to begin!' },
      },
    },
    'meal-commitment-response': {
      'title-1':
        'Awesome!\n\nYou’ll feel the benefits <italic>faster</italic> and get smarter, more personalized advice.',
      'title-2': 'Great!\n\nEach meal teaches us <italic>something new</italic>.',
      'title-3': 'Lovely!\n\nYour new habit begins with <italic>one mindful meal</italic>.',
      'cta-1': 'Continue',
      'cta-2': 'Remind me tomorrow',
    },
    'healthy-eating-barriers-question': {
      title: 'What gets in the way of eating well?',
      cta: 'Continue',
      options: {
        forget: 'I forget',
        motivation: 'I lose motivation',
        busy: 'I’m too busy',
        other: 'Something else',
      },
    },
    'healthy-eating-barriers-response': {
      'title-1': 'See food, <italic>snap food</italic>. Soon it’ll be second nature.',
      'title-2': 'Your <italic>streak</italic> will help you keep going',
      'title-3': 'A snap takes <italic>three seconds</italic>. I’ll do the rest.',
      'title-4': 'Whatever it is, we’ll take it <italic>one meal at a time</italic>',
      cta: 'Build my habit',
    },
  },
  'freemium-post-core-loop-onboarding': {
    'regular-mindful-eating': {
      title: 'One mindful meal is nice. <italic>Many</italic> make a difference.',
      cta: 'Continue',
    },
    'build-habit': { title: 'Let’s build the habit <italic>together</italic>', cta: "I'm ready" },
    'personalise-journey': {
      title: 'A few quick questions to <italic>personalize</italic> your journey',
      cta: "Let's do it",
    },
    'what-is-recharge-score': {
      title: 'Your <italic>Recharge Score</italic> shows how yesterday’s meals set you up for today',
      cta: 'Got it — I’ll snap what I eat',
    },
    'scan-barcodes-with-kiv-app': {
      title: 'Scan a barcode to see <italic>how processed</italic> a food is',
      cta: 'Continue',
    },
    'processed-food-advice': {
      title: 'No need to give up anything. <italic>Small swaps</italic> add up.',
      cta: 'Sounds good',
    },
    'plant-variety': {
      'did-you-know': {
        title: 'Did you know? We love <italic>30 different plants</italic> a week.',
        cta: 'Tell me more',
      },
      'plant-count': {
        title: 'Nuts, beans, even spices: <italic>it all counts</italic>',
        cta: 'Check my plant count',
      },
    },
    'streak-commitment': {
      title: 'What’s your <italic>streak</italic> goal?',
      cta: "I'm committed",
      'n-days': '{{count}} days',
      subtext: {
        three_days: 'Aware',
        seven_days: 'Consistent',
        fourteen_days: 'Energised',
        twenty_one_days: 'Thriving',
      },
      'celebration-text': {
        default: 'Streak goals help you stay motivated',
        three_days: '<bold>3 days</bold> is a good first step',
        seven_days: '<bold>7 days</bold>: a whole week!',
        fourteen_days: '<bold>14 days</bold>: two weekends included',
        twenty_one_days: '<bold>21 days</bold>: three whole weeks!',
      },
    },
    'streak-commitment-response': {
      title: 'It’s a deal! I’ll <italic>cheer you on</italic> every day.',
      cta: 'Continue',
    },
    'recharge-score': {
      title: 'Capture today’s meals to unlock your first <italic>Recharge Score</italic>',
      cta: "I'm ready",
    },
    'recharge-countdown': { text: 'Unlock in <bold>{{time}}hr</bold>' },
  },
} as const;

addTexts(onboardingQuiz, britishOnboardingQuiz);

type Texts = typeof onboardingQuiz;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
