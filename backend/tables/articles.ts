/** Articles on the website, newest first. The Classic home tab links to them. */
export const articles = [
  {
    slug: 'thirty-plants-a-week',
    title: 'Thirty plants a week, without a shopping list',
    picture: 'salad',
    tags: ['Nutrition', 'Gut microbiome'],
    paragraphs: [
      'Every kind of plant feeds other bacteria in your gut, so it’s worth having many. Thirty different plants a week sounds like a lot, until you count what is already in your kitchen.',
      'Fruit and vegetables are only the beginning. Beans, lentils, whole grains, nuts, seeds and herbs each count, and a pepper counts once, whatever its colour.',
      'Start with one addition a meal: a spoonful of mixed seeds on your breakfast, a tin of beans in your soup, a handful of parsley on top. Frozen and tinned plants are as good as fresh ones.',
    ],
  },
  {
    slug: 'a-walk-after-lunch',
    title: 'What a short walk after lunch does',
    picture: 'sandwich',
    tags: ['Fitness'],
    paragraphs: [
      'After a meal, sugar moves from your gut into your blood. Muscles that work take some of it up at once, so the rise stays smaller.',
      'It needn’t be exercise. A stroll round the block, the washing-up or the stairs at work will do, best within the first hour after you’ve eaten.',
      'If you wear a sensor, try it: eat the same lunch on two days, rest after one and walk after the other, and compare the two curves.',
    ],
  },
  {
    slug: 'fibre-that-you-notice',
    title: 'More fibre, but gently',
    picture: 'oats',
    tags: ['Nutrition', 'Gut microbiome'],
    paragraphs: [
      'Most of us eat far less fibre than the 30 grams a day that are recommended. It keeps you full for longer and feeds the bacteria that live in your gut.',
      'Too much at once can make you feel bloated. Add one thing every few days: oats instead of cornflakes, bread with the whole grain, an apple with its peel.',
      'Fibre soaks up water, so drink a little more than you are used to. If your doctor has asked you to eat little of it, follow your doctor.',
    ],
  },
];
