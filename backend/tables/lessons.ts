import { KEEP_MEALTIMES } from './diet-measures.ts';

interface Choice {
  text: string;
  /** Shown after a wrong answer. The right answer has none. */
  reply?: string;
}

export interface Lesson {
  id: string;
  title: string;
  /** The screens to read before the question. */
  pages: { title: string; body: string; food?: string }[];
  question: string;
  choices: Choice[];
  /** In avocados. Opens the lesson before the previous one is finished. If missing, the lesson isn’t for sale. */
  price?: number;
}

export interface Chapter {
  id: string;
  title: string;
  description: string;
  /** A file in assets/images. */
  picture: string;
  /** Days between joining and the day when the chapter opens without payment. */
  opensAfterDays: number;
  /** In avocados, to open the chapter earlier. If 0, the chapter isn’t for sale. */
  price: number;
  /** Days between joining and the day when the chapter goes on sale. Default: 0. */
  sellsAfterDays?: number;
  lessons: Lesson[];
}

export const chapters: Chapter[] = [
  {
    id: 'eat-with-attention',
    title: 'Eat mindfully',
    description: 'Small pauses that change how a meal feels.',
    picture: 'pre-defined-meals/yoghurt-with-berries.jpeg',
    opensAfterDays: 0,
    price: 0,
    lessons: [
      {
        // The developer menu opens this lesson by its id.
        id: 'dcec0421-5360-4ec8-9026-d933ad9dc235',
        title: 'Pause for a photo',
        pages: [
          {
            title: 'Look before you eat',
            body: 'Taking a photo gives you a moment before the first bite. Use it: what do you see, what smells good, and how hungry are you?',
            food: 'salad',
          },
          {
            title: 'Rate your hunger',
            body: 'On a scale from 1 (empty) to 10 (far too full), many people feel best when they start eating at about 3 and stop at about 7.',
          },
        ],
        question: 'When’s a good time to start eating?',
        choices: [
          {
            text: 'When I’m so hungry I’d eat anything',
            reply: 'By then, it’s hard not to overeat. Try eating a little earlier.',
          },
          { text: 'When I’m pleasantly hungry' },
          {
            text: 'Whenever there’s food around',
            reply: 'Food is nearly always around. Your hunger is a better guide.',
          },
        ],
      },
      {
        id: 'slow-is-enough',
        title: 'Take your time',
        pages: [
          {
            title: 'Feeling full takes time',
            body: 'After you start eating, it takes your body about twenty minutes to tell you it’s had enough. Eat fast, and you’ll finish before the message arrives.',
            food: 'soup',
          },
          {
            title: 'Three ways to slow down',
            body: 'Put your fork down now and then. Start with something that needs chewing. Eat at a table, without a screen, when you can.',
          },
        ],
        question: 'How long does it take to feel full?',
        choices: [
          { text: 'About 2 minutes', reply: 'That would be handy! Your body needs more time than that.' },
          { text: 'About 20 minutes' },
          { text: 'About 2 hours', reply: 'It’s much sooner, but later than most of us think.' },
        ],
      },
      {
        id: 'no-meal-is-a-failure',
        title: 'No meal is a failure',
        pages: [
          {
            title: 'Your everyday meals count most',
            body: 'One meal changes very little, for better or worse. What you eat most days is what your body gets used to.',
            food: 'cake',
          },
          {
            title: 'Log it anyway',
            body: 'A score is there to make you curious, not to judge you. The meals you’d rather not log often teach you the most.',
          },
        ],
        question: 'You had cake for lunch. What now?',
        choices: [
          {
            text: 'I skip dinner to make up for it',
            reply: 'That’ll make you hungrier, and your next choice harder.',
          },
          {
            text: 'The day’s ruined, so I’ll eat what I like',
            reply: 'Nothing’s ruined. Your next meal is a fresh start.',
          },
          { text: 'I enjoy it, and have my next meal as usual' },
        ],
      },
    ],
  },
  {
    id: 'feed-your-gut',
    title: 'Feed your gut',
    description: 'Who lives in your gut, and what they like to eat.',
    picture: 'lessons/many-plants.webp',
    opensAfterDays: 7,
    price: 2,
    lessons: [
      {
        id: 'a-garden-inside-you',
        title: 'A garden inside you',
        pages: [
          {
            title: 'You’re never alone at the table',
            body: 'Trillions of tiny living things share your meals: bacteria, mostly in the last part of your gut. Many of them are helpful, and each kind has its own favourite food.',
            food: 'kale',
          },
          {
            title: 'Fibre is their food',
            body: 'Fibre is the part of plants that you can’t digest yourself. It reaches your gut bacteria intact, and they turn it into things your gut can use.',
          },
        ],
        question: 'What do helpful gut bacteria mostly live on?',
        choices: [
          { text: 'Fibre from plants' },
          {
            text: 'Sugar from sweets',
            reply: 'Your body absorbs sugar long before it can reach your gut bacteria.',
          },
          { text: 'Air', reply: 'There’s hardly any air where they live.' },
        ],
      },
      {
        id: 'count-your-plants',
        title: 'Count your plants',
        pages: [
          {
            title: 'Go for variety, not just quantity',
            body: 'Different plants feed different bacteria. Thirty kinds a week is a good target, and you don’t have to reach it in your first week.',
            food: 'mixed-nuts',
          },
          {
            title: 'More things count than you think',
            body: 'Fruit, vegetables, beans, whole grains, nuts, seeds and herbs are all plants. A new one counts even if it’s only a spoonful.',
          },
        ],
        question: 'Which of these counts as a plant?',
        choices: [
          { text: 'Two boiled eggs', reply: 'They’re good food, but not plants. Try again.' },
          { text: 'A slice of cheese', reply: 'The cow ate the plants, not you.' },
          { text: 'A handful of walnuts' },
        ],
      },
      {
        id: 'food-that-is-alive',
        title: 'Food that’s alive',
        pages: [
          {
            title: 'An old kitchen trick',
            body: 'Plain yoghurt, kefir, sauerkraut and kimchi are made by bacteria or yeasts. If the food isn’t heated afterwards, some of these microbes are still alive when you eat it.',
            food: 'kimchi',
          },
          {
            title: 'Begin small',
            body: 'A spoonful with your meal is enough to start with. Look for jars in the chilled aisle with no added sugar.',
          },
        ],
        question: 'Which of these is fermented?',
        choices: [
          { text: 'Kefir' },
          { text: 'Orange juice', reply: 'That’s just squeezed fruit, with no bacteria at work.' },
          { text: 'Popcorn', reply: 'It’s a whole grain, but it’s made with heat, not bacteria.' },
        ],
      },
    ],
  },
  {
    id: 'steady-energy',
    title: 'Steady energy',
    description: 'Why some meals keep you going, and others let you down.',
    picture: 'pre-defined-meals/oatmeal.jpeg',
    opensAfterDays: 14,
    price: 3,
    lessons: [
      {
        id: 'up-and-down',
        title: 'Up and down',
        pages: [
          {
            title: 'Your blood sugar moves in waves',
            body: 'Bread, rice, fruit and sweets turn into sugar in your blood. That’s normal. A gentle wave is easier on your body than a steep one.',
            food: 'bread',
          },
          {
            title: 'What keeps your blood sugar steady',
            body: 'Fibre, protein and fat slow things down. So porridge with nuts and berries keeps most people going for longer than white toast with jam.',
          },
        ],
        question: 'Which breakfast is likely to keep you full until lunch?',
        choices: [
          { text: 'White toast with jam', reply: 'That gives you quick energy, but it doesn’t last.' },
          { text: 'Porridge with nuts and berries' },
          {
            text: 'A glass of apple juice',
            reply: 'Juice has the fruit’s sugar, but little of its fibre.',
          },
        ],
      },
      {
        id: 'fat-is-welcome',
        title: 'Fat is welcome',
        pages: [
          {
            title: 'It depends on the kind of fat',
            body: 'Your body needs fat, and meals taste better with it. Olive oil, nuts, seeds, avocado and oily fish contain the kinds that are good for your heart.',
            food: 'olive-oil',
          },
          {
            title: 'Swap, don’t stop',
            body: 'You don’t have to eat less fat to eat better fat. Try olive oil instead of butter, or olives instead of a bag of crisps.',
          },
        ],
        question: 'Which fat is a good choice for most days?',
        choices: [
          { text: 'Butter', reply: 'Fine now and then, but there’s a better choice for most days.' },
          { text: 'None at all', reply: 'Your body needs some fat. Look for the right kind.' },
          { text: 'Olive oil' },
        ],
      },
      {
        id: 'move-a-little',
        title: 'Move a little',
        price: 1,
        pages: [
          {
            title: 'How a walk helps after a meal',
            body: 'Working muscles take up some of the sugar from your meal. If you go for a short walk after eating, your blood sugar rises less.',
            food: 'sandwich',
          },
          {
            title: 'Ten minutes will do',
            body: 'Walk round the block, take the stairs or do the washing-up. It works best within an hour of eating, and you don’t have to break a sweat.',
          },
        ],
        question: 'What helps after a big lunch?',
        choices: [
          { text: 'A ten-minute walk' },
          {
            text: 'An hour on the sofa',
            reply: 'Comfortable, but your muscles would love a small job first.',
          },
          { text: 'A sweet coffee', reply: 'That adds a second wave of sugar on top of the first.' },
        ],
      },
    ],
  },
  {
    id: 'kind-evenings',
    title: 'Kind evenings',
    description: 'How dinner and sleep affect each other.',
    picture: 'lessons/evening-soup.webp',
    opensAfterDays: 60,
    sellsAfterDays: 30,
    price: 4,
    lessons: [
      {
        id: 'an-early-supper',
        title: 'An early dinner',
        pages: [
          {
            title: 'Your gut keeps office hours',
            body: 'Late in the evening, your body handles sugar and fat more slowly than at midday. The same meal raises your blood sugar more at 10pm than at 6pm.',
            food: 'soup',
          },
          {
            title: 'Leave a two-hour gap',
            body: `Try to finish eating a couple of hours before you go to bed. If you’re hungry later, a small snack is better than a second dinner. ${KEEP_MEALTIMES}`,
          },
        ],
        question: 'You go to bed at eleven. When is a good time to finish dinner?',
        choices: [
          { text: 'Half past ten', reply: 'That’s late: your gut would still be busy at bedtime.' },
          { text: 'Before nine' },
          { text: 'It’s better to skip dinner', reply: 'Going to bed hungry can keep you awake.' },
        ],
      },
      {
        id: 'tired-is-hungry',
        title: 'Being tired makes you hungry',
        pages: [
          {
            title: 'Why tired bodies crave sugar',
            body: 'When they haven’t slept enough, most people are hungrier, and crave sweet and fatty food. That isn’t weakness: it’s your body looking for quick energy.',
            food: 'chocolate',
          },
          {
            title: 'How to eat after a bad night',
            body: 'After a bad night, a breakfast with protein and fibre helps. And if you’re hungrier than usual, it’s fine to eat more.',
          },
        ],
        question: 'What helps after a bad night?',
        choices: [
          { text: 'Eggs on wholegrain toast' },
          {
            text: 'No breakfast at all',
            reply: 'You’d be very hungry by eleven. Something small is better than nothing.',
          },
          { text: 'A doughnut on the go', reply: 'Quick energy that’ll be gone by ten.' },
        ],
      },
    ],
  },
];
