/** Articles on the website, newest first. The Classic home tab links to them. */
export const articles = [
  {
    slug: 'thirty-plants-a-week',
    title: 'Thirty plants a week, without a shopping list',
    abstract: 'Nuts, herbs and spices count, too. Here’s how small additions get you there.',
    picture: 'salad',
    tags: ['Nutrition', 'Gut microbiome'],
    paragraphs: [
      'Each kind of plant feeds different bacteria in your gut, so variety pays off. Thirty different plants a week sounds like a lot, until you count what’s already in your kitchen.',
      'Fruit and vegetables are only the beginning. Beans, lentils, whole grains, nuts, seeds and herbs all count, too. A pepper counts once, whatever its colour.',
      'Start by adding one plant to each meal: a spoonful of mixed seeds on your breakfast, a tin of beans in your soup, a handful of parsley on top. Frozen and tinned plants are as good as fresh ones.',
    ],
  },
  {
    slug: 'a-walk-after-lunch',
    title: 'Why a short walk after lunch helps',
    abstract: 'A ten-minute walk can soften the rise in blood sugar after a meal.',
    picture: 'sandwich',
    tags: ['Fitness'],
    paragraphs: [
      'After a meal, sugar moves from your gut into your blood. Working muscles take up some of it straight away, so your blood sugar rises less.',
      'You don’t need a workout. A stroll round the block, the washing-up or the stairs at work will do, ideally within an hour of eating.',
      'If you wear a sensor, try it: eat the same lunch on two days. Rest after one, walk after the other, and compare the two curves.',
    ],
  },
  {
    slug: 'fibre-that-you-notice',
    title: 'More fibre, bit by bit',
    abstract: 'Your gut needs time to get used to more fibre, so add it gradually.',
    picture: 'oats',
    tags: ['Nutrition', 'Gut microbiome'],
    paragraphs: [
      'Most of us eat far less than the recommended 30 grams of fibre a day. Fibre keeps you full for longer and feeds the bacteria in your gut.',
      'Too much at once can make you feel bloated. Make one change every few days: oats instead of cornflakes, wholegrain bread instead of white, an apple with the skin on.',
      'Fibre soaks up water, so drink a little more than usual. If your doctor has told you to limit fibre or fluids, follow that advice.',
    ],
  },
];
