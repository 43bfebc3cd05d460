import { addTexts } from '../tables';

const plantsCounter = {
  'plants-counter-screen': {
    hero: {
      title: 'Plant diversity',
      subtitle: 'different plants',
      'accessibility-label': 'Plant diversity: {{current}} out of {{target}} different plants.',
    },
    'empty-state': {
      title: 'Why 30 plants a week? 🥦🥦🥦',
      body: 'Different plants feed different microbes in your gut. The more kinds you eat, the better your microbes look after you. Fruit, vegetables, whole grains, beans, nuts, seeds, herbs and spices all count.',
    },
    'week-selector': {
      'current-week': 'This week',
      'previous-week': 'Previous week',
      'next-week': 'Next week',
    },
    'plant-card': { 'accessibility-label': 'Plant {{index}}: {{name}}.' },
  },
} as const;

addTexts(plantsCounter);

type Texts = typeof plantsCounter;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
