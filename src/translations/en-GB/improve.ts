import type { improve } from '../en/improve';
import type { BritishTexts } from '../types';

const whatTrendsShow =
  'When you log your meals, you’ll be able to see your trends and how you’re doing week on week — including your KIV score, fibre, protein and much more.';

export const britishImprove: BritishTexts<typeof improve> = {
  improve: {
    trends: {
      'unlock-state': {
        subtitle: whatTrendsShow,
      },
      'empty-state': {
        subtitle: whatTrendsShow,
      },
    },
    advice: {
      FIBRE: {
        title: 'Fibre',
        insight: 'You averaged {{count}}{{unit}} of fibre per day',
        recommendation_text: 'Aim for {{excellentStart}}g of fibre per day',
        keep_doing_text: 'Keep aiming for over {{excellentStart}}g of fibre per day',
      },
    },
    plenta: { body: 'Each Plenta serving adds 5g of biome-friendly fibre to your diet' },
  },
};
