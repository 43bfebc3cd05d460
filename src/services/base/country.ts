/** The two countries whose foods the services know. */
export type FoodCountry = 'GB' | 'US';

export const transformCountryCodeToAPI = (country: string | null | undefined): FoodCountry =>
  country === 'US' ? 'US' : 'GB';
