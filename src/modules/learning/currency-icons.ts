import type { Currency } from '~/services/rewards/types';

export const currencyIconMap = {
  AVOCADO: 'AvocadoFilled',
  BEAN: 'Bean',
} as const satisfies Record<Currency, string>;
