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
    protein: {
      foods:
        'Chicken 31g, tuna 25g, salmon 22g, almonds 21g, prawns 20g, tofu 13g, eggs 13g, edamame 12g, lentils 9g, chickpeas 9g, kidney beans 9g, yoghurt 5g',
    },
  },
  'level-up-screen': {
    title: '<italic>You’ve levelled up!</italic>',
    'with-reward': { fibre: 'From now on, the fibre in your meals earns beans too.' },
  },
};
