export type MeasureType = 'FIBRE' | 'PLANT' | 'UPF' | 'LOWER_QUALITY_FAT' | 'PROTEIN' | 'EATING_WINDOW';

interface ActionPoints {
  title: string;
  actions: string[];
}

export interface Suggestion {
  title: string;
  description: string;
}

/** What members read about one thing that their diet is measured by. */
export interface MeasureTexts {
  /** What they can set out to do for a week. They take turns: many members keep the same weak spot for months. */
  suggestions: Suggestion[];
  actionPoints: ActionPoints;
  article: { id: string; title: string; picture: string };
}

const NOT_FOR_ALL = 'Not if you have diabetes, are pregnant, or have or had an eating disorder.';

export const measureTexts: Record<MeasureType, MeasureTexts> = {
  FIBRE: {
    suggestions: [
      {
        title: 'Start the day with fibre',
        description: 'Choose oats, wholegrain bread or fruit for breakfast on at least four days.',
      },
      {
        title: 'Put beans in two dinners',
        description: 'Stir beans, chickpeas or lentils into a soup, a sauce or a salad on two evenings.',
      },
      {
        title: 'Choose the whole grain',
        description: 'Have wholegrain bread, pasta or rice where you’d have white, on at least four days.',
      },
    ],
    actionPoints: {
      title: 'Small steps to more fibre',
      actions: [
        'Add a spoonful of mixed seeds to yoghurt, soup or salad.',
        'Swap white rice, bread or pasta for the whole grain.',
        'Stir a tin of beans or lentils into a dish you already cook.',
      ],
    },
    article: { id: '2000101', title: 'How fibre feeds your gut', picture: 'oats' },
  },
  PLANT: {
    suggestions: [
      {
        title: 'Try three new plants',
        description: 'Pick three vegetables, grains, beans or herbs that you haven’t eaten for a while.',
      },
      {
        title: 'Add herbs and seeds',
        description:
          'Scatter fresh herbs or mixed seeds over your dinner on four evenings. Each of them counts.',
      },
      {
        title: 'Put in one more vegetable',
        description:
          'Add one that wasn’t planned to what you cook anyway, on four evenings. Frozen ones count, too.',
      },
    ],
    actionPoints: {
      title: 'More plants without more work',
      actions: [
        'Buy packs that you can take turns with: a bean, a grain and a leaf that you didn’t have last week.',
        'Finish a dish with fresh herbs. They count too.',
        'Keep frozen vegetables and berries at home for busy days.',
      ],
    },
    article: { id: '2000102', title: 'What counts as a plant?', picture: 'salad' },
  },
  UPF: {
    suggestions: [
      {
        title: 'Swap one packaged snack a day',
        description: 'Have nuts, fruit or plain yoghurt where you’d have biscuits, crisps or a bar.',
      },
      {
        title: 'Cook once for two days',
        description: 'Make a double portion on an evening with time, and keep half for a day without.',
      },
      {
        title: 'Look for short lists',
        description: 'Choose one bread, cereal or sauce whose ingredients you all know from your kitchen.',
      },
    ],
    actionPoints: {
      title: 'Eating less processed food',
      actions: [
        'Look for a short list of ingredients that you know from your kitchen.',
        'Cook a double portion, and freeze half for a day without time.',
        'Sweeten plain yoghurt with fruit instead of buying it sweetened.',
      ],
    },
    article: { id: '2000103', title: 'How to spot ultra-processed food', picture: 'biscuit' },
  },
  LOWER_QUALITY_FAT: {
    suggestions: [
      {
        title: 'Cook with olive oil',
        description: 'Use olive oil where a recipe asks for butter, and have fish or beans twice this week.',
      },
      {
        title: 'Have fish or beans instead',
        description: 'Choose one of them on three days where you’d have bacon, sausages or burgers.',
      },
      {
        title: 'Spread something else',
        description: 'Have hummus or avocado on your bread where you’d have butter, on at least four days.',
      },
    ],
    actionPoints: {
      title: 'Choosing better fats',
      actions: [
        'Spread avocado, hummus or nut butter instead of butter.',
        'Choose fish, beans or chicken where you’d have bacon or sausages.',
        'Keep pastries and fried food for the days you look forward to them.',
      ],
    },
    article: { id: '2000104', title: 'Good fats and less good ones', picture: 'olive-oil' },
  },
  PROTEIN: {
    suggestions: [
      {
        title: 'Have protein with every lunch',
        description: 'Add beans, eggs, fish, tofu or chicken to keep you going through the afternoon.',
      },
      {
        title: 'Start the day with protein',
        description: 'Have eggs, tofu or plain yoghurt for breakfast on at least four days.',
      },
      {
        title: 'Have a snack that lasts',
        description: 'Choose an egg, hummus or plain yoghurt where you’d have something sweet.',
      },
    ],
    actionPoints: {
      title: 'Where protein comes from',
      actions: [
        'Beans, lentils and tofu bring fibre along with their protein.',
        'Two eggs or a pot of plain yoghurt make a quick meal with enough of it.',
        'Spread it over the day instead of saving it for the evening.',
      ],
    },
    article: { id: '2000105', title: 'How much protein do you need?', picture: 'egg' },
  },
  EATING_WINDOW: {
    suggestions: [
      {
        title: 'Close the kitchen earlier',
        description: `Finish your last meal two hours before you go to bed, on five evenings. ${NOT_FOR_ALL}`,
      },
      {
        title: 'Bring dinner forward',
        description: `Have it half an hour earlier than usual, on five evenings. ${NOT_FOR_ALL}`,
      },
      {
        title: 'End the day with dinner',
        description: `Have a herbal tea where you’d have a late snack, on five evenings. If you’re hungry, eat. ${NOT_FOR_ALL}`,
      },
    ],
    actionPoints: {
      title: 'Giving your gut a night’s rest',
      actions: [
        'Leave your mealtimes as they are if you’re pregnant, have diabetes, or have or had an eating disorder.',
        'Move dinner forward by half an hour at a time.',
        'Eat enough by day, so that the evening doesn’t find you hungry. If it does, eat.',
        'Stay flexible: a late dinner with friends is part of a good week.',
      ],
    },
    article: { id: '2000106', title: 'Late meals and your sleep', picture: 'tea' },
  },
};

export const measureTypes = Object.keys(measureTexts) as MeasureType[];

/** By the id that the advice names them by. Who has gone past the best needs the opposite of what helps everybody else. */
export const actionPoints: Partial<Record<string, ActionPoints>> = {
  ...Object.fromEntries(measureTypes.map((type) => [type, measureTexts[type].actionPoints])),
  'PROTEIN-past-best': {
    title: 'You have plenty of protein',
    actions: [
      'Have beans or lentils in place of some of the meat, eggs or powder: they bring fibre along.',
      'Fill half of your plate with vegetables first.',
      'With a kidney disease, ask your doctor how much is right for you.',
    ],
  },
  'EATING_WINDOW-past-best': {
    title: 'There is room for another meal',
    actions: [
      'Spread your food over eight to ten hours. A longer break does you no more good.',
      'Add breakfast, or a snack such as nuts, yoghurt or fruit.',
      'Do you often skip meals, or feel bad about eating? Talk to your doctor about it.',
    ],
  },
};
