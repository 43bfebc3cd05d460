import type { ProgramChallengeEntityFactor } from '~/domain/programs/program-types';

/** The goal of a challenge: a number of items, or one item on each of several days. */
export interface ChallengeRule {
  action: 'LOG' | 'SAVE' | 'SCAN';
  of: 'MEAL' | 'RECIPE' | 'FOOD';
  with?: ProgramChallengeEntityFactor;
  /** Minimum for `with`: a number of plants, grams of fibre, or a score. */
  atLeast?: number;
  items?: number;
  days?: number;
}

/**
 * A page of a lesson. Without a picture or film, the app shows the text as a quote from our nutrition team.
 * `source` must be a publication that members can look up.
 */
export interface LearnPage {
  title: string;
  text: string;
  /** A file in assets/images. */
  picture?: string;
  isPictureBelow?: true;
  /** Name of a film in `storyVideos`. */
  film?: string;
  source?: string;
}

interface TaskBase {
  id: string;
  title: string;
  minutes: number;
  picture: string;
  about: string;
}

export type Task = TaskBase &
  (
    | { type: 'LEARN'; pages: LearnPage[]; takeaways: string[] }
    | { type: 'CHALLENGE'; rule: ChallengeRule; button: string }
    | { type: 'REFLECT' }
    /** `playback` is the type of the participant event that ends the task. */
    | { type: 'RESULT'; playback: string }
  );

export interface Level {
  id: string;
  title: string;
  about: string;
  farewell: string;
  tasks: Task[];
}

/** A course of levels, which members go through one task after the other. */
export interface Program {
  id: string;
  internalId: string;
  version: string;
  title: string;
  about: string;
  /** Name of the introductory film in `storyVideos`. */
  film: string;
  picture: string;
  topics: { title: string; text: string; picture: string }[];
  goals: { title: string; text: string; picture: string }[];
  levels: Level[];
}

export const programs: readonly Program[] = [
  {
    id: 'foundations-3-8',
    internalId: 'kiv_foundations',
    version: '3.8',
    title: 'Foundations',
    about: 'Turn your results into habits, one small step at a time.',
    film: 'programme_foundations',
    picture: 'lessons/your-scores.webp',
    topics: [
      {
        title: 'Your scores',
        text: 'What they tell you, and what they don’t.',
        picture: 'lessons/compass.webp',
      },
      { title: 'More plants', text: 'Easy ways to add variety.', picture: 'food/broccoli.webp' },
      {
        title: 'Steady energy',
        text: 'Combine foods to keep you going for longer.',
        picture: 'food/oats.webp',
      },
    ],
    goals: [
      { title: 'Know your foods', text: 'Find out what’s good for you.', picture: 'food/salad.webp' },
      {
        title: 'Eat without strict rules',
        text: 'Add good foods instead of banning others.',
        picture: 'food/avocado.webp',
      },
    ],
    levels: [
      {
        id: 'foundations-1',
        title: 'Get to know your scores',
        about: 'Learn to read your scores, and log your first meals.',
        farewell: 'Now you can read your scores. Everything else builds on that.',
        tasks: [
          {
            id: 'foundations-1-scores',
            type: 'LEARN',
            title: 'What your scores mean',
            minutes: 3,
            picture: 'lessons/compass.webp',
            about: 'Find out what the number next to your food means.',
            pages: [
              {
                title: 'From 0 to 100',
                text: 'Most foods have a score based on your own results. Enjoy high-scoring foods freely, and low-scoring ones now and then.',
                picture: 'food/apple.webp',
              },
              {
                title: 'Low scores are fine too',
                text: 'A low score doesn’t mean never. What counts is how often you eat the food, and what you eat it with.',
                picture: 'food/chocolate.webp',
                isPictureBelow: true,
              },
              {
                title: 'Meals and your blood sugar',
                text: 'What a meal does to your blood sugar.',
                film: 'kiv_test_kit_blood_sugar_biology',
              },
              {
                title: 'One question to remember',
                text: 'Don’t ask whether a food is good or bad. Ask what you can add to it.',
              },
            ],
            takeaways: [
              'Scores run from 0 to 100',
              'Low-scoring foods are fine now and then',
              'Combining foods can raise a meal’s score',
            ],
          },
          {
            id: 'foundations-1-log',
            type: 'CHALLENGE',
            title: 'Log your meals for a week',
            minutes: 5,
            picture: 'lessons/three-meals.webp',
            about: 'Log what you really eat on seven different days. There’s no need to change anything yet.',
            rule: { action: 'LOG', of: 'MEAL', days: 7 },
            button: 'Log a meal',
          },
          {
            id: 'foundations-1-reflect',
            type: 'REFLECT',
            title: 'Look back at your week',
            minutes: 2,
            picture: 'lessons/look-back.webp',
            about: 'A few questions about your week.',
          },
        ],
      },
      {
        id: 'foundations-2',
        title: 'Add more plants',
        about: 'Different plants feed different kinds of good gut bacteria.',
        farewell: 'Your gut has made some new friends. Keep up the variety.',
        tasks: [
          {
            id: 'foundations-2-plants',
            type: 'LEARN',
            title: 'Thirty plants a week',
            minutes: 3,
            picture: 'lessons/many-plants.webp',
            about: 'Why variety matters more than quantity.',
            pages: [
              {
                title: 'More than vegetables',
                text: 'Beans, nuts, seeds, whole grains, herbs and spices are plants too. You probably have more of them at home than you think.',
                picture: 'food/mixed-nuts.webp',
              },
              {
                title: 'Every spoonful counts',
                text: 'A handful of herbs or a spoonful of seeds is enough to count as one more plant.',
                picture: 'food/herbs.webp',
              },
            ],
            takeaways: [
              'Aim for thirty plants a week',
              'Small amounts count',
              'Frozen and tinned plants count too',
            ],
          },
          {
            id: 'foundations-2-log',
            type: 'CHALLENGE',
            title: 'Four plants in a meal',
            minutes: 10,
            picture: 'lessons/four-plants.webp',
            about: 'On seven different days, log a meal with at least four different plants.',
            rule: { action: 'LOG', of: 'MEAL', with: 'PLANT', atLeast: 4, days: 7 },
            button: 'Log a meal',
          },
          {
            id: 'foundations-2-recipe',
            type: 'CHALLENGE',
            title: 'Save a colourful recipe',
            minutes: 5,
            picture: 'lessons/rainbow.webp',
            about: 'Find a recipe you’d like to cook this week, and save it.',
            rule: { action: 'SAVE', of: 'RECIPE', items: 1 },
            button: 'Find a recipe',
          },
        ],
      },
      {
        id: 'foundations-3',
        title: 'Make it yours',
        about: 'Find easy swaps, and keep the ones that work.',
        farewell: 'You’ve built habits you can rely on, even in busy weeks.',
        tasks: [
          {
            id: 'foundations-3-swaps',
            type: 'LEARN',
            title: 'Swaps you’ll hardly notice',
            minutes: 3,
            picture: 'lessons/swaps.webp',
            about: 'Start with the foods you care about least.',
            pages: [
              {
                title: 'Start with the boring foods',
                text: 'The bread you hardly notice and the cereal you eat half asleep are the easiest to swap.',
                picture: 'food/bread.webp',
              },
            ],
            takeaways: ['Swap what you won’t miss', 'Keep what you love', 'One swap at a time'],
          },
          {
            id: 'foundations-3-scan',
            type: 'CHALLENGE',
            title: 'Scan two foods at home',
            minutes: 5,
            picture: 'lessons/two-packs.webp',
            about: 'Take two foods from your cupboard and see how they score.',
            rule: { action: 'SCAN', of: 'FOOD', items: 2 },
            button: 'Scan a barcode',
          },
          {
            id: 'foundations-3-reflect',
            type: 'REFLECT',
            title: 'Look back once more',
            minutes: 2,
            picture: 'lessons/look-back.webp',
            about: 'A few questions about your week.',
          },
        ],
      },
    ],
  },
  {
    id: 'happy-gut-1-2',
    internalId: 'kiv_happy_gut',
    version: '1.2',
    title: 'A happier gut',
    about: 'Two weeks of food that feeds your gut bacteria.',
    film: 'programme_happy_gut',
    picture: 'lessons/ferments.webp',
    topics: [
      {
        title: 'Fermented food',
        text: 'Living food, and how to learn to like it.',
        picture: 'food/sauerkraut.webp',
      },
      { title: 'Fibre', text: 'What your gut bacteria eat.', picture: 'food/lentils.webp' },
    ],
    goals: [
      { title: 'A calmer gut', text: 'Go slowly, and give your gut time.', picture: 'food/porridge.webp' },
    ],
    levels: [
      {
        id: 'happy-gut-1',
        title: 'Living food',
        about: 'Try a little fermented food every day.',
        farewell: 'Well done. A spoonful a day is all it takes.',
        tasks: [
          {
            id: 'happy-gut-1-ferments',
            type: 'LEARN',
            title: 'Meet fermented foods',
            minutes: 3,
            picture: 'lessons/ferments.webp',
            about: 'Kefir, kimchi and friends.',
            pages: [
              {
                title: 'An old way to preserve food',
                text: 'For thousands of years, people have fermented food to make it last. Bacteria do the work, and many are still alive when you eat the food.',
                picture: 'food/kimchi.webp',
              },
              {
                title: 'Begin small',
                text: 'Start with a spoonful alongside your meal. Choose fermented food from the chilled aisle: products on other shelves have usually been heated, which kills the bacteria.',
                picture: 'food/kefir.webp',
              },
            ],
            takeaways: [
              'A spoonful a day is enough',
              'Buy chilled fermented food',
              'Give your gut a week to adapt',
            ],
          },
          {
            id: 'happy-gut-1-log',
            type: 'CHALLENGE',
            title: 'Fermented food for a week',
            minutes: 5,
            picture: 'lessons/fermented-meal.webp',
            about: 'On seven different days, log a meal with something fermented.',
            rule: { action: 'LOG', of: 'MEAL', with: 'FERMENTED', days: 7 },
            button: 'Log a meal',
          },
        ],
      },
      {
        id: 'happy-gut-2',
        title: 'Feed your gut',
        about: 'Your gut bacteria live on fibre.',
        farewell: 'Your gut bacteria say thank you.',
        tasks: [
          {
            id: 'happy-gut-2-log',
            type: 'CHALLENGE',
            title: 'A week full of fibre',
            minutes: 5,
            picture: 'lessons/fibre.webp',
            about:
              'On seven different days, log a meal with at least 8 grams of fibre. If you have a bowel disease, ask your doctor first.',
            rule: { action: 'LOG', of: 'MEAL', with: 'FIBRE', atLeast: 8, days: 7 },
            button: 'Log a meal',
          },
          {
            id: 'happy-gut-2-reflect',
            type: 'REFLECT',
            title: 'How do you feel now?',
            minutes: 2,
            picture: 'lessons/how-you-feel.webp',
            about: 'A few questions about your week.',
          },
        ],
      },
    ],
  },
  {
    id: 'your-results-1-0',
    internalId: 'kiv_your_results',
    version: '1.0',
    title: 'Get more out of your results',
    about: 'See what your tests show, and what to do next.',
    film: 'programme_your_results',
    picture: 'lessons/own-results.webp',
    topics: [
      {
        title: 'Blood sugar',
        text: 'How it rises and falls, and what steadies it.',
        picture: 'lessons/gentle-wave.webp',
      },
    ],
    goals: [
      {
        title: 'Understand your body',
        text: 'Your results, in plain words.',
        picture: 'lessons/own-results.webp',
      },
    ],
    levels: [
      {
        id: 'your-results-1',
        title: 'Your blood sugar',
        about: 'What happens after a meal.',
        farewell: 'You know what a gentle wave looks like. Now look at your own blood sugar.',
        tasks: [
          {
            id: 'your-results-1-waves',
            type: 'LEARN',
            title: 'Aim for waves, not peaks',
            minutes: 4,
            picture: 'lessons/gentle-wave.webp',
            about: 'Why a gentle rise is good for you.',
            pages: [
              {
                title: 'See how it works',
                text: 'What a meal does to your blood sugar.',
                film: 'kiv_test_kit_blood_sugar_biology',
              },
              {
                title: 'Order matters',
                text: 'If you eat vegetables and protein first and bread last, your blood sugar tends to rise less than if you start with the bread.',
                picture: 'food/salad.webp',
                isPictureBelow: true,
                source: 'Shukla and others, Diabetes Care 2015, volume 38, page e98',
              },
            ],
            takeaways: [
              'It’s normal for blood sugar to rise and fall',
              'Start with vegetables',
              'Take a short walk after a meal',
            ],
          },
        ],
      },
      {
        id: 'your-results-2',
        title: 'What your tests show',
        about: 'Start with your blood sugar.',
        farewell: 'You’ve seen your results. Now you can put them to use.',
        tasks: [
          {
            id: 'your-results-2-playback',
            type: 'RESULT',
            title: 'Look at your blood sugar results',
            minutes: 5,
            picture: 'lessons/own-results.webp',
            about: 'Your results are waiting in your profile.',
            playback: 'PLAYBACK_BLOOD_SUGAR_RESULTS',
          },
          {
            id: 'your-results-2-reflect',
            type: 'REFLECT',
            title: 'How do you feel now?',
            minutes: 2,
            picture: 'lessons/how-you-feel.webp',
            about: 'A few questions about your week.',
          },
        ],
      },
    ],
  },
];
