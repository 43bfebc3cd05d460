import { addTexts } from '../tables';

const improve = {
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
  },
} as const;

addTexts(improve);

type Texts = typeof improve;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
