import type { rewards } from '../en/rewards';
import type { BritishTexts } from '../types';

export const britishRewards: BritishTexts<typeof rewards> = {
  'rewards-breakdown-screen': { 'rewards-items': { fibre: { title: 'Fibre' } } },
  'unlocked-reward-screen': { fibre: { title: 'You now earn beans for the fibre you eat' } },
  'reward-food-examples': {
    fibre: {
      title: 'High fibre foods',
      body: 'Science suggests that on average every 5g of fibre consumed reduces risk of early death by 15%!',
      footer: '*grams of fibre per 100g',
    },
  },
  'level-up-screen': {
    title: '<italic>You’ve levelled up!</italic>',
    'with-reward': { fibre: 'You now also earn beans for the fibre in your meals.' },
  },
};
