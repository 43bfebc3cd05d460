/** The countries for which the services have foods. */
export type FoodCountry = 'GB' | 'US';

export const transformCountryCodeToAPI = (country: string | null | undefined): FoodCountry =>
  country === 'US' ? 'US' : 'GB';
