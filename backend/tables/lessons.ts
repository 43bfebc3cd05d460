interface Choice {
  text: string;
  /** Helps whoever picked a wrong one; the right one has none. */
  reply?: string;
}

export interface Lesson {
  id: string;
  title: string;
  /** What there is to read, a screen each. */
  pages: { title: string; body: string; food?: string }[];
  question: string;
  choices: Choice[];
  /** In avocados, for those who don’t want to do the lessons before it; without one it isn’t for sale. */
  price?: number;
}

export interface Chapter {
  id: string;
  title: string;
  description: string;
  /** A file in assets/images/pre-defined-meals, without its ending. */
  picture: string;
  /** Days after joining on which it opens for everyone. */
  opensAfterDays: number;
  /** In avocados, for those who don’t want to wait. */
  price: number;
  /** Days after joining on which it goes on sale; it may open for everyone before that. */
  sellsAfterDays?: number;
  lessons: Lesson[];
}

export const chapters: Chapter[] = [
  {
    id: 'eat-with-attention',
    title: 'Eat with attention',
    description: 'Small pauses that change how a meal feels.',
    picture: 'yoghurt-with-berries',
    opensAfterDays: 0,
    price: 0,
    lessons: [
      {
        // The developer menu opens this lesson by its id.
        id: 'dcec0421-5360-4ec8-9026-d933ad9dc235',
        title: 'A photo is a pause',
        pages: [
          {
            title: 'Look before you eat',
            body: 'Taking a photo gives you a moment before the first bite. Use it: what do you see, what smells good, and how hungry are you?',
            food: 'salad',
          },
          {
            title: 'Hunger has a scale',
            body: 'Think of 1 as empty and 10 as far too full. Many people feel best when they start to eat at about 3 and stop at about 7.',
          },
        ],
        question: 'When is a good moment to start a meal?',
        choices: [
          {
            text: 'When I’m so hungry that I’d eat anything',
            reply: 'By then it is hard to stop in time. Try a little earlier.',
          },
          { text: 'When I’m pleasantly hungry' },
          {
            text: 'Whenever there’s food around',
            reply: 'Food is nearly always around. Your hunger tells you better when it’s time.',
          },
        ],
      },
      {
        id: 'slow-is-enough',
        title: 'Slow is enough',
        pages: [
          {
            title: 'Your gut sends a letter, not a text',
            body: 'After you begin to eat, it takes about twenty minutes until your body tells you that it has had enough. Whoever eats fast is done before the news arrives.',
            food: 'soup',
          },
          {
            title: 'Three ways to slow down',
            body: 'Put your fork down now and then. Start with something that needs chewing. Eat at a table, without a screen, when you can.',
          },
        ],
        question: 'How long does it take until you feel full?',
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
            title: 'Most days count, not every day',
            body: 'One meal changes very little, for better or worse. What you eat on most days is what your body gets used to.',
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
            reply: 'That makes you hungrier, and the next choice harder.',
          },
          {
            text: 'The day is lost, so I carry on like this',
            reply: 'Nothing is lost. The next meal is a new one.',
          },
          { text: 'I enjoyed it, and eat my next meal as usual' },
        ],
      },
    ],
  },
  {
    id: 'feed-your-gut',
    title: 'Feed your gut',
    description: 'Who lives in there, and what they like to eat.',
    picture: 'stir-fry',
    opensAfterDays: 7,
    price: 2,
    lessons: [
      {
        id: 'a-garden-inside-you',
        title: 'A garden inside you',
        pages: [
          {
            title: 'You’re never alone at the table',
            body: 'Trillions of tiny living things share your meals: bacteria, mostly in the last part of your gut. Many of them are helpful, and each kind has its own taste.',
            food: 'kale',
          },
          {
            title: 'Fibre is their food',
            body: 'Fibre is the part of plants that you can’t digest yourself. It reaches your bacteria whole, and they turn it into things that your gut can use.',
          },
        ],
        question: 'What do most helpful gut bacteria live on?',
        choices: [
          { text: 'Fibre from plants' },
          { text: 'Sugar from sweets', reply: 'Sugar is taken up long before it reaches them.' },
          { text: 'Air', reply: 'There is hardly any where they live.' },
        ],
      },
      {
        id: 'count-your-plants',
        title: 'Count your plants',
        pages: [
          {
            title: 'More kinds, not just more',
            body: 'Different plants feed different bacteria. Thirty kinds a week is a good target, and you needn’t reach it in your first week.',
            food: 'mixed-nuts',
          },
          {
            title: 'More things count than you think',
            body: 'Fruit, vegetables, beans, whole grains, nuts, seeds and herbs are all plants. A new one counts even if it’s only a spoonful.',
          },
        ],
        question: 'Which of these adds a plant to your week?',
        choices: [
          { text: 'Two boiled eggs', reply: 'Good food, but no plant. Look again.' },
          { text: 'A slice of cheese', reply: 'The cow ate the plants, not you.' },
          { text: 'A handful of walnuts' },
        ],
      },
      {
        id: 'food-that-is-alive',
        title: 'Food that’s alive',
        pages: [
          {
            title: 'Old kitchens knew it',
            body: 'Plain yoghurt, kefir, sauerkraut and kimchi are made by bacteria or yeasts. When they aren’t heated afterwards, some of these are still alive when you eat them.',
            food: 'kimchi',
          },
          {
            title: 'Begin small',
            body: 'A spoonful beside your meal is enough to start with. Look for jars from the fridge, without added sugar.',
          },
        ],
        question: 'Which one is fermented?',
        choices: [
          { text: 'Kefir' },
          { text: 'Orange juice', reply: 'Fresh from the fruit, with no bacteria at work.' },
          { text: 'Popcorn', reply: 'A whole grain, but heat makes it, not bacteria.' },
        ],
      },
    ],
  },
  {
    id: 'steady-energy',
    title: 'Steady energy',
    description: 'Why some meals carry you, and others let you down.',
    picture: 'oatmeal',
    opensAfterDays: 14,
    price: 3,
    lessons: [
      {
        id: 'up-and-down',
        title: 'Up and down',
        pages: [
          {
            title: 'Every meal makes a wave',
            body: 'Bread, rice, fruit and sweets turn into sugar in your blood. That’s normal, and your body knows what to do with it. A gentle wave is easier on it than a steep one.',
            food: 'bread',
          },
          {
            title: 'What makes it gentle',
            body: 'Fibre, protein and fat slow things down. So porridge with nuts and berries keeps most people going for longer than white toast with jam.',
          },
        ],
        question: 'Which breakfast is likely to last until lunch?',
        choices: [
          { text: 'White toast with jam', reply: 'Quick to arrive, quick to leave.' },
          { text: 'Porridge with nuts and berries' },
          {
            text: 'A glass of apple juice',
            reply: 'Juice has the sugar of the fruit, but little of its fibre.',
          },
        ],
      },
      {
        id: 'fat-is-welcome',
        title: 'Fat is welcome',
        pages: [
          {
            title: 'It depends on the kind',
            body: 'Your body needs fat, and meals taste better with it. Olive oil, nuts, seeds, avocado and oily fish bring the kinds that are good for your heart.',
            food: 'olive-oil',
          },
          {
            title: 'Swap, don’t stop',
            body: 'You needn’t eat less fat to eat better fat. Try olive oil where you’d use butter, or olives where you’d open a bag of crisps.',
          },
        ],
        question: 'Which fat is a good choice for most days?',
        choices: [
          { text: 'Butter', reply: 'Fine now and then. For most days there’s a better one here.' },
          { text: 'None at all', reply: 'Your body needs some. Look for the right kind.' },
          { text: 'Olive oil' },
        ],
      },
      {
        id: 'move-a-little',
        title: 'Move a little',
        price: 1,
        pages: [
          {
            title: 'Your legs can help your lunch',
            body: 'Muscles that move take up some of the sugar from your meal. A short walk after eating makes the wave smaller.',
            food: 'banana',
          },
          {
            title: 'Ten minutes will do',
            body: 'Walk round the block, take the stairs or wash up. It works best within an hour after the meal, and it needn’t make you sweat.',
          },
        ],
        question: 'What helps after a big lunch?',
        choices: [
          { text: 'A ten-minute walk' },
          {
            text: 'An hour on the sofa',
            reply: 'Comfortable, but your muscles would love a small job first.',
          },
          { text: 'A sweet coffee', reply: 'That adds a second wave on top of the first.' },
        ],
      },
    ],
  },
  {
    id: 'kind-evenings',
    title: 'Kind evenings',
    description: 'Suppers that let you sleep, and mornings that thank you.',
    picture: 'avocado-toast',
    opensAfterDays: 60,
    sellsAfterDays: 30,
    price: 4,
    lessons: [
      {
        id: 'an-early-supper',
        title: 'An early supper',
        pages: [
          {
            title: 'Your gut keeps office hours',
            body: 'Late in the evening your body is slower with sugar and fat than it was at noon. The same plate makes a bigger wave at ten than at six.',
            food: 'soup',
          },
          {
            title: 'Two hours are a good gap',
            body: 'Try to finish eating a couple of hours before you lie down. If you’re hungry later, something small is kinder than a second supper.',
          },
        ],
        question: 'You go to bed at eleven. When is a good time to finish supper?',
        choices: [
          { text: 'Half past ten', reply: 'Your gut would still be at work when you’d like to sleep.' },
          { text: 'Before nine' },
          { text: 'Supper is better left out', reply: 'Nobody sleeps well on an empty stomach.' },
        ],
      },
      {
        id: 'tired-is-hungry',
        title: 'Tired is hungry',
        pages: [
          {
            title: 'A short night asks for sugar',
            body: 'After too little sleep most people are hungrier, and want sweet and fatty food more than usual. That isn’t weakness, it’s how bodies look for quick energy.',
            food: 'chocolate',
          },
          {
            title: 'Be ready for the day after',
            body: 'On such mornings, a breakfast with protein and fibre helps. And if you’re hungrier than usual, eat more than usual.',
          },
        ],
        question: 'What helps after a bad night?',
        choices: [
          { text: 'Eggs on wholegrain toast' },
          {
            text: 'No breakfast at all',
            reply: 'You’d be very hungry by eleven. Something small is better than nothing.',
          },
          { text: 'A doughnut on the way', reply: 'Quick energy that is gone before ten.' },
        ],
      },
    ],
  },
];
