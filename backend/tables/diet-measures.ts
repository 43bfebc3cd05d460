export type MeasureType = 'FIBRE' | 'PLANT' | 'UPF' | 'LOWER_QUALITY_FAT' | 'PROTEIN' | 'EATING_WINDOW';

interface ActionPoints {
  title: string;
  actions: string[];
}

/** What members read about one thing that their diet is measured by. */
export interface MeasureTexts {
  /** What they can set out to do for a week. */
  suggestion: { title: string; description: string };
  actionPoints: ActionPoints;
  article: { id: string; title: string; picture: string };
}

export const measureTexts: Record<MeasureType, MeasureTexts> = {
  FIBRE: {
    suggestion: {
      title: 'Start the day with fibre',
      description: 'Choose oats, wholegrain bread or fruit for breakfast on at least four days.',
    },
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
    suggestion: {
      title: 'Try three new plants',
      description: 'Pick three vegetables, grains, beans or herbs that you haven’t eaten for a while.',
    },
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
    suggestion: {
      title: 'Swap one packaged snack a day',
      description: 'Have nuts, fruit or plain yoghurt where you’d have biscuits, crisps or a bar.',
    },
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
    suggestion: {
      title: 'Cook with olive oil',
      description: 'Use olive oil where a recipe asks for butter, and have fish or beans twice this week.',
    },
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
    suggestion: {
      title: 'Have protein with every lunch',
      description: 'Add beans, eggs, fish, tofu or chicken to keep you going through the afternoon.',
    },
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
    suggestion: {
      title: 'Close the kitchen earlier',
      description:
        'Finish your last meal two hours before you go to bed, on five evenings. Not if you have diabetes, are pregnant, or have or had an eating disorder.',
    },
    actionPoints: {
      title: 'Giving your gut a night’s rest',
      actions: [
        'Leave your mealtimes as they are if you’re pregnant, have diabetes, or have or had an eating disorder.',
        'Move dinner forward by half an hour at a time.',
        'Eat enough by day, so that the evening doesn’t find you hungry. If it does, eat.',
        'Stay flexible: a late dinner with friends is part of a good week.',
      ],
    },
    article: { id: '2000106', title: 'Why a break from eating helps', picture: 'tea' },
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
