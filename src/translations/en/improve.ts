import { britishImprove } from '../en-GB/improve';
import { addTexts } from '../tables';
import { checkinFlow } from './improve/checkin-flow';

const whatTrendsShow =
  'When you log your meals, you’ll be able to see your trends and how you’re doing week on week — including your KIV score, fiber, protein and much more.';

export const improve = {
  improve: {
    'weekly-report': 'Weekly report',
    'monthly-trends': 'Monthly trend',
    'report-date': {
      'this-week': 'This week',
      'earlier-week': 'Earlier week',
      'later-week': 'Later week',
      'earlier-month': 'Earlier month',
      'later-month': 'Later month',
    },
    'checkin-flow': checkinFlow,
    trends: {
      'unlock-state': {
        title: 'Log more meals to unlock your trends',
        subtitle: whatTrendsShow,
      },
      'empty-state': {
        title: 'Looks like you didn’t log enough meals',
        subtitle: whatTrendsShow,
      },
    },
    'diet-score-details-modal': {
      title: 'How is diet score calculated?',
      body: 'While food scores show how good a food item is for you, the KIV diet score reflects your overall diet quality, considering various factors like food scores, plant diversity & macronutrient balance.',
      'tell-me-more': 'Tell me more',
      cta: 'OK',
    },
    graph: {
      'no-meals-logged': 'No meals logged',
      details: 'Details',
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
      KIV_SCORE: { title: 'KIV score', subtitle: 'Average score per week', 'unit-header': '' },
      DIET_SCORE: { title: 'KIV diet score', subtitle: 'Diet quality over time', 'unit-header': '' },
      UPF: {
        title: 'Ultra-processed foods',
        subtitle: '% of your energy intake',
        'unit-header': '%',
        unit: '%',
        insight: '{{count}}{{unit}} of your total logged energy intake came from ultra-processed foods',
        recommendation_text: 'Limit your intake to {{excellentEnd}}%',
        keep_doing_text: 'Keep your intake below {{excellentEnd}}%',
      },
      PLANT: {
        title: 'Plant diversity',
        subtitle: 'Different plants per week',
        'unit-header': '',
        unit: ' Plant',
        unit_plural: ' Plants',
        insight: 'You ate {{count}} plant',
        insight_plural: 'You ate {{count}} different plants',
        recommendation_text: 'Aim for {{excellentStart}} different plants a week',
        keep_doing_text: 'Keep aiming for over {{excellentStart}} different plants a week',
      },
      FIBRE: {
        title: 'Fiber',
        subtitle: 'Averaged per day',
        'unit-header': 'g',
        unit: 'g',
        insight: 'You averaged {{count}}{{unit}} of fiber per day',
        recommendation_text: 'Aim for {{excellentStart}}g of fiber per day',
        keep_doing_text: 'Keep aiming for over {{excellentStart}}g of fiber per day',
      },
      PROTEIN: {
        title: 'Protein',
        subtitle: 'Averaged per day',
        'unit-header': 'g',
        unit: 'g',
        insight: 'You averaged {{count}}{{unit}} of protein per day',
        recommendation_text: 'Aim for {{excellentStart}} - {{excellentEnd}}g of protein per day',
        keep_doing_text: 'Keep aiming for {{excellentStart}} - {{excellentEnd}}g of protein per day',
      },
      LOWER_QUALITY_FAT: {
        title: 'Lower-quality fats',
        subtitle: '% of your energy intake',
        'unit-header': '%',
        unit: '%',
        insight: '{{count}}{{unit}} of your total logged energy intake came from lower-quality fats',
        recommendation_text: 'Limit your intake to {{excellentEnd}}%',
        keep_doing_text: 'Keep your intake below {{excellentEnd}}%',
      },
      EATING_WINDOW: {
        title: 'Eating window',
        subtitle: 'Averaged per day',
        'unit-header': 'h',
        unit: 'h',
        insight: 'You averaged {{duration}} from your first to last logged meal per day',
        recommendation_text:
          'Aim to have your meals within an {{excellentStart}}-{{excellentEnd}} hour eating window',
        keep_doing_text:
          'Aim to keep your meals within an {{excellentStart}}-{{excellentEnd}} hour eating window',
      },
    },
    'advice-detail': {
      'last-week': 'Last week',
      recommendation: 'Recommendation',
      'daily-breakdown': { title: 'Your daily breakdown', about: 'About the eating window' },
      'food-sources': { 'your-top': 'Your top sources', 'see-all': 'See all sources' },
    },
    'food-sources-detail': {
      LOWER_QUALITY_FAT: { title: 'Your lower-quality fat sources' },
      UPF: { title: 'Your ultra-processed food sources' },
      'intake-detail': '{{value}}% of total energy intake',
    },
    components: {
      intake: 'INTAKE',
      duration: 'DURATION',
      target: 'TARGET',
      cta_text: 'More insights and tips',
    },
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
