import { britishImprove } from '../en-GB/improve';
import { addTexts } from '../tables';

export const improve = {
  improve: {
    'weekly-report': 'Weekly report',
    'report-date': { 'this-week': 'This week', earlier: 'Earlier week', later: 'Later week' },
    graph: {
      'no-meals-logged': 'No meals logged',
      'kiv-score': { title: 'KIV score', subtitle: 'Weekly average' },
      'diet-score': { title: 'KIV diet score', subtitle: 'Diet quality over time' },
    },
    'target-misc': { 'on-target': 'On target', 'off-target': 'Off target' },
    'track-target': {
      'weekly-target': 'Weekly target',
      'no-meals': "You haven't logged enough meals to track progress against your target yet",
      'on-target': {
        'current-week': "Great work, {{userFirstName}}! You're on track to hit your {{targetName}} target.",
      },
      'off-target': {
        'current-week':
          "There's still time to hit your {{targetName}} target. You've got this, {{userFirstName}}.",
      },
      'target-by-type': { KIV_SCORE: { name: 'KIV score' } },
    },
    'advice-sections': {
      EXCELLENT: 'Well done! You smashed it',
      GOOD: 'Good effort, you are getting there!',
      IMPROVE: 'What you need to improve',
    },
    advice: {
      UPF: { title: 'Ultra-processed foods', subtitle: '% of your energy intake', 'unit-header': '%' },
      PLANT: { title: 'Plant diversity', subtitle: 'Different plants per week', 'unit-header': '' },
      FIBRE: { title: 'Fiber', subtitle: 'Averaged per day', 'unit-header': 'g' },
      PROTEIN: { title: 'Protein', subtitle: 'Averaged per day', 'unit-header': 'g' },
      LOWER_QUALITY_FAT: {
        title: 'Lower-quality fats',
        subtitle: '% of your energy intake',
        'unit-header': '%',
      },
      EATING_WINDOW: { title: 'Eating window', subtitle: 'Averaged per day', 'unit-header': 'h' },
    },
    components: { intake: 'INTAKE', duration: 'DURATION', target: 'TARGET' },
    plenta: {
      title: 'You boosted your biome!',
      body: 'Each Plenta serving adds 5g of biome-friendly fiber to your diet',
    },
  },
} as const;

addTexts(improve, britishImprove);

type Texts = typeof improve;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
